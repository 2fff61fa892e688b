/** How an activity of the team is put into words. */
import { listOf, numberOf, textOf } from '#/core/serverValues';
import { storeTime } from '#/core/time';
import type { SalesActivityRecord } from '../service/records';

/**
 * A word without a style has neither optional field, so it is shown in the style of the text
 * around it.
 */
export interface MessageWord {
  text: string;
  isBold?: boolean;
  color?: string;
}

/** A word takes the style of the first argument that contains it, even when it came from the format itself. */
export function messageWords({
  messageFormat,
  messageArgs,
}: Pick<SalesActivityRecord, 'messageFormat' | 'messageArgs'>): MessageWord[] {
  const args = listOf(messageArgs).map((arg) => ({ ...arg, value: textOf(arg.value) }));
  // A function as the replacement puts values in literally, even one with '$&', and a placeholder
  // inside a value is not filled again. A number without an argument leaves its placeholder in the
  // text.
  const filled = textOf(messageFormat).replace(
    /\{(\d+)\}/g,
    (placeholder, index: string) => args[Number(index)]?.value ?? placeholder,
  );
  return filled.split(' ').flatMap((text): MessageWord[] => {
    const arg = args.find(({ value }) => value.includes(text));
    if (!arg) return [{ text }];
    if (arg.style === 'bold') return [{ text, isBold: true }];
    // An empty colour becomes undefined, which leaves the word plain. A style other than bold or
    // color removes the word from the message.
    return arg.style === 'color' ? [{ text, color: textOf(arg.color) || undefined }] : [];
  });
}

/**
 * Units at 0 are left out: 3725 seconds give '1시간 2분 5초', 3605 give '1시간 5초', and 0 gives ''.
 */
function durationText(durationSecond: number | null | undefined): string {
  const seconds = numberOf(durationSecond);
  const parts = [
    [Math.floor(seconds / 3600), '시간'],
    [Math.floor((seconds % 3600) / 60), '분'],
    [seconds % 60, '초'],
  ] as const;
  return parts.flatMap(([count, unit]) => (count > 0 ? [`${count}${unit}`] : [])).join(' ');
}

export function timeLine({ createdAt, durationSecond }: Pick<SalesActivityRecord, 'createdAt' | 'durationSecond'>) {
  const time = storeTime(createdAt ?? null);
  // An unreadable time gives false and an absent duration '', and both are filtered out, so no
  // comma is left over.
  return [time.isValid() && time.format('YYYY-MM-DD HH:mm:ss'), durationText(durationSecond)]
    .filter(Boolean)
    .join(', ');
}
