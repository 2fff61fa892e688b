/*
 * Runs the staging store against each database form and reads back what it kept. A typical test
 * stages requests, which the store unfolds into one `Schedule` row per day that has room, then
 * deletes chips and compares the remaining rows with the deletions noted for the server. Weekdays
 * count from Sunday as 1, so `repeat_day: '2'` is Monday 03-11 and '4' is Wednesday 03-13.
 * Expected request ids follow the order of the inserts and start at 1, so a test must not find
 * rows of an earlier one.
 */
import * as phoneDatabase from '#/platform/database';
import { databaseForms } from '#/testing/databases';
import { at, createRequest, endOf, setClock } from '../testRecords';
import { insert } from './insert';
import { ScheduleStagingStore as staging } from './ScheduleStagingStore';
import { stagingSchema, type ScheduleDeleteItem } from './schema';

const path = '1001';

/**
 * Its user, name and hours agree with what `createRequest` gives by default, so an unchanged chip
 * finds a default staged shift. The start and end span the whole day, and the shift's hours stand
 * only in `time`.
 */
const chip = (day: string, known: Partial<ScheduleDeleteItem> = {}): ScheduleDeleteItem => ({
  user_id: 7,
  name: '주간',
  time: '09:00-18:00',
  schedule_type: 1,
  holiday_type: 0,
  schedule_template_id: 0,
  start_time: at(day),
  end_time: endOf(day),
  ...known,
});

const schedules = async (storeId = 1) => (await staging.fetchAllObjects(path, 'Schedule', storeId))!;
/**
 * Rows come in the order they were staged, not by date, and the expectations below depend on that.
 */
const starts = async () => (await schedules()).map(({ startTime }) => startTime);

