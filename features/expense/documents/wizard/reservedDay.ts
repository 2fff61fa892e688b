import { dayjs } from '#/core/time';
import { dateText } from '#/ui/text/dateText';
import type { DocumentRecord } from '../../service/documents';

/** The day for which a document waits, on the device's clock, by which days are picked and sent. Nothing once it has come. */
export function reservedDay({
  issueDate,
  firstIssueDate,
}: Partial<Pick<DocumentRecord, 'issueDate' | 'firstIssueDate'>>): Date | undefined {
  const days = [firstIssueDate, issueDate].map((date) => dayjs(dateText(date, 'YYYY-MM-DD HH:mm')));
  return days.find((day) => day.isAfter(dayjs(), 'day'))?.toDate();
}
