import { dayjs } from '#/core/time';
import { dateText } from '#/ui/text/dateText';
import type { DocumentRecord } from '../../service/documents';

type IssueDays = Partial<Pick<DocumentRecord, 'issueDate' | 'firstIssueDate'>>;

/** On the device's clock, by which days are picked and sent. */
const dayOf = (date: string | null | undefined) => dayjs(dateText(date, 'YYYY-MM-DD HH:mm'));

/** The day for which a document waits. Nothing once it has come. */
export function reservedDay({ issueDate, firstIssueDate }: IssueDays): Date | undefined {
  return [dayOf(firstIssueDate), dayOf(issueDate)].find((day) => day.isAfter(dayjs(), 'day'))?.toDate();
}

/** The same, and once it has come the day on which the document was issued. */
export function storedDay(document: IssueDays): Date | undefined {
  const issued = [document.issueDate, document.firstIssueDate].map(dayOf).find((day) => day.isValid());
  return reservedDay(document) ?? issued?.toDate();
}
