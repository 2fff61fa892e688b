/*
 * Measures a key in the department field of the employment form when the weekly pattern holds 1 or
 * 21 shifts. The reply is generated by size, and the median of nine keys is the result.
 */
import { inLongList, median, timeToAnswer, type LongList, type Measurement } from '../measure';

/** Each shift has other hours, and so a card of its own. */
const terms: LongList = {
  what: 'Terms of employment: a key in a field, by cards of the weekly pattern',
  scene: 'staffInfoEdit',
  method: 'GET',
  path: '/api/v3/owner/manageStaff/employment',
  sizes: [1, 21],
  limit: 1.5,
  // Weekdays repeat after seven shifts, but the end times differ, from 18:10 to 18:30 for 21.
  // Beyond 50 shifts the minutes would pass 59.
  reply: (size) => ({
    employmentDetailVO: {
      salary: { employment_type: 2, position: 1, hourWage: 10_500, break_time_id: 0 },
      salary_schedules: Array.from({ length: size }, (_, index) => ({
        dayType: index % 7,
        startTime: '09:00',
        endTime: `18:${10 + index}`,
      })),
    },
  }),
};

export const staffTermsBench: Measurement[] = [
  inLongList(terms, async (page) => {
    const field = page.getByRole('textbox', { name: '소속 / 부서' });
    const times: number[] = [];
    for (const key of 'abcdefghi') times.push(await timeToAnswer(page, () => field.press(key)));
    return median(times);
  }),
];
