/*
 * Saves one batch of deletions and creations into a fresh world and compares which days each shift
 * is left on. Days are counted from a Sunday more than a week after the last one, so 0 to 13 make
 * up the two weeks that are looked at.
 */
import type { ScheduleCreateItem, ScheduleDeletionItem } from '#/api/clients/schedules';
import { addDays } from '../../data/calendar';
import { createWorld } from '../../data/world';
import { saveSchedules } from './changes';
import { coming } from './seed';
import { momentOn, schedulesOf } from './series';

const sunday = addDays(coming(0, 'Asia/Seoul'), 7);
const at = (days: number) => momentOn(addDays(sunday, days), '00:00', 'Asia/Seoul');

/**
 * An end of 25:00 is one o'clock on the following day, so this shift runs past midnight.
 */
const shift = {
  store_id: 101,
  user_id: 2001,
  template_name: '저녁',
  start_time: '19:00',
  end_time: '25:00',
  schedule_type: 1,
  holiday_type: 0,
  schedule_template_id: 0,
};

/**
 * Repeats on Sunday and Monday, the days numbered 1 and 2, up to the last moment before day 14.
 * That makes days 0, 1, 7 and 8.
 */
const creation = (known: Partial<ScheduleCreateItem> = {}): ScheduleCreateItem => ({
  ...shift,
  template_color: '#000000',
  repeat_day_of_week: '1,2',
  schedule_start_time: at(0),
  schedule_end_time: at(14) - 1,
  temp_schedule_request_id: '507',
  ...known,
});

const deletion = (days: number, known: Partial<ScheduleDeletionItem>): ScheduleDeletionItem => ({
  ...shift,
  is_repeat: 0,
  schedule_apply_start_time: at(days),
  deleted_schedule_tmp_id: 1,
  created_schedule_tmp_ids: '',
  ...known,
});

test('a save deletes from what was there and from the creations it names, and adds only where there is room', () => {
  const world = createWorld();
  const fortnight = () => schedulesOf(world, 101, at(0), at(14) - 1, 2001);
  const daysOf = (name: string) =>
    fortnight()
      .filter(({ schedule_template_name }) => schedule_template_name === name)
      .map(({ date }) => (Date.parse(date) - Date.parse(sunday)) / 86_400_000);
  const { schedule_template_id } = fortnight()[0]!;

  // The first deletion takes day 2 alone, and the second repeats from day 9 on. The third names
  // creation 507 from this same save, so it has to remove a shift that did not exist before.
  saveSchedules(world, {
    deleted_schedule_request: [
      deletion(2, { schedule_template_id }),
      deletion(9, { schedule_template_id, is_repeat: 1 }),
      deletion(7, { created_schedule_tmp_ids: '506,507' }),
    ],
    schedule_request: [
      creation(),
      creation({
        template_name: '오전',
        start_time: '06:00',
        end_time: '09:00',
        repeat_day_of_week: '3,4',
        temp_schedule_request_id: '508',
      }),
    ],
  });
  // 주간 loses day 2 and everything from 9 on. 저녁 would fall on 0, 1, 7 and 8, less the deleted 7.
  // 오전 asks for 2, 3, 9 and 10 and gets the days just cleared, but not 3, where 주간 still stands.
  expect(['주간', '저녁', '오전'].map(daysOf)).toEqual([
    [1, 3, 4, 5, 8],
    [0, 1, 8],
    [2, 9, 10],
  ]);
  expect(world.schedules.templates[101]!.map(({ schedule_template_name }) => schedule_template_name)).toContain('저녁');
});
