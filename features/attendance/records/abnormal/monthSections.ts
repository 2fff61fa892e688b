/*
 * Turns a flat list of records into titled months in a single pass over the sorted entries.
 */
import type { AbnormalRecordEntry } from '#/api/clients/workRecords';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';

export interface MonthSection {
  title: string;
  data: AbnormalRecordEntry[];
}

/** The one time that the record has. */
export const referenceTime = (entry: AbnormalRecordEntry) => entry.commute_start_time || entry.commute_end_time || 0;

/** The records by month of the workplace's calendar, newest first. */
export function generateDataSource(entries: readonly AbnormalRecordEntry[]): MonthSection[] {
  const sections: MonthSection[] = [];
  let monthStart = Infinity;
  // The copy keeps the caller's array unsorted, and the stable sort keeps equal times in order.
  // Since times only fall, a record older than `monthStart` begins a new month; `Infinity` makes
  // the first record do so.
  for (const entry of [...entries].sort((one, other) => referenceTime(other) - referenceTime(one))) {
    if (referenceTime(entry) < monthStart) {
      const month = storeTime(referenceTime(entry));
      monthStart = month.startOf('month').valueOf();
      sections.push({ title: month.format(strings.YYYY_MMMM), data: [] });
    }
    sections.at(-1)?.data.push(entry);
  }
  return sections;
}
