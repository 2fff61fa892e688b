/** Runs in the page: how long the app's staging store takes for a year of working days, and to delete them again. */
import { CommonData } from '#/core/commonData';
import { storeTime } from '#/core/time';
import { sundayOf } from '#/features/schedules/engine/scheduleTime';
import { ScheduleStagingStore } from '#/features/schedules/engine/staging/ScheduleStagingStore';
import type { ScheduleCreateRequest } from '#/features/schedules/engine/staging/schema';

/**
 * Sets both the end of the repeats and the number of days expected from them.
 */
const weeks = 52;
const storeId = 201;

/**
 * Waits for the work's promise, so asynchronous storing counts towards the time.
 */
async function timeOf(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

/** Everybody works on these weekdays for a year. */
async function stageYear(people: number, repeat_day: string, name = '주간'): Promise<void> {
  // The year ends one millisecond before the Sunday 52 weeks on, so that Sunday does not begin a
  // 53rd week.
  const sunday = sundayOf(storeTime());
  const requests = Array.from({ length: people }, (_, index): ScheduleCreateRequest => ({
    store_id: storeId,
    user_id: 3001 + index,
    name,
    color: '#EC6036',
    template_id: 601,
    schedule_type: 1,
    holiday_type: 0,
    start_time: '09:00',
    end_time: '18:00',
    repeat_day,
    repeat_start_date: sunday.valueOf(),
    repeat_end_date: sunday.add(weeks, 'week').valueOf() - 1,
  }));
  const count = await ScheduleStagingStore.insertSchedule('1001', requests);
  // A store that staged too little would look fast. Six people on five weekdays must give 6 × 52 ×
  // 5 = 1560 days.
  if (count !== people * weeks * repeat_day.split(',').length)
    throw new Error(`${count} days were staged for ${people} people`);
}

function timeStaging(people: number): Promise<number> {
  CommonData.getInstance().setTimezone('Asia/Seoul');
  // Weekdays count from Sunday as 1, so 2 to 6 are Monday to Friday.
  return timeOf(() => stageYear(people, '2,3,4,5,6'));
}

/** Two shifts a week for each, as many as a browser can store for hundreds of people. */
async function timeDeletion(people: number): Promise<number> {
  CommonData.getInstance().setTimezone('Asia/Seoul');
  const names = ['월요조', '화요조'];
  // Staged one after the other and outside the timed part: the first name gets weekday 2, Monday,
  // and the second 3, Tuesday.
  for (const [index, name] of names.entries()) await stageYear(people, String(index + 2), name);
  // One chip for each person and shift, not for each day: 300 people give 600 chips that stand for
  // 31,200 staged days.
  const chips = Array.from({ length: people }, (_, person) =>
    names.map((name, index) => {
      // An offset from Sunday starts at 0 while repeat_day starts at 1, hence index + 1 here and
      // index + 2 above.
      const day = sundayOf(storeTime()).add(index + 1, 'day');
      const span = { start_time: day.startOf('day').valueOf(), end_time: day.endOf('day').valueOf() };
      const kinds = { schedule_type: 1, holiday_type: 0, schedule_template_id: 601 };
      return { ...span, ...kinds, user_id: 3001 + person, name, time: '09:00-18:00', is_repeat: true };
    }),
  ).flat();
  const time = await timeOf(() => ScheduleStagingStore.deleteSchedule('1001', storeId, chips));
  // Checked after the clock has stopped: a deletion that left days behind must not pass for a
  // quick one.
  const left = await ScheduleStagingStore.getScheduleCount('1001', storeId);
  if (left !== 0) throw new Error(`${left} days were left of those of ${people} people`);
  return time;
}

// The bundle's functions are local to it, and the page can call them by name only once they are
// global.
Object.assign(globalThis, { timeStaging, timeDeletion });
