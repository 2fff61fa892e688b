/** The rules a workplace runs under: when wages are paid, and how clock times become work time. The app only keeps them. */
import { request } from '#/api/request';
import { unsignedPost, type Id } from './endpoint';

/** Saved whole: keys that are not named here go back to the server as they came. */
export interface CommutePolicyRecord {
  store_id: Id | null;
  /** First day on which it applies, in epoch milliseconds; null or 0 while the workplace has never set a policy. */
  apply_date: number | null;
  apply_date_off: unknown;
  /** Clock-in times are rounded to so many minutes: to the earlier mark when negative, else to the later. 0: not set. */
  enuri_time: number;
  /** The same for clock-out times. */
  enuri_time_e: number;
  /** 1 while the break rule applies. */
  break_time_on_off: 0 | 1 | null;
  /** Hours of work that earn a break. */
  unit_time: number;
  /** Minutes of each break. */
  break_time: number;
  break_time_id?: number;
}

/** As a period's last day it stands for the end of the month, however long that is. */
export const END_OF_MONTH = 32;

export interface SalaryPolicyRecord {
  /** 1 when a period that starts on the 1st is the month of the pay day itself; 0 for every other period. */
  salary_add_month: 0 | 1;
  salary_day: number;
  salary_start_day: number;
  /** The day before the start, a month later; `END_OF_MONTH` for a start on the 1st. */
  salary_end_day: number;
}

export interface StorePolicy {
  salary_day?: number | null;
  salary_policy?: SalaryPolicyRecord | null;
  commutePolicyRequest?: CommutePolicyRecord | null;
}

export const getCommutePolicy = unsignedPost<{ store_id: Id | null }, Pick<StorePolicy, 'commutePolicyRequest'>>(
  '/api/v3/store/policy/getCommutePolicy',
);

export const commutePolicy = unsignedPost<CommutePolicyRecord>('/api/v3/store/policy/commutePolicy');

export const getStorePolicy = (storeId: Id) => request<StorePolicy>(`/api/v3/store/${storeId}/policy`, 'get');

export const putStorePolicySalary = (storeId: Id, body: SalaryPolicyRecord) =>
  request(`/api/v3/store/${storeId}/policy/salary`, 'put', body);
