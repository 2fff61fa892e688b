import type { AbnormalRecordEntry } from '#/api/clients/workRecords';
import { strings } from '#/core/texts/strings';
import { storeTime, type Dayjs } from '#/core/time';

export interface MonthSection {
  title: string;
  data: AbnormalRecordEntry[];
}

/** The one time that the record has. */
export const referenceTime = (entry: AbnormalRecordEntry) => entry.commute_start_time || entry.commute_end_time || 0;

/** Unless the clocks have changed since the first, this asks the zone once where `startOf` asks it four times. */
function startOfMonth(time: Dayjs): number {
  const start = Date.UTC(time.year(), time.month()) - time.utcOffset() * 60_000;
  return storeTime(start - 1).utcOffset() === time.utcOffset() ? start : time.startOf('month').valueOf();
}

/** The records by month of the workplace's calendar, newest first. */
export function generateDataSource(entries: readonly AbnormalRecordEntry[]): MonthSection[] {
  const sections: MonthSection[] = [];
  // Reading an instant on another zone's clock is slow, so it is done once for a month, not for each record.
  let monthStart = Infinity;
  for (const entry of [...entries].sort((one, other) => referenceTime(other) - referenceTime(one))) {
    if (referenceTime(entry) < monthStart) {
      const month = storeTime(referenceTime(entry));
      monthStart = startOfMonth(month);
      sections.push({ title: month.format(strings.YYYY_MMMM), data: [] });
    }
    sections.at(-1)?.data.push(entry);
  }
  return sections;
}
