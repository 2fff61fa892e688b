/** The pay and commute policies of each workplace. */
import type { CommutePolicyRecord, SalaryPolicyRecord } from '#/api/clients/storePolicy';
import { day, momentOf } from '../../data/calendar';
import type { World } from '../../data/world';

/** By workplace id. A workplace that has never set a policy is in neither. */
export interface Policies {
  commutePolicies: Record<string, CommutePolicyRecord>;
  salaryPolicies: Record<string, SalaryPolicyRecord>;
}

/**
 * The two `enuri` numbers are what differs between the seeded workplaces. The break's id follows
 * from the store: 601 for store 101.
 */
function commuteRule(store_id: number, enuri_time: number, enuri_time_e: number): CommutePolicyRecord {
  return {
    store_id,
    apply_date: momentOf(day(-400), '00:00', 'Asia/Seoul'),
    apply_date_off: null,
    enuri_time,
    enuri_time_e,
    break_time_on_off: 1,
    unit_time: 4,
    break_time: 30,
    break_time_id: 500 + store_id,
  };
}

/**
 * A start on day 1 goes with an end of 32, the one pair for that start that the salary endpoint
 * accepts.
 */
const lastMonthPaidOn = (salary_day: number): SalaryPolicyRecord => ({
  salary_add_month: 0,
  salary_day,
  salary_start_day: 1,
  salary_end_day: 32,
});

/**
 * Builds new records at each call, so a policy saved in one world does not show up in another.
 */
export function createPolicies(): Policies {
  return {
    commutePolicies: { 101: commuteRule(101, 5, -5), 201: commuteRule(201, 1, -1), 401: commuteRule(401, 10, -10) },
    salaryPolicies: { 101: lastMonthPaidOn(10), 201: lastMonthPaidOn(10), 401: lastMonthPaidOn(5) },
  };
}

/**
 * The fallback is not stored, because the walkthrough takes a stored record as the sign that step
 * 3 is done. `neverSet` is spread last to blank the date and the break of the rule beneath it. Its
 * `break_time_id` of 0 makes a later save draw a new id.
 */
export function commutePolicyOf({ setUp }: World, store_id: number): CommutePolicyRecord {
  const neverSet = { apply_date: null, break_time_on_off: null, unit_time: 0, break_time: 0, break_time_id: 0 };
  return setUp.commutePolicies[store_id] ?? { ...commuteRule(store_id, 0, 0), ...neverSet };
}

/**
 * Falls back to pay day 15 without storing it.
 */
export function salaryPolicyOf({ setUp }: World, storeId: number): SalaryPolicyRecord {
  return setUp.salaryPolicies[storeId] ?? lastMonthPaidOn(15);
}
