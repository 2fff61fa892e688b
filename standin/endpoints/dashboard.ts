/** What waits for the owner of a workplace. */
import type { DashboardSummary } from '#/api/clients/store';
import { employed } from '../data/staff';
import { signed, type Call } from '../endpoint';
import { roleOf, staffOf, storeOf } from '../lookups';

function dashboardVO(call: Call): DashboardSummary {
  // The id is taken from the store found, not from the body, because the strict comparisons below
  // need the same type as in the records.
  const { store_id, service_type, applicants, devices } = storeOf(call, call.body.store_id);
  const { workRecords, overtime, sharedPhones, dashboard } = call.world;
  const staff = staffOf(call, store_id);
  // An overtime request names no workplace, so its work record tells which one it belongs to. A
  // request whose record is gone is left out.
  const waiting = Object.values(overtime).filter(
    ({ request_status, rolls_id }) => request_status === 'REQUEST' && workRecords[rolls_id]?.store_id === store_id,
  );
  const isAbnormal = (record: (typeof workRecords)[string]) =>
    record.store_id === store_id && record.status === 'abnormal';
  // Nothing is stored for these counts; they are worked out at each call, so an approved joiner
  // drops off at the next one. In the café the join requests are 2011 and 2012. A store without a
  // beacon gets null for the battery.
  return {
    role_id: roleOf(call, store_id, call.account.userId)!,
    shipping: true,
    extra_work_pre_approval_enabled: true,
    request_extra_count: waiting.length,
    upperNotiVO: {
      joinRequestList: staff.filter(({ status }) => status === 1),
      storeApplicantsVoList: applicants,
      abnormalRollsCount: Object.values(workRecords).filter(isAbnormal).length,
      not_salary_staff_count: staff.filter((member) => member.status === employed && !member.employment_type).length,
      batteryLifeRemaining: devices.some(({ device_type }) => device_type.startsWith('BEACON_')) ? { remain: 4 } : null,
      commute_modify_request: dashboard.timeRequests[store_id] ?? [],
      is_device_duplicate: Object.values(sharedPhones).some((phone) => phone.store_id === store_id),
      rollsMinTimeCount: dashboard.shortShifts[store_id] ?? 0,
    },
    bottonNotiVO: { service_type },
  };
}

export const dashboardEndpoints = [
  signed('POST', '/api/v3/store/dashBoard', (call) => ({ dashboardVO: dashboardVO(call) })),
];
