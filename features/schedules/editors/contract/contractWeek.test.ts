import { selectedWeekdays } from '../../engine/cells';
import {
  deleteSelected,
  emptyWeek,
  insertFromForm,
  insertTemplate,
  longPressDay,
  patternOf,
  pressDay,
  reverted,
  toggleRow,
  type ContractWeek,
} from './contractWeek';

const night = { name: '야간', time: '22:00-26:30', line: '#651979' };
const written = { name: '오픈', time: { startTime: '07:00', endTime: '11:00' } };

const pressed = (week: ContractWeek, ...days: number[]) => days.reduce(pressDay, week);
const daysOf = (week: ContractWeek) => patternOf(week).map(({ dayType }) => dayType);

test('the pattern runs from Sunday, and keeps doubles and ends after midnight', () => {
  const week = insertTemplate(pressed(insertTemplate(pressed(emptyWeek, 5, 0), night), 5), night);
  expect(daysOf(week)).toEqual([0, 5, 5]);
  expect(patternOf(week)[0]).toEqual({
    startTime: '22:00',
    endTime: '26:30',
    dayType: 0,
    schedule_template_id: 0,
    template_color: '#651979',
    template_name: '야간',
  });
  expect(daysOf(deleteSelected(pressed(week, 5, 3)))).toEqual([0]);
});

test('an entry of the form is coloured by its first day, and stays in the panel after a revert', () => {
  const first = insertFromForm(pressed(emptyWeek, 2, 0), written);
  const second = insertFromForm(pressed(first, 2), written);
  expect(patternOf(second).map(({ template_color }) => template_color)).toEqual(['#EC6036', '#EC6036', '#E74154']);
  expect(daysOf(reverted(second))).toEqual([]);
  expect(reverted(second).ownTemplates).toHaveLength(2);
});

test('a long press and a tap exchange two days, or nothing on the same day', () => {
  const held = longPressDay(pressed(insertTemplate(pressed(emptyWeek, 2), night), 1), 2);
  expect(daysOf(pressDay(held, 5))).toEqual([5]);
  for (const ended of [pressDay(held, 2), longPressDay(held, 2)]) {
    expect([daysOf(ended), ended.switchDay, ended.marks]).toEqual([[2], undefined, emptyWeek.marks]);
  }
});

test('the name selects the whole week, unless a day is marked', () => {
  expect(selectedWeekdays(toggleRow(emptyWeek).marks)).toHaveLength(7);
  expect(selectedWeekdays(toggleRow(pressed(emptyWeek, 3)).marks)).toEqual([]);
});