describe.each(databaseForms)('in the $form form', ({ open, failWrites }) => {
  // The clock has to be set before anything is staged: noted request ids begin with `Date.now()`,
  // and the tests compute that prefix again afterwards.
  beforeEach(() => {
    setClock();
    jest.spyOn(phoneDatabase, 'openDatabase').mockImplementation(open);
  });
  afterEach(() => jest.restoreAllMocks());

  // The 2 counts the days staged, Monday and Wednesday, not the requests. The request row shows
  // template 0 while its days carry the 5.
  test('a request is kept once, and its days beside it with the real template', async () => {
    expect(await staging.insertSchedule(path, [createRequest({ template_id: 5 })])).toBe(2);
    expect(await staging.getScheduleRequest(path, '1')).toMatchObject([
      { id: 1, dayOfWeek: '2,4', scheduleTemplateId: 0 },
    ]);
    // The range includes its start and leaves out its end: the shift at 03-11 09:00 is found, the
    // one starting exactly at 03-13 09:00 is not.
    expect(await staging.getSchedulesByRange(path, at('03-11 09:00'), at('03-13 09:00'), '1')).toMatchObject([
      { startTime: at('03-11 09:00'), endTime: at('03-11 18:00'), requestId: 1, scheduleTemplateId: 5, isTemp: true },
    ]);
  });

  // The last column is how many days of the second request find room beside the first, 09:00-18:00
  // on Monday and Wednesday. Sharing a single minute is already a clash, so 18:00 gives 0 and
  // 18:01 gives 2. Hours past 24 run into the next day: Sunday 22:00-33:00 ends on Monday at 09:00
  // and touches the shift. Type 3 clashes with type 1, but type 2 does not.
  test.each([
    ['work that touches it', { start_time: '18:00', end_time: '20:00' }, 0],
    ['work inside it', { start_time: '10:00', end_time: '11:00', schedule_type: 3 }, 0],
    ['a night that reaches into it', { start_time: '22:00', end_time: '33:00', repeat_day: '1' }, 0],
    ['work a minute later', { start_time: '18:01', end_time: '20:00' }, 2],
    ['time off', { schedule_type: 2 }, 2],
    ['somebody else', { user_id: 8 }, 2],
    ['another workplace', { store_id: 2 }, 2],
  ])('beside a staged shift, %s', async (_name, second, count) => {
    await staging.insertSchedule(path, [createRequest()]);
    expect(await staging.insertSchedule(path, [createRequest(second)])).toBe(count);
  });

  test('a repetition stops on its last day, and a night ends the next morning', async () => {
    const nights = createRequest({ start_time: '22:00', end_time: '26:00', repeat_end_date: endOf('03-19') });
    // The second request ends on 03-10, before its first Monday, so it yields no day and its
    // request row is not kept either.
    await staging.insertSchedule(path, [nights, createRequest({ user_id: 8, repeat_end_date: at('03-10') })]);
    expect((await schedules()).map(({ startTime, endTime }) => [startTime, endTime])).toEqual([
      [at('03-11 22:00'), at('03-12 02:00')],
      [at('03-13 22:00'), at('03-14 02:00')],
      [at('03-18 22:00'), at('03-19 02:00')],
    ]);
    expect(await staging.getScheduleRequest(path, 1)).toHaveLength(1);
  });

  // New York skips an hour on 2024-03-10. The first night, 22:00 to 06:00, therefore lasts seven
  // hours, 03:00Z to 10:00Z, and the next one eight. Adding 30 hours in milliseconds to midnight
  // would end the first at 11:00Z.
  test("shifts keep the workplace's wall clock when that is put forward", async () => {
    setClock('America/New_York');
    const saturdayNights = { start_time: '22:00', end_time: '30:00', repeat_day: '7', repeat_start_date: at('03-03') };
    await staging.insertSchedule(path, [createRequest(saturdayNights)]);
    expect(
      (await schedules()).flatMap((row) => [row.startTime, row.endTime].map((time) => new Date(time).toISOString())),
    ).toEqual([
      '2024-03-10T03:00:00.000Z',
      '2024-03-10T10:00:00.000Z',
      '2024-03-17T02:00:00.000Z',
      '2024-03-17T10:00:00.000Z',
    ]);
  });

  test('a deletion takes one day or the rest of a series, and names the request it cuts', async () => {
    // Quotes and SQL words in a name must be matched as plain text. Otherwise the deletion would
    // miss the series or also take the Friday shift, which has another name.
    const name = `it's "x" OR 1=1 --`;
    const series = { repeat_end_date: endOf('03-30'), repeat_day: '2' };
    await staging.insertSchedule(path, [createRequest({ ...series, name }), createRequest({ repeat_day: '6' })]);
    await staging.deleteSchedule(path, '1', [chip('03-18', { name })]);
    expect(await starts()).toEqual([at('03-11 09:00'), at('03-25 09:00'), at('03-15 09:00')]);
    await staging.deleteSchedule(path, '1', [chip('03-11', { name, is_repeat: true })]);
    expect(await starts()).toEqual([at('03-15 09:00')]);
    expect(await staging.getDeletedScheduleRequest(path, 1)).toMatchObject([
      { isRepeat: false, name, requestIds: `${Date.now()}1` },
      { isRepeat: true, name, requestIds: `${Date.now()}1` },
    ]);
  });

  // Request 1 holds the Mondays, so request 2 gets only its Tuesdays. Request 3 is time off and
  // request 4 is another user's, so both are shown on Mondays and must not be named.
  test('who frees a day also names the requests that found no room on it, and never those that are shown', async () => {
    const named = async () =>
      (await staging.getDeletedScheduleRequest(path, 1))!.map(({ scheduleStartTime, isRepeat, requestIds }) => [
        scheduleStartTime,
        isRepeat,
        requestIds.replaceAll(String(Date.now()), ''),
      ]);
    const weekly = { repeat_end_date: endOf('03-30'), repeat_day: '2' };
    await staging.insertSchedule(path, [
      createRequest({ ...weekly, name: '교육', schedule_type: 3 }),
      createRequest({ ...weekly, repeat_day: '2,3' }),
      createRequest({ ...weekly, name: '연차', schedule_type: 2 }),
      createRequest({ ...weekly, user_id: 8 }),
    ]);
    const training = { name: '교육', schedule_type: 3 };
    // Taking the training off 03-18 would let request 2 appear there, so the note names both,
    // '1,2'.
    await staging.deleteSchedule(path, 1, [chip('03-18', training)]);
    // The server has one on Tuesday: the staged one goes without a word, and comes up when the saved one is deleted.
    const tuesday = chip('03-12', { schedule_template_id: 5 });
    await staging.deleteSchedule(path, 1, [{ ...tuesday, noRequest: true }]);
    await staging.deleteSchedule(path, 1, [tuesday]);
    expect(await named()).toEqual([
      [at('03-18'), false, '1,2'],
      [at('03-12'), false, '2'],
    ]);

    // Cutting the series from 03-11 gives one repeating row for request 1, then a single row for
    // each day from there on which request 2 is not shown. Its Tuesdays 03-19 and 03-26 are still
    // staged and stay unnamed.
    await staging.deleteSchedule(path, 1, [chip('03-11', { ...training, is_repeat: true })]);
    expect((await named()).slice(2)).toEqual([
      [at('03-11'), true, '1'],
      ...['03-11', '03-12', '03-18', '03-25'].map((day) => [at(day), false, '2']),
    ]);
  });

  test('series that are deleted one after another are cut once each, not day by day', async () => {
    const weekly = { repeat_end_date: endOf('03-30') };
    const names = ['월요조', '화요조', '수요조'];
    await staging.insertSchedule(
      path,
      names.map((name, index) => createRequest({ ...weekly, name, repeat_day: String(index + 2) })),
    );
    // Index 0 pairs weekday 2 with 03-11, index 1 weekday 3 with 03-12, and so on, so each chip is
    // the first day of its own series.
    const chips = names.map((name, index) => chip(`03-${11 + index}`, { name, is_repeat: true }));
    await staging.deleteSchedule(path, 1, chips);
    expect(await starts()).toEqual([]);
    // The array must match in length too, so a day-by-day row for a series that goes in the same
    // call would fail here.
    expect(await staging.getDeletedScheduleRequest(path, 1)).toMatchObject(
      names.map((name, index) => ({ name, isRepeat: true, requestIds: `${Date.now()}${index + 1}` })),
    );
  });

  test('whoever deletes a night or an early shift also frees the day beside it', async () => {
    const early = createRequest({ name: '새벽', start_time: '05:00', end_time: '09:00', repeat_day: '4' });
    const nights = createRequest({ name: '야간', start_time: '22:00', end_time: '30:00', repeat_day: '2,3,4' });
    await staging.insertSchedule(path, [early, nights, { ...early, repeat_day: '2,3,4,5' }]);
    // Nights end at 06:00 the next morning. Tuesday's would run into the early shift of 03-13 and
    // is left out. Request 3 then fits only on 03-11, since nights cover the mornings of 03-12 and
    // 03-14 and request 1 already has 03-13.
    expect(await starts()).toEqual(['03-13 05:00', '03-11 22:00', '03-13 22:00', '03-11 05:00'].map(at));

    await staging.deleteSchedule(path, 1, [
      // The server has this one already, and will not hear of it.
      chip('03-13', { name: '새벽', time: '05:00-09:00', noRequest: true }),
      chip('03-13', { name: '야간', time: '22:00-30:00' }),
    ]);
    const noted = (await staging.getDeletedScheduleRequest(path, 1))!;
    // Freeing the early shift makes room for the night of 03-12, and freeing the night of 03-13
    // makes room for the early shift of 03-14. The `noRequest` chip gets no row of its own.
    expect(noted.map((row) => [row.scheduleStartTime, row.name, row.requestIds.slice(-1)])).toEqual([
      [at('03-12'), '야간', '2'],
      [at('03-14'), '새벽', '3'],
      [at('03-13'), '야간', '3'],
    ]);
  });

  test('a shift of no length can be taken out by its own span', async () => {
    await staging.insertSchedule(path, [createRequest({ end_time: '09:00', repeat_day: '2' })]);
    // Start and end are equal here, so a search for start before end would find nothing.
    const span = { start_time: at('03-11 09:00'), end_time: at('03-11 09:00') };
    await staging.deleteSchedule(path, 1, [chip('03-11', { ...span, time: '09:00-09:00', noRequest: true })]);
    expect(await starts()).toEqual([]);
    expect(await staging.getDeletedScheduleRequest(path, 1)).toEqual([]);
  });

  test("a week sees its own deletions and earlier repeating ones, and no other workplace's", async () => {
    const repeating = { is_repeat: true };
    await staging.deleteSchedule(path, 1, [
      chip('03-04'),
      chip('03-05', repeating),
      chip('03-10'),
      chip('03-17', repeating),
    ]);
    await staging.deleteSchedule(path, 2, [chip('03-04', repeating), chip('03-11')]);
    // The single deletion of 03-04 is over before the week, while the repeating one of 03-05 still
    // reaches into it. The one of 03-17 begins too late.
    expect(await staging.getDeletedScheduleRequestsByRange(path, at('03-10'), endOf('03-16'), 1)).toMatchObject([
      { scheduleStartTime: at('03-05'), requestIds: '' },
      { scheduleStartTime: at('03-10') },
    ]);
    expect(await staging.getScheduleCount(path, 1)).toBe(0);
  });

  test('a week that lists somebody no more ends their plan there, and leaves that of another workplace alone', async () => {
    const weekly = { repeat_day: '2', repeat_end_date: endOf('03-30') };
    const elsewhere = { ...weekly, store_id: 2 };
    await staging.insertSchedule(path, [createRequest(weekly), createRequest({ ...weekly, user_id: 8 })]);
    await staging.insertSchedule(path, [createRequest(elsewhere)]);
    await staging.deleteSchedule(path, 1, [chip('03-13'), chip('03-20'), chip('03-27', { user_id: 8 })]);
    // The list names who is still there, so user 7 leaves. Their request now ends the day before
    // the week, and their shifts and deletions from 03-17 on go, including 03-25, which lies after
    // that week.
    await staging.dropLeavers(path, 1, [8], at('03-17'), endOf('03-23'));
    const kept = (await staging.getScheduleRequest(path, 1))!.map((row) => [row.userId, row.scheduleEndTime]);
    expect(kept).toEqual([
      [7, endOf('03-16')],
      [8, endOf('03-30')],
    ]);
    expect(await starts()).toEqual(['03-11 09:00', '03-11 09:00', '03-18 09:00', '03-25 09:00'].map(at));
    const deletions = (await staging.getDeletedScheduleRequest(path, 1))!;
    expect(deletions.map((row) => row.scheduleStartTime)).toEqual(['03-13', '03-27'].map(at));
    expect([await schedules(2), await staging.getScheduleRequest(path, 2)]).toMatchObject([
      { length: 3 },
      [{ scheduleEndTime: endOf('03-30') }],
    ]);
  });

  test('the staged period begins no earlier than last month', async () => {
    const period = () => staging.getAllSchedulesRangeText(path, 1);
    expect(await period()).toBeUndefined();
    await staging.deleteSchedule(path, 1, [chip('01-31')]);
    expect(await period()).toBeUndefined();
    await staging.insertSchedule(path, [createRequest()]);
    // The deletion of 01-31 does not pull the start before 02.01, and the end comes from the last
    // staged shift, on Wednesday.
    expect(await period()).toBe('2024.02.01 ~ 2024.03.13');
  });

  test('a template is kept once, and moves the palette on', async () => {
    const template = {
      name: '마감',
      time: { startTime: '18:00', endTime: '25:00' },
      workState: 'edu',
      color: '#000000',
    } as const;
    expect(await staging.getTemplateColorIndex(path, 1)).toBe(0);
    await staging.insertTemplate(path, '1', { ...template, templateColorIdx: 0 });
    expect(await staging.insertTemplate(path, '1', { ...template, templateColorIdx: 1 })).toMatchObject({
      id: 1,
      scheduleType: 3,
    });
    // The index becomes one more than the colour last used, 1 + 1, even though the second template
    // was not stored again.
    expect(await staging.fetchAllObjects(path, 'TemplateColor', 1)).toEqual([{ id: 1, storeId: 1, colorIndex: 2 }]);
  });

  test('workplaces and users are kept apart', async () => {
    await staging.insertSchedule(path, [createRequest(), createRequest({ store_id: 2 })]);
    await staging.insertSchedule('1002', [createRequest({ repeat_day: '2' })]);
    await staging.deleteAllSchedules(path, '1');
    expect(await staging.getScheduleRequest(path, 1)).toEqual([]);
    const counts = [
      staging.getScheduleCount(path, 1),
      staging.getScheduleCount(path, 2),
      staging.getScheduleCount('1002', 1),
    ];
    expect(await Promise.all(counts)).toEqual([0, 2, 1]);
    // The path must not lead to the database of 1001, whose workplace 2 would give 2.
    expect(await staging.getScheduleCount('../1001', 2)).toBeUndefined();
  });

  test('an operation that fails half-way gives nothing and has changed nothing', async () => {
    await staging.insertSchedule(path, [createRequest()]);
    failWrites('DeletedScheduleRequest');
    expect(await staging.deleteSchedule(path, 1, [chip('03-11')])).toBeUndefined();
    expect(await staging.deleteAllSchedules(path, 1)).toBeUndefined();
    failWrites('Schedule');
    // Request and days stand or fall together: when the `Schedule` rows cannot be written, the
    // request row of user 8 must be gone as well.
    expect(await staging.insertSchedule(path, [createRequest({ user_id: 8 })])).toBeUndefined();
    expect(await schedules()).toHaveLength(2);
    expect(await staging.getScheduleRequest(path, 1)).toHaveLength(1);
  });

  test('a new row gets the id after the highest, and a faulty one is not stored', () => {
    const database = open(path, stagingSchema);
    const { TemplateColor } = database.tables;
    const add = (fields: object = {}) =>
      insert(database, 'TemplateColor', { storeId: 1, colorIndex: 0, ...fields })?.id;
    // An id passed in by the caller is ignored: the 99 becomes 3.
    expect([add(), add({ storeId: 2 }), add({ id: 99 }), add()]).toEqual([1, 2, 3, 4]);
    database.write(() => [2, 4].forEach((id) => TemplateColor.remove({ id })));
    // With 2 and 4 removed the highest id is 3, so 4 is given again and the gap at 2 stays open.
    expect(add()).toBe(4);
    // The three refusals are a missing value, text in a number field, and an insert from inside a
    // write that is already open.
    expect([add({ colorIndex: undefined }), add({ colorIndex: '1' }), database.write(add)]).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
    expect(TemplateColor.select().map(({ id }) => id)).toEqual([1, 3, 4]);
    database.close();
  });

  test('what was written is there for a run of the app that has never seen it', async () => {
    await staging.deleteSchedule(path, 1, [chip('03-11', { is_repeat: true })]);
    const written = await staging.getDeletedScheduleRequest(path, 1);
    // Another user's database takes this one's place in memory.
    await staging.insertSchedule('1002', [createRequest()]);
    // A failed read gives undefined, and two of those would be equal, so the first read is checked
    // on its own.
    expect(written).toHaveLength(1);
    expect(await staging.getDeletedScheduleRequest(path, 1)).toEqual(written);
  });
});
