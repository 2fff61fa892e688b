/** The terms as the server has them, read for the editor. */
import type { Id } from '#/api/clients/endpoint';
import { getEmployment, type EmploymentDetailRecord } from '#/api/clients/staff';
import { getCommutePolicy, type CommutePolicyRecord } from '#/api/clients/storePolicy';
import { listOf, numberOf, required } from '#/core/serverValues';
import { storeTime } from '#/core/time';
import { nullWithoutTerms } from '../payRecords';
import { blankTerms, employmentCodes, employmentTypes, payCodes, payTypes, type Period, type Terms } from './terms';
import type { BreakRule, SalaryScheduleItem } from './workPattern';

export interface SavedTerms {
  /** What the form starts from. */
  terms: Partial<Terms>;
  /** As the server writes it: it is sent back unchanged. */
  joinDate: string;
  /** The workplace's rule, also for somebody with breaks of their own. */
  breakTimeId: number;
}

type Salary = EmploymentDetailRecord['salary'];

/**
 * Without a record both members are 0, which means no break.
 */
const breakRuleOf = (record?: { unit_time: number; break_time: number } | null): BreakRule => ({
  unitTime: numberOf(record?.unit_time),
  breakTime: numberOf(record?.break_time),
});

/**
 * A period counts as on from its length alone: 2.5 months is on, 0 is off.
 */
const periodOf = (months: unknown): Period => ({ isOn: numberOf(months) > 0, months: numberOf(months) });

/**
 * An unknown code yields no members at all, so the type and periods already in the form stand. For
 * a known one, only that type's periods are filled from the record; the other tabs get the blank
 * ones.
 */
function employmentOf(salary: Salary, now: number): Partial<Terms> {
  const employmentType = employmentTypes.find((type) => employmentCodes[type] === numberOf(salary.employment_type));
  if (!employmentType) return {};
  const { periods } = blankTerms(now);
  // Regular employment has no contract period, so a stored 6 is dropped. A fixed term is on even
  // where the stored length is 0.
  const contract = {
    regular: periods.regular.contract,
    partTime: periodOf(salary.contract_period),
    fixedTerm: { ...periodOf(salary.contract_period), isOn: true },
  }[employmentType];
  const probation = periodOf(salary.probation_period);
  return { employmentType, periods: { ...periods, [employmentType]: { contract, probation } } };
}

const isTime = (text: unknown) => typeof text === 'string' && /^\d{1,2}:\d\d(:\d\d)?$/.test(text);

/**
 * Rows without two readable times are left out. Only times and day are copied, so `isComposed` is
 * false for a loaded pattern and it cannot be written through to the schedules.
 */
function schedulesOf({ salary_schedules }: EmploymentDetailRecord): SalaryScheduleItem[] {
  return listOf(salary_schedules)
    .filter(({ startTime, endTime }) => isTime(startTime) && isTime(endTime))
    .map(({ startTime, endTime, dayType }) => ({ startTime, endTime, dayType }));
}

/** `employment` is missing for somebody who has no terms yet; the workplace's breaks count for them too. */
export function readSavedTerms(
  employment: EmploymentDetailRecord | undefined,
  policy: CommutePolicyRecord | null | undefined,
  isNewStaff: boolean,
  now: number,
): SavedTerms {
  // A rule that is switched off counts as none, for the breaks as well as for the id that is sent.
  const breakPolicy = policy?.break_time_on_off === 1 ? policy : undefined;
  const breakTimeId = numberOf(breakPolicy?.break_time_id);
  if (!employment)
    return { terms: { breakRule: breakRuleOf(breakPolicy) }, joinDate: storeTime(now).format(), breakTimeId };

  const salary = required(employment.salary);
  // Undefined for an unknown code. The spread below then adds no `payType`, where a plain member
  // would lay `undefined` over the form's value.
  const payType = payTypes.find((type) => payCodes[type] === numberOf(salary.position));
  // `||` also catches an empty date, which then becomes now; a date that cannot be parsed is
  // caught at `enterDate`.
  const begin = storeTime((isNewStaff ? salary.join_date : salary.apply_date) || now);
  // A `break_time_id` of 0 means that the workplace's breaks apply; with another number the
  // person's own `break_time` counts.
  const terms: Partial<Terms> = {
    departName: salary.department ?? '',
    positionName: salary.rank ?? '',
    schedules: schedulesOf(employment),
    breakRule: breakRuleOf(numberOf(salary.break_time_id) === 0 ? breakPolicy : employment.break_time),
    ...employmentOf(salary, now),
    ...(payType && { payType }),
    wages: {
      annual: numberOf(salary.annualWage),
      hourly: numberOf(salary.hourWage),
      daily: numberOf(salary.dailyWage),
    },
    enterDate: begin.isValid() ? begin.valueOf() : now,
  };
  return { terms, joinDate: salary.join_date, breakTimeId };
}

export async function loadSavedTerms(userId: Id, storeId: Id, isNewStaff: boolean): Promise<SavedTerms> {
  // As the second argument of `then`, `nullWithoutTerms` sees only a failed request. An error
  // thrown in the first handler passes it by and fails the load.
  const employment = await getEmployment(userId, storeId).then(
    ({ employmentDetailVO }) => required(employmentDetailVO),
    nullWithoutTerms,
  );
  // Asked for even when there are no terms, because the workplace's breaks are needed then too.
  const { commutePolicyRequest } = await getCommutePolicy({ store_id: storeId });
  return readSavedTerms(employment ?? undefined, commutePolicyRequest, isNewStaff, Date.now());
}
