/*
 * Times three attendance lists from the reply to the first row, with 10 and with 3000 records. The
 * replies are made here and handed to `firstRows`, which has them served and takes the times.
 * Their dates are shuffled, and `Person 1.` occurs once in each reply.
 */
import { firstRows, type Measurement } from '../measure';

const hour = 3_600_000;

const abnormalRecords = firstRows({
  what: 'Abnormal records',
  scene: 'rollsAbnormalList',
  method: 'POST',
  path: '/api/v3/rolls/getAbnormalCommuteForStore',
  sizes: [10, 3000],
  firstRow: 'Person 1.',
  reply: (size) => ({
    storeAbnormalCommuteList: Array.from({ length: size }, (_, index) => {
      // In no order; the long list reaches back two years.
      const age = ((index * 7919) % size) + 1;
      // 7919 shares no factor with 10 or 3000, so each age from 1 to `size` comes once: 1, 10, 9
      // and so on for ten rows. A size that shares one would repeat names. `Person 1.` is the
      // latest record, and 3000 steps of 6 hours make 750 days.
      return {
        rolls_id: index + 1,
        user_id: age,
        user_name: `Person ${age}.`,
        profile_img: '',
        position: 1,
        status: 'abnormal',
        commute_start_time: Date.UTC(2025, 5, 28) - age * 6 * hour,
        commute_end_time: null,
      };
    }),
  }),
});

/** Spread over the four weeks of one month, in no order. */
const overtimeRequests = (size: number) => ({
  entities: Array.from({ length: size }, (_, index) => ({
    rolls_extra_request_id: index + 1,
    rolls_id: index + 1,
    store_id: 101,
    user_id: index + 1,
    user_name: `Person ${index + 1}.`,
    profile_img: '',
    position: 1,
    start_time: Date.UTC(2025, 5, 1 + ((index * 11) % 28), 9),
    request_status: 'REQUEST',
    extra_work_time: 90,
  })),
});

const overtime = (
  [
    ['Pending overtime requests', 'overtimeWorkApprovalRequest', 'getRequestExtraRollsList'],
    ['Overtime history', 'approvalUnapprovedHistory', 'getRequestExtraDecisionList'],
  ] as const
).map(([what, scene, call]) =>
  firstRows({
    what,
    scene,
    method: 'POST',
    path: `/api/v3/rolls/${call}`,
    sizes: [10, 3000],
    firstRow: 'Person 1.',
    reply: overtimeRequests,
  }),
);

export const attendanceBench: Measurement[] = [abnormalRecords, ...overtime];
