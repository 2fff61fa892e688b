/** The staff work the hours of their contracts, as their work records say, with some time off and training beside. */
import type { ScheduleTemplate } from '#/api/clients/schedules';
import { addDays, day } from '../../data/calendar';
import { employed, retired, type StaffMember } from '../../data/staff';
import type { SharedWorld } from '../../data/world';
import { timeOff, weekdayOf, type Series, type Shift } from './series';

const work = { schedule_type: 1, holiday_type: 0 };

/**
 * Found by the start of the working hours alone. A start that is not listed gets the general name
 * and colour in `seedSchedules`.
 */
const shiftNames: Record<string, [name: string, nameAbroad: string, color: string]> = {
  '07:00': ['오전', 'Early', '#FCE117'],
  '08:00': ['주말', 'Weekend', '#25BC6E'],
  '09:00': ['주간', 'Day', '#EC6036'],
  '13:00': ['오후', 'Afternoon', '#4FC0E3'],
  '14:00': ['마감', 'Closing', '#3368ED'],
  '22:00': ['야간', 'Night', '#651979'],
};

/**
 * Ends at 23:59 so that leave on two days in a row does not touch: minute 1439 is still before the
 * next day's 1440, and `clashes` counts touching as a clash.
 */
const annualLeave: Shift = { name: '연차', start: '00:00', end: '23:59', schedule_type: timeOff, holiday_type: 2 };
const training: Shift = { name: '위생교육', start: '10:00', end: '12:00', schedule_type: 3, holiday_type: 0 };

/**
 * The colour is not compared, so a known shift asked for in another colour gets the existing
 * template with its own colour.
 */
const isShiftOf = (template: ScheduleTemplate, shift: Shift) =>
  template.schedule_template_name === shift.name &&
  template.template_start_time === shift.start &&
  template.template_end_time === shift.end &&
  template.schedule_type === shift.schedule_type &&
  template.holiday_type === shift.holiday_type;

/** The workplace's template for a shift; one that is missing is added. */
export function templateFor(templates: ScheduleTemplate[], shift: Shift, color: string, newId: () => number) {
  const known = templates.find((template) => isShiftOf(template, shift));
  if (known) return known;
  const { name, start, end, schedule_type, holiday_type } = shift;
  const times = { template_start_time: start, template_end_time: end };
  // `newId` is called only at this point, so finding a known template uses up no id.
  const added = { schedule_template_id: newId(), schedule_template_name: name, color, ...times };
  templates.push({ ...added, schedule_type, holiday_type });
  return templates.at(-1)!;
}

/** The next day after today that falls on this weekday. */
export function coming(weekday: number, zone: string): string {
  const tomorrow = day(1, zone);
  // Adding 7 keeps the remainder from going negative. If tomorrow is a Friday (5) and a Tuesday
  // (2) is wanted, (2 - 5 + 7) % 7 = 4 days are added. If today is that weekday, the result is a
  // week from today.
  return addDays(tomorrow, (weekday - weekdayOf(tomorrow) + 7) % 7);
}

export function seedSchedules({ staff, stores }: SharedWorld) {
  const series: Record<string, Series[]> = {};
  const templates: Record<string, ScheduleTemplate[]> = {};
  // Templates and schedules draw on this one counter, so no id is given twice among them.
  let lastId = 600;

  function add(member: StaffMember, shift: Shift, color: string, weekdays: number[], days: [string, string]) {
    const known = (templates[member.store_id] ??= []);
    const { schedule_template_id } = templateFor(known, shift, color, () => ++lastId);
    const repetition = { weekdays, firstDay: days[0], lastDay: days[1], skippedDays: [] };
    const own = (series[`${member.store_id}-${member.user_id}`] ??= []);
    own.push({ ...shift, ...repetition, schedule_id: ++lastId, schedule_template_id, color });
  }

  // Today is worked out for each workplace, as the date can differ between time zones.
  const todayIn = new Map(Object.values(stores).map((store) => [store.store_id, day(0, store.timezone_id)]));
  for (const member of Object.values(staff)) {
    // The first entry alone gives the hours for the whole pattern; the other entries add only
    // their weekdays. People without an entry, and those neither employed nor retired, get no
    // schedules.
    const [hours] = member.schedules;
    if (!hours || (member.status !== employed && member.status !== retired)) continue;
    const today = todayIn.get(member.store_id)!;
    const [name, nameAbroad, color] = shiftNames[hours.startTime] ?? ['근무', 'Work', '#AE55B1'];
    const isAbroad = stores[member.store_id]!.country_code !== 'KR';
    const shift = { ...work, name: isAbroad ? nameAbroad : name, start: hours.startTime, end: hours.endTime };
    // Sorting puts the later date second: the pattern starts 61 days ago, or on the day of joining
    // if that came after.
    const firstDay = [member.join_date, addDays(today, -61)].sort()[1]!;
    const weekdays = member.schedules.map(({ dayType }) => dayType);
    add(member, shift, color, weekdays, [firstDay, member.retire_date ?? addDays(today, 120)]);
  }

  const [tuesday, thursday] = [coming(2, 'Asia/Seoul'), coming(4, 'Asia/Seoul')];
  add(staff['101-2002']!, annualLeave, '#595757', [2], [tuesday, tuesday]);
  // The leave replaces that Tuesday's work. Index 0 is the contract's series only because the loop
  // above ran before the leave was added. The training below skips nothing and stands beside the
  // work.
  series['101-2002']![0]!.skippedDays.push(tuesday);
  add(staff['101-2003']!, training, '#B7DD61', [4], [thursday, thursday]);
  return { series, templates };
}
