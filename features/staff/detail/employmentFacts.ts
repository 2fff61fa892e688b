/** The texts of the staff detail's employment tab. */
import type { PayrollStaffContract } from '#/api/clients/payrollTax';
import type { EmploymentDetailRecord, EmploymentHistoryItem } from '#/api/clients/staff';
import { listOf, numberOf, textOf } from '#/core/serverValues';
import { employmentTypeNames } from '#/domain/staff/employmentNames';
import { koreanWeekdays } from '#/ui/calendar/koreanWeekdays';
import type { LoadedRecords } from './staffRecords';
import { returnDay } from './status/statusDraft';

/** As in "월/화/수/목/금(주 40시간)". */
export function contractedTimeText(employment: EmploymentDetailRecord | null | undefined): string {
  // Without a record the text is empty, whereas a record with no schedules still gives "(주 0시간)".
  if (!employment) return '';
  const schedules = listOf(employment.salary_schedules);
  // The set drops repeated weekday names but keeps the order of first appearance, and a dayType
  // without a name adds nothing. The minutes below are still summed over every schedule, repeats
  // included.
  const weekdays = new Set(schedules.flatMap(({ dayType }) => koreanWeekdays[dayType] ?? []));
  const minutes = schedules.reduce((sum, { workMin }) => sum + numberOf(workMin), 0);
  // Rounds to hundredths of an hour and drops trailing zeros: 200 minutes become 333.33, then 333,
  // then 3.33, while 750 minutes give 12.5.
  return `${[...weekdays].join('/')}(주 ${Math.round((minutes * 100) / 60) / 100}시간)`;
}

/**
 * The order of the checks matters: isBack wins over whatever status the contract still carries, so
 * a contract at RESIGN can read 근무중. A missing contract or an unknown status gives an empty text.
 */
function statusText(contract: PayrollStaffContract | undefined, isBack: boolean): string {
  if (isBack || contract?.employmentStatus === 'WORK') return '근무중';
  if (contract?.employmentStatus === 'RESIGN') return '퇴사';
  if (contract?.employmentStatus !== 'LEAVE') return '';
  return `휴직중\n(${textOf(contract.leaveDates?.startDate)}~${textOf(contract.leaveDates?.endDate)})`;
}

export type EmploymentFacts = ReturnType<typeof employmentFacts>;

/** `employmentType` is the opener's: it is out of date once the terms were edited, and counts only without them. */
export function employmentFacts(records: LoadedRecords, { employmentType = 0, fromRetirementPage = false } = {}) {
  // The default covers only a missing list; a null would pass through as null.
  const { contract, employment, employments = [] } = records;
  return {
    employeeType: employmentTypeNames[employment?.salary?.employment_type || employmentType] ?? ' ',
    hireType: statusText(contract, !fromRetirementPage && returnDay(records) !== undefined),
    isHoliday: contract?.employmentStatus === 'LEAVE',
    employeeNumber: textOf(contract?.staffNum),
    employeeFormat: contractedTimeText(employment),
    employments,
  };
}

export function periodText({ start_date, end_date, resign_date }: EmploymentHistoryItem): string {
  const dotted = (date: string | null) => textOf(date).replaceAll('-', '.');
  // A resignation day takes precedence over the agreed end, and 현재 stands in when neither is
  // there.
  return `${dotted(start_date)} - ${dotted(resign_date || end_date) || '현재'}`;
}
