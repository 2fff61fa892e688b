/*
 * Runs formatDataEditList on small server weeks and checks which chips end up in which cell. The
 * clock is set anew before each test, because how far back edits count depends on today. Except in
 * the test of the past, the week begins on Sunday 10 March 2024, and a cell's index is its
 * weekday, so Monday is 1. The hiding cases boil the week down to seven digits, and the cases
 * beside a saved shift look at Monday's cell and at what was refused.
 */
import type { StagedDeletion, StagedSchedule } from './staging/schema';
import { at, element, setClock, weekReply } from './testRecords';
import { formatDataEditList } from './weekRows';

beforeEach(() => setClock());

const shift = { id: 1, storeId: 1, userId: 7, name: '주간', scheduleType: 1, holidayType: 0, scheduleTemplateId: 0 };

/**
 * Texts and instants come from the same two arguments and agree on Monday 11 March. Overriding
 * only startTime and endTime moves the shift to another day and keeps the texts.
 */
const staged = (start: string, end: string, known: Partial<StagedSchedule> = {}): StagedSchedule => ({
  ...shift,
  color: '#EC6036',
  startTimeText: start,
  endTimeText: end,
  startTime: at(`03-11 ${start}`),
  endTime: at(`03-11 ${end}`),
  requestId: 1,
  createdAt: 50,
  ...known,
});

/**
 * Template 5 replaces the 0 from shift and equals the default of element(), so the differing names
 * 주간 and 오전 do not matter unless a case sets the template to 0.
 */
const deletion = (day: string, known: Partial<StagedDeletion> = {}): StagedDeletion => ({
  ...shift,
  startTimeText: '09:00',
  endTimeText: '10:00',
  scheduleStartTime: at(day),
  scheduleTemplateId: 5,
  isRepeat: false,
  requestIds: '',
  ...known,
});

type Week = ReturnType<typeof formatDataEditList>;
/**
 * Takes the first row of the lowest week key, so it suits only calls that start from an empty
 * worker map.
 */
const cellsOfAra = ({ worker }: Week) => Object.values(worker)[0]![0]!.weekArray;
/**
 * One digit for each day from Sunday: '0101000' means one chip on Monday and one on Wednesday.
 */
const chipCounts = (week: Week) =>
  cellsOfAra(week)
    .map(({ list }) => list.length)
    .join('');

test('a week replaces its own entry, with the people by name and the chips by time', () => {
  const reply = weekReply(
    element('03-11 22:00', '03-12 02:30'),
    element('03-11 08:00', '03-11 09:00'),
    element('03-16 18:00', '03-17 00:00'),
  );
  const { worker, selectedCell } = formatDataEditList({ 20240303: [] }, reply, at('03-10'));
  expect(Object.keys(worker)).toEqual(['20240303', '20240310']);
  expect(worker['20240310']!.map(({ name }) => name)).toEqual(['Ara', 'Bom']);
  const cells = worker['20240310']![0]!.weekArray;
  // A shift stays in the cell of the day it starts on, and its hours count on past midnight: 02:30
  // becomes 26:30.
  expect(cells[1]).toMatchObject({
    date: '2024-03-11',
    list: [{ time: '08:00-09:00' }, { time: '22:00-26:30', is_temp: false }],
  });
  expect(cells[6]!.list).toMatchObject([{ time: '18:00-24:00' }]);
  expect(Object.keys(selectedCell)).toEqual(['0', '1']);
  expect(formatDataEditList({}, { schedule_info: null }, at('03-10'))).toEqual({
    worker: { 20240310: [] },
    selectedCell: {},
    deleteLocalSchedules: [],
  });
});

test.each([
  ['that day', deletion('03-12'), '0101000'],
  ['that day and the later ones', deletion('03-12', { isRepeat: true }), '0100000'],
  ['nothing of another template', deletion('03-12', { scheduleTemplateId: 6 }), '0111000'],
  ["nothing of somebody else's", deletion('03-12', { userId: 8 }), '0111000'],
])('a staged deletion hides %s', (_name, deleted, counts) => {
  const reply = weekReply(...['11', '12', '13'].map((day) => element(`03-${day} 09:00`, `03-${day} 10:00`)));
  expect(chipCounts(formatDataEditList({}, reply, at('03-10'), [], [deleted]))).toBe(counts);
});

test('without a template a deletion hides only the very same shift', () => {
  const reply = weekReply(element('03-11 09:00', '03-11 10:00', { schedule_template_id: 0 }));
  const countsAfter = (name: string) =>
    chipCounts(formatDataEditList({}, reply, at('03-10'), [], [deletion('03-11', { scheduleTemplateId: 0, name })]));
  expect([countsAfter('주간'), countsAfter('오전')]).toEqual(['0100000', '0000000']);
});

test('before last month nothing is hidden and nothing is added', () => {
  const reply = weekReply(element('01-31 09:00', '01-31 10:00'), element('02-01 09:00', '02-01 10:00'));
  const early = staged('09:00', '10:00', { startTime: at('01-29 09:00'), endTime: at('01-29 10:00') });
  // The repeating deletion covers both shifts by date, yet Wednesday 31 January keeps its chip
  // while Thursday 1 February loses it. The staged shift of Monday 29 January is not added either.
  expect(chipCounts(formatDataEditList({}, reply, at('01-28'), [early], [deletion('01-28', { isRepeat: true })]))).toBe(
    '0001000',
  );
});

test.each([
  [
    'touching work is refused',
    5,
    () => staged('10:00', '11:00'),
    [{ noRequest: false, time: '10:00-11:00', user_id: 7 }],
  ],
  [
    'the same template is refused unheard',
    5,
    () => staged('14:00', '15:00', { scheduleTemplateId: 5 }),
    [{ noRequest: true }],
  ],
  [
    'so is the twin of a shift without template',
    0,
    () => staged('09:00', '10:00', { name: '오전' }),
    [{ noRequest: true }],
  ],
  ['time off lies beside work', 5, () => staged('09:00', '10:00', { scheduleType: 2 }), []],
  ['later work fits', 0, () => staged('10:01', '11:00'), []],
])('beside a saved shift, %s', (_name, schedule_template_id, row, refused) => {
  const reply = weekReply(element('03-11 09:00', '03-11 10:00', { schedule_template_id }));
  const week = formatDataEditList({}, reply, at('03-10'), [row()]);
  // An array must match in length too, so the empty list proves that nothing was refused.
  expect(week.deleteLocalSchedules).toMatchObject(refused);
  expect(cellsOfAra(week)[1]!.list).toHaveLength(2 - refused.length);
  expect(cellsOfAra(week)[1]!.isModified).toBe(refused.length === 0 || undefined);
});
