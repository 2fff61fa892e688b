/** An entry of a lead's history as the screens show it. */
import { listOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import type { CallRecord, SalesAttachFile, SalesHistoryEntry, SalesHistoryType, SalesTime } from './service/records';

/**
 * The picked fields pass through as they came. For the others toHistoryItem settles one empty
 * form, so a screen need not tell undefined, '', 0 and false apart.
 */
export interface SalesHistoryItem extends Pick<
  SalesHistoryEntry,
  'storeId' | 'leadId' | 'historyId' | 'createdUserId' | 'createdUserName' | 'createdUserProfileImg'
> {
  type: SalesHistoryType | null;
  receivePhone: string;
  /** When a call began and how long it lasted; empty for other entries. */
  logInfo: string;
  /** How long ago, as a text. */
  createdAt: string;
  record: CallRecord | null;
  /**
   * Never false: a call that was not missed gives null, like an entry without the mark.
   */
  missedCall: true | null;
  durationSecond: number | null;
  body: string | null;
  subject: string | null;
  receivedEmail: string | null;
  attachFiles: SalesAttachFile[];
}

/**
 * In seconds: 60, 3600 and 86400.
 */
const minute = 60;
const hour = 60 * minute;
const day = 24 * hour;

/**
 * Both bounds are strict, so exactly 3600 seconds stay 60 minutes and exactly 60 stay seconds.
 * 3725 gives 62 whole minutes, written as 1 hour and 62 % 60 = 2 minutes; the 5 seconds left over
 * are dropped.
 */
function talkTime(seconds: number): string {
  const minutes = Math.floor(seconds / minute);
  if (seconds > hour) return strings.formatString(strings.talkedForHours, Math.floor(seconds / hour), minutes % 60);
  if (seconds > minute) return strings.formatString(strings.talkedForMinutes, minutes);
  return strings.formatString(strings.talkingForSeconds, seconds);
}

export function convertCallInfo(callStart: SalesTime | null | undefined, durationSecond?: number | null): string {
  // storeTime() without an argument is the present, as in convertCreatedAt. An undefined start is
  // therefore passed as null, which comes out as invalid and not as now.
  const start = storeTime(callStart ?? null);
  return (
    (start.isValid() ? start.format('YYYY-MM-DD HH:mm:ss') : '') + (durationSecond ? talkTime(durationSecond) : '')
  );
}

export function convertCreatedAt(time: SalesTime | null | undefined): string {
  const now = storeTime();
  const then = storeTime(time ?? null);
  if (!then.isValid()) return '';
  // Whole seconds: 59.9 counts as 59 and stays below a minute.
  const seconds = now.diff(then, 'second');
  // A time ahead of the clock gives a negative difference and ends here as well.
  if (seconds < minute) return 'just now';
  if (seconds < hour) return strings.formatString(strings.minute, Math.floor(seconds / minute));
  if (seconds < day) return `${Math.floor(seconds / hour)} ${strings.hour}`;
  // Both years are read in the workplace's zone. Shortly after New Year an entry one day old is
  // already written with its year.
  return then.format(now.year() === then.year() ? strings.M_DD : strings.YYYY_M_D);
}

/**
 * The age is worked out once and kept as a text, so it does not grow while a screen stays open.
 * Converting the entry again renews it.
 */
export function toHistoryItem(entry: SalesHistoryEntry): SalesHistoryItem {
  const { storeId, leadId, historyId, createdUserId, createdUserName, createdUserProfileImg } = entry;
  return {
    storeId,
    leadId,
    historyId,
    createdUserId,
    createdUserName,
    createdUserProfileImg,
    type: entry.type || null,
    receivePhone: textOf(entry.receivePhone),
    logInfo: entry.type === 'TEL' ? convertCallInfo(entry.callStartDatetime, entry.durationSecond) : '',
    createdAt: convertCreatedAt(entry.createdAt),
    record: entry.record || null,
    missedCall: entry.missedCall || null,
    durationSecond: entry.durationSecond || null,
    body: textOf(entry.body) || null,
    subject: textOf(entry.subject) || null,
    receivedEmail: textOf(entry.receivedEmail) || null,
    attachFiles: listOf(entry.attachFiles),
  };
}

/** The name of a recording's file up to its first dot. */
export const recordTitle = (record: CallRecord | null) => textOf(record?.fileName).split('.')[0] ?? '';
