/** Small records for the engine's tests. The workplace is in Seoul, and today is Friday 15 March 2024. */
import type { ScheduleElement, WeekReply } from '#/api/clients/schedules';
import { CommonData } from '#/core/commonData';
import { storeTime } from '#/core/time';
import type { ScheduleCreateRequest } from './staging/schema';

export function setClock(zone = 'Asia/Seoul'): void {
  CommonData.getInstance().setTimezone(zone);
  jest.useFakeTimers({
    now: Date.UTC(2024, 2, 15, 3),
    doNotFake: ['setTimeout', 'nextTick', 'setImmediate', 'queueMicrotask'],
  });
}

/** An instant of 2024 at the workplace, such as "03-11 09:00". */
export const at = (dayAndTime: string) => storeTime(`2024-${dayAndTime}`).valueOf();
export const endOf = (day: string) => storeTime(`2024-${day}`).endOf('day').valueOf();

/** From nine to six on Monday and Wednesday of this week. */
export const createRequest = (known: Partial<ScheduleCreateRequest> = {}): ScheduleCreateRequest => ({
  store_id: 1,
  user_id: 7,
  name: '주간',
  color: '#EC6036',
  template_id: 0,
  schedule_type: 1,
  holiday_type: 0,
  start_time: '09:00',
  end_time: '18:00',
  repeat_day: '2,4',
  repeat_start_date: at('03-10'),
  repeat_end_date: endOf('03-16'),
  ...known,
});

export const element = (start: string, end: string, known: Partial<ScheduleElement> = {}): ScheduleElement => ({
  schedule_id: 90,
  schedule_template_id: 5,
  schedule_template_name: '오전',
  color: '#FCE117',
  schedule_type: 1,
  holiday_type: 0,
  start_time: at(start),
  end_time: at(end),
  ...known,
});

/** A week of Ara (7), who has these schedules, and Bom (8), who has none. */
export function weekReply(...elements: ScheduleElement[]): WeekReply {
  const dayOf = ({ start_time }: ScheduleElement) => storeTime(start_time).format('YYYYMMDD');
  const days = elements.map((one) => {
    const schedule_list = elements.filter((other) => dayOf(other) === dayOf(one));
    return [dayOf(one), { all_schedule_and_rolls: { 7: { schedule_list } } }] as const;
  });
  const user = (user_id: number, username: string) => ({ user_id, username, position: 1, profile_img: '' });
  return { schedule_info: { user_list: [user(8, 'Bom'), user(7, 'Ara')], schedule_map: Object.fromEntries(days) } };
}
