/** The status that is being chosen for somebody, with a date held for each of the three. */
import type { PayrollStaffContract } from '#/api/clients/payrollTax';
import { textOf } from '#/core/serverValues';
import type { LoadedRecords } from '../staffRecords';
import { dayText, startOfDay } from '../workplaceDays';

export const HireIndex = { work: 0, leave: 1, retired: 2 } as const;

export interface StatusDraft {
  selectedHireIndex: number;
  joinDate: number;
  leaveStart: number;
  leaveEnd: number;
  /** Entered elsewhere, and kept when the dates of a leave are changed. */
  leaveReason: string;
  /** Missing when the contract says that the person has left, but not when. */
  retirementDate: number | undefined;
}

/** The date that the first field stands for, by `selectedHireIndex`. */
export const startDateNames = ['joinDate', 'leaveStart', 'retirementDate'] as const;

/**
 * The day on which somebody joined again after the retirement in the contract: the payroll service may still tell of the
 * employment before. Whoever came and left on one day has not come back.
 */
export function returnDay({ contract, employment }: LoadedRecords): number | undefined {
  const retired = contract?.employmentStatus === 'RESIGN' ? startOfDay(contract.retireDate) : undefined;
  if (retired === undefined) return undefined;
  const joined = startOfDay(contract?.joinDate);
  const joinedBefore = joined !== undefined && joined < retired;
  const joiningDays = [joined, startOfDay(employment?.salary?.join_date)].flatMap((day) => day ?? []);
  return joiningDays.find((day) => day > retired || (day === retired && joinedBefore));
}

/**
 * The joining date holds whatever the status, so that a return from leave does not change it. The dates of an earlier
 * leave or retirement are not offered again.
 */
export function draftOf(records: LoadedRecords, now: number): StatusDraft {
  const { contract, employment } = records;
  const returned = returnDay(records);
  const status = returned ? 'WORK' : (contract?.employmentStatus ?? 'WORK');
  const leave = status === 'LEAVE' ? contract?.leaveDates : undefined;
  return {
    selectedHireIndex: Math.max(['WORK', 'LEAVE', 'RESIGN'].indexOf(status), 0),
    joinDate: returned ?? startOfDay(contract?.joinDate) ?? startOfDay(employment?.salary?.join_date) ?? now,
    leaveStart: startOfDay(leave?.startDate) ?? now,
    leaveEnd: startOfDay(leave?.endDate) ?? now,
    leaveReason: textOf(leave?.leaveReason),
    retirementDate: status === 'RESIGN' ? startOfDay(contract?.retireDate) : now,
  };
}

/** By days: a date that nobody has chosen also holds a time of day. */
export const leaveEndsBeforeStart = ({ selectedHireIndex, leaveStart, leaveEnd }: StatusDraft) =>
  selectedHireIndex === HireIndex.leave && dayText(leaveEnd) < dayText(leaveStart);

/** For work and leave. A retirement goes to the main back end. */
export function contractChange(draft: StatusDraft): Partial<PayrollStaffContract> {
  if (draft.selectedHireIndex === HireIndex.work)
    return { employmentStatus: 'WORK', joinDate: dayText(draft.joinDate) };
  const { leaveStart, leaveEnd, leaveReason } = draft;
  return {
    employmentStatus: 'LEAVE',
    leaveDates: { startDate: dayText(leaveStart), endDate: dayText(leaveEnd), leaveReason },
  };
}
