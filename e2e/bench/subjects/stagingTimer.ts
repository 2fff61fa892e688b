/** Runs in the page: how long the app's staging store takes for a year of working days. */
import { CommonData } from '#/core/commonData';
import { storeTime } from '#/core/time';
import { sundayOf } from '#/features/schedules/engine/scheduleTime';
import { ScheduleStagingStore } from '#/features/schedules/engine/staging/ScheduleStagingStore';

const weeks = 52;

async function timeStaging(people: number): Promise<number> {
  CommonData.getInstance().setTimezone('Asia/Seoul');
  const sunday = sundayOf(storeTime());
  const requests = Array.from({ length: people }, (_, index) => ({
    store_id: 201,
    user_id: 3001 + index,
    name: '주간',
    color: '#EC6036',
    template_id: 601,
    schedule_type: 1,
    holiday_type: 0,
    start_time: '09:00',
    end_time: '18:00',
    repeat_day: '2,3,4,5,6',
    repeat_start_date: sunday.valueOf(),
    repeat_end_date: sunday.add(weeks, 'week').valueOf() - 1,
  }));
  const start = performance.now();
  const count = await ScheduleStagingStore.insertSchedule('1001', requests);
  const time = performance.now() - start;
  if (count !== people * weeks * 5) throw new Error(`${count} days were staged for ${people} people`);
  return time;
}

Object.assign(globalThis, { timeStaging });
