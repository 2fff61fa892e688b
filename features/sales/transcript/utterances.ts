/** Who says what in a transcript. */
import { listOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import type { SalesHistoryItem } from '../historyItem';
import type { SalesLeadRecord, SpeakerLabel, TranscriptUtterance } from '../service/records';

/** One of the two in a call. The customer has no user id. */
export interface TranscriptSpeaker {
  userId: number | null;
  userName: string;
}

/** An utterance's text: one of its alternatives, or without an index a typed one. */
export interface Wording {
  index?: number;
  transcript: string;
}

export const customerOf = (lead: SalesLeadRecord): TranscriptSpeaker => ({
  userId: null,
  userName: textOf(lead.subject),
});

export const callerOf = ({ createdUserId, createdUserName }: SalesHistoryItem): TranscriptSpeaker => ({
  userId: createdUserId ?? null,
  userName: textOf(createdUserName),
});

/** What the server finds a call's transcript by. */
export const transcriptIds = ({ storeId, leadId, historyId, record }: SalesHistoryItem) =>
  [storeId, leadId, historyId, record?.recordId ?? ''] as const;

/** Until somebody has labelled the voices, the first one is taken for the member of staff. */
export function isStaffSide({ speaker }: TranscriptUtterance, label: SpeakerLabel | undefined): boolean {
  return label ? Array.isArray(label.keys) && label.keys.includes(speaker) : speaker === 'spk_0';
}

export function speakerOf(
  utterance: TranscriptUtterance,
  label: SpeakerLabel | undefined,
  lead: SalesLeadRecord,
): TranscriptSpeaker {
  if (!label || !isStaffSide(utterance, label)) return customerOf(lead);
  return { userId: label.userId ?? null, userName: textOf(label.userName) };
}

export const alternativesOf = ({ contents }: TranscriptUtterance) =>
  listOf(contents).map(({ transcript }) => textOf(transcript));

/** The alternative that is marked, or else the first. */
export function wordingOf(utterance: TranscriptUtterance): Wording {
  const marked = listOf(utterance.contents).findIndex(({ select }) => select);
  const index = Math.max(0, marked);
  const transcript = alternativesOf(utterance)[index];
  return transcript === undefined ? { transcript: '' } : { index, transcript };
}

export function recognizedLanguages(langCodes: readonly string[] | null | undefined): string {
  const has = (language: string) =>
    Array.isArray(langCodes) && langCodes.some((code) => textOf(code).includes(language));
  return [has('ko') && strings.korean, has('en') && strings.english].filter(Boolean).join(', ');
}
