/** What a save of the terms sends: to the main back end, and to the schedules. */
import type { Id } from '#/api/clients/endpoint';
import type { ScheduleSaveRequest } from '#/api/clients/schedules';
import type { EmploymentTermsRequest } from '#/api/clients/staff';
import { dateFormat, storeTime } from '#/core/time';
import { HOLIDAY_TYPE, SCHEDULE_TYPE } from '#/domain/schedules/kinds';
import type { SavedTerms } from './savedTerms';
import { employmentCodes, payCodes, type Period, type Terms } from './terms';
import { breakMinutes, dailyHoursText, workingDays } from './workPattern';

/** Whose terms they are. */
export interface Employee {
  storeId: Id;
  userId: number;
  isNewStaff: boolean;
}

/** The server takes a text for a period that applies, and the number 0 for one that does not. */
const monthsToSend = ({ isOn, months }: Period) => (isOn ? String(months) : 0);

/** Why the terms cannot be saved. */
export function faultOf({ schedules, periods, employmentType }: Terms): string | undefined {
  if (schedules.length === 0) return '일정을 넣어주세요';
  const { probation } = periods[employmentType];
  if (probation.isOn && probation.months < 1) return '수습기간 개월 수가 0보다 커야 됩니다.';
  return undefined;
}

export function termsRequest(
  terms: Terms,
  { storeId, userId, isNewStaff }: Employee,
  { joinDate, breakTimeId }: Omit<SavedTerms, 'terms'>,
): EmploymentTermsRequest {
  const { schedules, breakRule, employmentType, payType } = terms;
  const { contract, probation } = terms.periods[employmentType];
  const begin = storeTime(terms.enterDate);
  return {
    _used_contract_period: contract.isOn,
    _used_probation_period: probation.isOn,
    apply_date: begin.format(),
    contract_days: workingDays(schedules),
    contract_hours: dailyHoursText(schedules, breakRule),
    contract_period: monthsToSend(contract),
    contract_start_date: begin.format(dateFormat),
    department: terms.departName,
    employment_type: employmentCodes[employmentType],
    first: isNewStaff,
    join_date: isNewStaff ? begin.format() : joinDate,
    note: terms.note,
    position: payCodes[payType],
    probation_period: monthsToSend(probation),
    probation_start_date: begin.format(dateFormat),
    rank: terms.positionName,
    salarySchedules: schedules.map((schedule) => ({
      breakTime: breakMinutes(schedule, breakRule),
      dayType: schedule.dayType,
      endTime: schedule.endTime,
      startTime: schedule.startTime,
    })),
    store_id: storeId,
    user_id: userId,
    wage: terms.wages[payType],
    break_time_id: breakTimeId,
  };
}

/** Only a pattern from the weekly editor can become schedules: a loaded one has neither name nor colour. */
export const isComposed = ({ schedules: [first] }: Terms) => Boolean(first?.template_color && first.template_name);

/** The pattern as schedules that repeat from now on: for the contract's whole months, or else for a year. */
export function writeThroughRequest(terms: Terms, { storeId, userId }: Employee, now: number): ScheduleSaveRequest {
  const { contract } = terms.periods[terms.employmentType];
  const isLimited = contract.isOn && contract.months > 0;
  const end = storeTime(now).add(isLimited ? Math.trunc(contract.months) : 12, 'month');
  return {
    deleted_schedule_request: null,
    schedule_user_id: String(userId),
    schedule_request: terms.schedules.map((schedule) => ({
      holiday_type: HOLIDAY_TYPE.paid,
      repeat_day_of_week: schedule.dayType,
      schedule_start_time: now,
      schedule_end_time: end.valueOf(),
      schedule_template_id: schedule.schedule_template_id ?? 0,
      schedule_type: SCHEDULE_TYPE.work,
      start_time: schedule.startTime,
      end_time: schedule.endTime,
      temp_schedule_request_id: 1,
      template_color: schedule.template_color ?? '',
      template_name: schedule.template_name ?? '',
      store_id: Number(storeId),
      user_id: userId,
    })),
  };
}
