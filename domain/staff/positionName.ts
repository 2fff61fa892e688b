/** How somebody is paid, in words. */
import { strings } from '#/core/texts/strings';

type Position = number | null | undefined;

/** By the hour, the day or the month; empty for every other code. */
export function getPayTypeText(position: Position): string {
  if (position === 1) return strings.positionHourly;
  if (position === 2) return strings.positionDaily;
  return position === 3 ? strings.positionMonthly : '';
}

/** These three have no translations. */
const rarerPositions: Record<number, string> = { 4: '주급', 5: '연봉', 6: '건별' };

/** The same, and also by the week, the year or the job. */
export function getPositionName(position?: Position): string {
  return getPayTypeText(position) || (rarerPositions[Number(position)] ?? '');
}
