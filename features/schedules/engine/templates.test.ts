/*
 * Pins the order in which saved and staged templates share one panel, and the colour that a new
 * template gets. Both functions are called on plain objects, so neither a database nor a server is
 * needed.
 */
import { formatTemplate, newTemplateColor } from './templates';

/**
 * The end of 25:00 is one o'clock the next morning; being equal for all four, it never decides
 * their order.
 */
const template = (name: string, start: string, known = {}) => ({
  schedule_template_id: 1,
  schedule_template_name: name,
  color: '#EC6036',
  template_start_time: start,
  template_end_time: '25:00',
  schedule_type: 1,
  holiday_type: 0,
  ...known,
});

test('the panel lists work, then time off, then the grey ones, each by time and name', () => {
  const template_list = [
    template('grey', '01:00', { color: '#BFC3C9' }),
    template('paid', '02:00', { schedule_type: 2, holiday_type: 2 }),
    template('b', '10:00'),
    template('a', '10:00'),
  ];
  // Its 09:30 start puts it before "a" and "b", although it is handed in after them.
  const staged = {
    id: 3,
    storeId: 1,
    name: 'new',
    color: '#000000',
    startTimeText: '09:30',
    endTimeText: '12:00',
    scheduleType: 1,
    holidayType: 0,
  };
  const { template: panel, templateCount } = formatTemplate({ template_list }, [staged]);
  expect(panel.map(({ name, pay }) => name + (pay ? ' ₩' : ''))).toEqual(['new', 'a', 'b', 'paid ₩', 'grey']);
  expect(panel[0]).toMatchObject({ id: 0, localId: 3, time: '09:30-12:00' });
  // Five entries are shown, but the staged one is not counted.
  expect(templateCount).toBe(4);
});

// The palette holds 40 colours, so 42 others wrap round to index 2.
test.each([
  [{ workState: 'work' }, 3, '#25BC6E'],
  [{ workState: 'work' }, 42, '#B7DD61'],
  [{ workState: 'holiday' }, 3, '#595757'],
  [{ line: '#123456' }, 3, '#123456'],
] as const)('a new template of %j after %i others is %s', (input, before, color) => {
  expect(newTemplateColor({ name: '', time: { startTime: '', endTime: '' }, ...input }, before)).toBe(color);
});
