/*
 * Describes one measurement, a list of abnormal attendance records at two lengths, with a made-up
 * reply for each.
 */
import { firstRows, type Measurement } from './measure';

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
      // 7919 shares no factor with 10 or 3000, so each age comes once: 1, 10, 9 and so on for ten
      // records. Age 1 starts six hours back.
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

export const attendanceBench: Measurement[] = [abnormalRecords];
