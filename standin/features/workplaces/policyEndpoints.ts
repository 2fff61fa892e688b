/*
 * Reads and saves the commute and salary policies of a workplace in `call.world.setUp`. Reads go
 * through `commutePolicyOf` and `salaryPolicyOf`, which supply defaults for a workplace without a
 * record. Saves look the store up with `managedStore`, check the body, and then replace the whole
 * record, so a client has to send the complete policy.
 */
import type { CommutePolicyRecord, SalaryPolicyRecord } from '#/api/clients/storePolicy';
import { refuse, signed, unsigned } from '../../endpoint';
import { managedStore, storeOf } from '../../lookups';
import { commutePolicyOf, salaryPolicyOf } from './policies';

/**
 * Stops at 28, the last day that February has in every year.
 */
const isDayOfEveryMonth = (day: number) => Number.isInteger(day) && day >= 1 && day <= 28;
/**
 * The sign is free: -5 passes like 5, while 3 or a missing number does not.
 */
const isRounding = (minutes: number) => [0, 1, 5, 10].includes(Math.abs(minutes));

export const policyEndpoints = [
  unsigned('POST', '/api/v3/store/policy/getCommutePolicy', (call) => ({
    commutePolicyRequest: commutePolicyOf(call.world, storeOf(call, call.body.store_id).store_id),
  })),
  unsigned('POST', '/api/v3/store/policy/commutePolicy', (call) => {
    const policy = call.body as CommutePolicyRecord;
    const { store_id } = managedStore(call, policy.store_id);
    if (!policy.apply_date || !isRounding(policy.enuri_time) || !isRounding(policy.enuri_time_e)) {
      refuse(1420, '출퇴근 정책을 확인해주세요.');
    }
    // A policy read from the fallback carries 0 here and gets the next id of the world; one with
    // an id keeps it.
    const break_time_id = policy.break_time_id || ++call.world.lastId;
    call.world.setUp.commutePolicies[store_id] = { ...policy, break_time_id };
  }),
  signed('GET', '/api/v3/store/:storeId/policy', (call) => {
    const { store_id } = storeOf(call, call.ids.storeId);
    const salary_policy = salaryPolicyOf(call.world, store_id);
    const commutePolicyRequest = commutePolicyOf(call.world, store_id);
    return { salary_day: salary_policy.salary_day, salary_policy, commutePolicyRequest };
  }),
  signed('PUT', '/api/v3/store/:storeId/policy/salary', (call) => {
    const { store_id } = managedStore(call, call.ids.storeId);
    const policy = call.body as SalaryPolicyRecord;
    const { salary_day, salary_start_day: start, salary_end_day: end } = policy;
    // The pay period must close the day before it starts: start 16 needs end 15, and start 1 needs
    // end 32.
    if (!isDayOfEveryMonth(salary_day) || !isDayOfEveryMonth(start) || end !== (start === 1 ? 32 : start - 1)) {
      refuse(1421, '급여 정책을 확인해주세요.');
    }
    call.world.setUp.salaryPolicies[store_id] = policy;
  }),
];
