/*
 * Drives the schedule workers through a real store, with staging in SQLite and notes in
 * AsyncStorage, against a fetch that records each call and answers by name. Tests dispatch
 * actions, let the workers run to rest, and compare the store, the staged rows and the order of
 * the calls. Most turn on the lock: it is taken before the first edit and released once nothing is
 * staged. A new store over the same storage stands for a restart, and held replies make answers
 * come late or out of order.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Action, Store } from 'redux';
import type { ScheduleSaveRequest } from '#/api/clients/schedules';
import { AuthService } from '#/core/storage/AuthService';
import * as actions from '#/state/actions';
import type { RootState } from '#/state/rootState';
import type { ScheduleInsertInput } from '#/state/scheduleRecords';
import { forgetAlerts } from '#/platform/alert';
import { alerts, createTestStore } from '#/testing/scene';
import { failSql, resetSqlite } from '#/testing/sqlite';
import { runScheduleWorkers } from './scheduleWorkers';
import { ScheduleStagingStore as staging } from './staging/ScheduleStagingStore';
import { at, createRequest, element, endOf, setClock, weekReply } from './testRecords';

/**
 * Written as answer() names a call: the method, then the path after "schedule/" without a leading
 * digit segment or the query. 1001 is the user signed in below.
 */
const [lock, release, save, week] = [
  'POST temp/qualification',
  'POST temp/qualification/1001',
  'POST list',
  'GET list',
];

let store: Store<RootState>;
let calls: { name: string; body?: ScheduleSaveRequest; query?: string }[];
/** What the next call of a name is answered with. */
let nextReplies: Record<string, object | Promise<object>>;
const refused = jest.fn();

/**
 * Functions, so that the times in a reply are worked out at the call, after the clock and its zone
 * have been set.
 */
const usualReplies: Record<string, () => object> = {
  [week]: () => weekReply(element('03-12 22:00', '03-13 02:30')),
  'GET template': () => ({
    template_list: [{ ...element('03-12', '03-12'), template_start_time: '22:00', template_end_time: '26:30' }],
  }),
};

async function answer(address: string, { method, body }: RequestInit) {
  const name = `${method} ${/schedule\/(?:\d\/)?([^?]*)/.exec(address)![1]}`;
  const query = address.split('?')[1];
  calls.push({ name, body: body ? (JSON.parse(body as string) as ScheduleSaveRequest) : undefined, query });
  const next = nextReplies[name];
  // Taken out before it is awaited, so a reply counts for one call only, and a second call of that
  // name meanwhile gets the usual one.
  delete nextReplies[name];
  // A return_code in the reply overrides the 200. A name with no reply at all is answered with a
  // bare success, and a rejected promise acts as a lost connection.
  const reply = { return_code: 200, ...((await next) ?? usualReplies[name]?.()) };
  return { ok: true, status: 200, text: async () => JSON.stringify(reply) };
}

/**
 * Keeps the next call of a name waiting. The returned function answers it and then lets the
 * workers react; the promise's executor runs at once, so letGo is set by then.
 */
function holdReply(name: string): (reply?: object) => Promise<void> {
  let letGo: (reply: object) => void;
  nextReplies[name] = new Promise((resolve) => (letGo = resolve));
  return (reply = {}) => (letGo(reply), settle());
}

/** Lets the workers run as far as they can, past any alert. */
async function settle(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve, 5));
  // Answering an alert can free a worker that leads to another one, hence the recursion.
  if (alerts.open()) await alerts.answer().then(settle);
}

const ask = (action: Action) => (store.dispatch(action), settle());
const state = () => store.getState().schedule;
const posts = () => calls.map(({ name }) => name).filter((name) => name.startsWith('POST'));
const savedBodies = () => calls.filter(({ name }) => name === save).map(({ body }) => body);
/**
 * The body of a save that finds nothing staged.
 */
const nothing = { deleted_schedule_request: [], schedule_request: [] };
/**
 * Looks only into the week of 10 March, and throws when its rows have been dropped; tests for that
 * compare the whole worker map.
 */
const cell = (row: number, weekday: number) => state().edit.worker['20240310']![row]!.weekArray[weekday]!;
const shown = () => ({ currentPageStartDate: at('03-10'), callback: refused });

/**
 * Replaces the store but leaves both storages alone, so after the first call it acts as a restart.
 * startEditor keeps the store and just opens the editor again.
 */
async function startApp(): Promise<void> {
  store = createTestStore(runScheduleWorkers);
  await startEditor();
}

async function startEditor(): Promise<void> {
  await ask(actions.getScheduleTemplateAction.REQUEST());
  await ask(
    actions.getScheduleEditAction.REQUEST({ startTime: at('03-10'), isAlert: true, invalidPermission: refused }),
  );
}

/**
 * Without a type each cell is toggled, so selecting one that is still selected takes it out.
 */
const select = (...cells: [userIndex: number, weekIndex: number][]) =>
  ask(
    actions.setSelectedCellAction.REQUEST({ data: cells.map(([userIndex, weekIndex]) => ({ userIndex, weekIndex })) }),
  );

const insert = (input: Partial<ScheduleInsertInput> = {}) =>
  ask(
    actions.insertScheduleAction.REQUEST({
      name: '주간',
      time: { startTime: '09:00', endTime: '18:00' },
      workState: 'work',
      paidState: 'work',
      ...shown(),
      ...input,
    }),
  );

/**
 * Row 0 is user 7 and weekday 1 is 11 March, a cell that the usual week leaves empty.
 */
const stageMonday = () => select([0, 1]).then(() => insert());
const saveAll = () => ask(actions.saveScheduleAction.REQUEST());

beforeEach(async () => {
  setClock();
  await resetSqlite();
  await AsyncStorage.clear();
  await AuthService.getInstance().setUserId('1001');
  await AuthService.getInstance().setStoreId(1);
  [calls, nextReplies] = [[], {}];
  refused.mockClear();
  globalThis.fetch = answer as unknown as typeof fetch;
  // Comes last, since it already reads the storages and calls fetch. Its loads are recorded in
  // calls as well, which is why most tests look at the POSTs alone.
  await startApp();
});

test('edits outlast a restart, and are then sent in one body under a lock that was taken once', async () => {
  await select([1, 1], [1, 3]);
  await insert({ endDate: '2024.4.2' });
  await select([0, 2]);
  await ask(actions.deleteScheduleAction.REQUEST({ isAll: true, ...shown() }));

  await startApp();
  // The plan is for Mondays and Wednesdays up to Tuesday 2 April, so the period ends with the last
  // day it falls on, Monday 1 April, and begins on Monday 11 March.
  expect(state().edit).toMatchObject({ isAlert: true, isTempData: true, saveRequestPeriod: '2024.03.11 ~ 2024.04.01' });
  expect([cell(0, 2).list.length, cell(1, 3).isModified]).toEqual([0, true]);
  await saveAll();

  // The insert and the deletion share one lock, and the restart between them and the save takes no
  // second.
  expect(posts()).toEqual([lock, save, release]);
  const kinds = { store_id: 1, schedule_type: 1, holiday_type: 0 };
  // The request is for row 1, user 8, with "2,4" for Monday and Wednesday. Its temporary id is the
  // time of creation followed by the row's id, 1.
  expect(savedBodies()[0]).toEqual({
    schedule_request: [
      {
        ...kinds,
        user_id: 8,
        start_time: '09:00',
        end_time: '18:00',
        template_name: '주간',
        template_color: '#FCE117',
        repeat_day_of_week: '2,4',
        schedule_start_time: at('03-10'),
        schedule_end_time: endOf('04-02'),
        schedule_template_id: 0,
        temp_schedule_request_id: `${Date.now()}1`,
      },
    ],
    deleted_schedule_request: [
      {
        ...kinds,
        user_id: 7,
        start_time: '22:00',
        end_time: '26:30',
        template_name: '오전',
        is_repeat: 1,
        schedule_apply_start_time: at('03-12'),
        schedule_template_id: 5,
        deleted_schedule_tmp_id: 1,
        created_schedule_tmp_ids: '',
      },
    ],
  });
  expect(state()).toMatchObject({ isRootSpinnerShow: false, lookup: { isRefresh: true }, edit: { isSave: true } });
  await startApp();
  expect(state().edit).toMatchObject({ isAlert: false, isTempData: false });
});

test('new templates take the next colours; a known one, or one that finds no room, adds none', async () => {
  await stageMonday();
  await select([0, 1]);
  // Has the same hours as the shift just staged in that cell, so it finds no room.
  await insert({ name: '겹침' });
  await select([1, 1]);
  await insert({ name: '둘째' });
  await select([1, 4]);
  await insert({ name: '오전', time: { startTime: '22:00', endTime: '26:30' } });
  // The entry without room is missing, and the next colour went to the one after it. The known
  // 22:00-26:30 shift is not listed twice and keeps its template id, 5.
  expect(state().edit.template.map(({ name, line }) => `${name} ${line}`)).toEqual([
    '둘째 #B7DD61',
    '주간 #FCE117',
    '오전 #FCE117',
  ]);
  expect(cell(1, 4).list).toMatchObject([{ schedule_template_id: 5, is_temp: true }]);
  expect(state().edit.selectedCell[1]![4]).toBe('NONE');
});

test('a swap moves the chips crosswise, a night with its end on the next day', async () => {
  await select([1, 5]);
  await insert();
  // The default is read at the call, so it holds what the Tuesday cell of user 7 shows at that
  // moment.
  const side = (userId: number, { date, list } = cell(0, 2)) => ({ userId, date, schedules: list });
  await ask(actions.swapCellsAction.REQUEST({ prev: side(7), next: side(8, cell(1, 5)), ...shown() }));
  expect(cell(0, 2).list).toMatchObject([{ name: '주간', start_time: at('03-12 09:00') }]);
  // From Friday 15 March at 22:00, 26:30 is 02:30 on the 16th.
  expect(cell(1, 5).list).toMatchObject([{ time: '22:00-26:30', end_time: at('03-16 02:30') }]);
  await saveAll();
  // The first chip came from the server. The second had itself been staged, so its deletion names
  // the request that created it.
  expect(savedBodies()[0]!.deleted_schedule_request).toMatchObject([
    { user_id: 7, created_schedule_tmp_ids: '' },
    { user_id: 8, created_schedule_tmp_ids: `${Date.now()}1` },
  ]);
});

// Both codes with a message pass it to the editor's callback. The last row shows that success:
// true does not make up for a return_code other than 200.
test.each([
  [{ return_code: 30404, return_message: 'Taken' }, ['Taken'], true],
  [{ return_code: 30407, return_message: 'Off' }, ['Off'], false],
  [{ return_code: 500 }, [], false],
  [{ return_code: 201, success: true }, [], false],
])('a lock answered with %j stages nothing and leaves no spinner', async (reply, messages, scheduleOnOff) => {
  nextReplies[lock] = reply;
  await stageMonday();
  expect(refused.mock.calls.flat()).toEqual(messages);
  expect(state()).toMatchObject({ lookup: { scheduleOnOff }, edit: { isSpinnerShow: false } });
  expect(await staging.getScheduleRequest('1001', 1)).toEqual([]);
});

test('a lock whose answer was lost is given back, at the latest with the next editor, and a refused one is not', async () => {
  const lose = (name: string) => {
    const lost = Promise.reject<object>(new TypeError('Network request failed'));
    // The promise may wait a while before fetch hands it on; without a handler its rejection would
    // count as unhandled.
    lost.catch(() => {});
    nextReplies[name] = lost;
  };
  lose(lock);
  await stageMonday();
  // The server may have granted a lock whose answer was lost, so it is released at once.
  expect([posts(), state().edit.isSpinnerShow]).toEqual([[lock, release], false]);

  lose(lock);
  lose(release);
  // Needs no new selection, because the failed edit left its cell selected.
  await insert();
  await startApp();
  await startApp();
  // The lost release is sent again by the first restart. That one succeeds, so the second restart
  // has nothing left to do.
  expect(posts().slice(2)).toEqual([lock, release, release]);

  nextReplies[lock] = { return_code: 30404, return_message: 'Taken' };
  await stageMonday();
  await startApp();
  // A refused lock belongs to somebody else, so neither the failed edit nor the restart releases
  // it.
  expect(posts().slice(5)).toEqual([lock]);
});

test('a week is asked for whole, also one of 167 hours', async () => {
  setClock('America/New_York');
  await startEditor();
  // Clocks go forward on 10 March 2024, so the week begins at -05:00 and ends at -04:00: 7 × 24 -
  // 1 = 167 hours, less a millisecond. Adding 168 hours would overshoot.
  const span = `start_time=${Date.parse('2024-03-10T00:00-05:00')}&end_time=${Date.parse('2024-03-17T00:00-04:00') - 1}`;
  expect(calls.findLast(({ name }) => name === week)!.query).toBe(`page_name=edit&${span}`);
});

test('a refused week tells the editor why', async () => {
  nextReplies[week] = { return_code: 30404, return_message: 'Taken' };
  await startApp();
  expect([refused.mock.calls, alerts.told(), state().edit.isSpinnerShow]).toEqual([[['Taken']], [], false]);
});

describe('a save that goes wrong', () => {
  const expectFailed = () =>
    expect(state()).toMatchObject({ isRootSpinnerShow: false, edit: { isSave: false, isTempData: true } });
  // Runs after the outer beforeEach, so each test here starts with one staged edit and with the
  // lock as its first POST.
  beforeEach(stageMonday);

  test('keeps the edits and the lock when the server refuses it', async () => {
    nextReplies[save] = { return_code: 500 };
    await saveAll();
    expectFailed();
    await saveAll();
    // The second attempt goes out under the lock still held, and only its success releases it.
    expect(posts()).toEqual([lock, save, save, release]);
    expect(savedBodies()[1]).toEqual(savedBodies()[0]);
  });

  // Either of the two reads may fail. A body built from the other alone would be sent as if
  // complete, and the wipe would then lose the rest.
  test.each([/SELECT \* FROM "ScheduleRequest"/, /SELECT \* FROM "Deleted/])(
    'sends and wipes nothing when %s fails',
    async (sql) => {
      failSql(sql);
      await saveAll();
      expectFailed();
      expect([posts(), alerts.told().length]).toEqual([[lock], 1]);
      failSql();
      await saveAll();
      expect(savedBodies()[0]!.schedule_request).toHaveLength(1);
    },
  );

  test.each([
    ['the release fails', () => void (nextReplies[release] = { return_code: 500 })],
    ['the staging cannot be emptied', () => failSql(/DELETE/)],
  ])('is not sent again when %s', async (_name, breakIt) => {
    breakIt();
    await saveAll();
    expectFailed();
    // They have other ids by now, and an edit of the old ones would miss them.
    expect(state().edit.worker).toEqual({});
    failSql();
    await saveAll();
    // The server took the edits the first time, so the second save has an empty body; it still has
    // to finish with the release.
    expect(savedBodies()).toMatchObject([{ schedule_request: [{}] }, nothing]);
    expect([posts().at(-1), state().edit.isSave]).toEqual([release, true]);
  });

  test('is neither shown as staged nor added to while it cannot be removed, and not sent after a restart', async () => {
    failSql(/DELETE/);
    await saveAll();
    // Only what is stored outlasts a restart.
    expect(await AsyncStorage.getItem('schedule_loose_end_1001_1')).toBe('"sentEdits"');
    await startApp();
    expect([cell(0, 1).list, state().edit.template.length, state().edit.isAlert]).toEqual([[], 1, false]);
    // Clears the selection first: an edit that failed leaves its cell selected, and toggling it
    // again would take it out.
    const stageFriday = () =>
      ask(actions.setSelectedCellAction.REQUEST({ isInitial: true }))
        .then(() => select([1, 5]))
        .then(() => insert());
    await stageFriday();
    // Only the sent row of user 7 is there. The new edit is refused as long as that row cannot be
    // removed, since the two would be sent together.
    expect(await staging.getScheduleRequest('1001', 1)).toMatchObject([{ userId: 7 }]);

    failSql();
    await startApp();
    await stageFriday();
    await startApp();
    await saveAll();
    expect(savedBodies()).toMatchObject([
      { schedule_request: [{ user_id: 7 }] },
      { schedule_request: [{ user_id: 8 }] },
    ]);
    // With deletion working again, the restart clears the sent row. The Friday edit then counts as
    // a first one and takes a lock of its own.
    expect(posts()).toEqual([lock, save, release, lock, save, release]);
  });

  test('is not sent again when not even a note of it can be stored', async () => {
    failSql(/DELETE/);
    // Fails once, and only for the note. No restart follows, so what keeps the edits from going
    // out again must be held in memory.
    jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('The disk is full'));
    await saveAll();
    failSql();
    await saveAll();
    expect(savedBodies()).toMatchObject([{ schedule_request: [{}] }, nothing]);
  });

  test('has its release made up for, without an alert, until that succeeds', async () => {
    nextReplies[release] = { return_code: 500 };
    await saveAll();
    // Set after the save has used up the first failure, so the first of the three starts fails
    // too. The second succeeds and the third sends nothing: three releases in all, and one alert,
    // from the save.
    nextReplies[release] = { return_code: 500 };
    for (let start = 0; start < 3; start++) await startApp();
    expect([posts(), alerts.told().length]).toEqual([[lock, save, release, release, release], 1]);
  });

  test('keeps the lock for edits that follow a failed release', async () => {
    nextReplies[release] = { return_code: 500 };
    await saveAll();
    nextReplies[release] = { return_code: 500 };
    await startEditor();
    await stageMonday();
    await startApp();
    // The fresh edit takes the lock again, which settles the release still owed. If the restart
    // sent it after all, the new edit would lose its lock.
    expect([posts(), cell(0, 1).isModified]).toEqual([[lock, save, release, release, lock], true]);
  });

  test('holds no later one up when its alert is dropped unanswered, as at a new sign-in', async () => {
    nextReplies[save] = { return_code: 500 };
    // Dispatched without ask(), because settle() would answer the very alert that has to stay
    // open.
    store.dispatch({ ...actions.saveScheduleAction.REQUEST() });
    await new Promise((resolve) => setTimeout(resolve, 5));
    expect(alerts.open()).toBeDefined();
    forgetAlerts();
    store = createTestStore(runScheduleWorkers);
    await saveAll();
    expect([posts(), state().edit.isSave]).toEqual([[lock, save, save, release], true]);
  });

  test('is not sent twice by a second press while it is under way', async () => {
    const answerSave = holdReply(save);
    await saveAll();
    await saveAll();
    await answerSave();
    // The second press is carried out after the first, finds nothing staged and sends an empty
    // body.
    expect(savedBodies()).toMatchObject([{ schedule_request: [{}] }, nothing]);
    expect(posts().filter((name) => name === release)).toHaveLength(1);
  });
});

describe('somebody for whom something is staged, and whom a loaded week lists no more,', () => {
  const { user_list: everybody } = weekReply().schedule_info!;
  const listing = (user_list: unknown) => ({ schedule_info: { user_list, schedule_map: {} } });
  // The first in the reply is user 8, who is row 1 of the grid; user 7, row 0, is the one left
  // out.
  const onlyBom = listing([everybody![0]]);
  const load = (day: string, reply: object) => {
    nextReplies[week] = reply;
    return ask(actions.getScheduleEditAction.REQUEST({ startTime: at(day) }));
  };
  // Saves and boils the first body down to who it concerns and until when, and for deletions from
  // when.
  const sent = async () => {
    await saveAll();
    const { schedule_request, deleted_schedule_request } = savedBodies()[0]!;
    return [
      schedule_request.map(({ user_id, schedule_end_time }) => [user_id, schedule_end_time]),
      deleted_schedule_request!.map(({ user_id, schedule_apply_start_time }) => [user_id, schedule_apply_start_time]),
    ];
  };

  test('has left: the plans of the others are saved without theirs', async () => {
    await select([0, 1], [1, 1]);
    await insert({ endDate: '2024.4.2' });
    await select([0, 2]);
    await ask(actions.deleteScheduleAction.REQUEST({ isAll: false, ...shown() }));
    await load('03-10', onlyBom);
    // The loaded week is the one in which both the plan and the deletion of user 7 begin, so
    // nothing of theirs remains.
    expect(await sent()).toEqual([[[8, endOf('04-02')]], []]);
  });

  test('keeps what is staged for the weeks before', async () => {
    await select([0, 1], [1, 1]);
    await insert({ endDate: '2024.4.2' });
    await select([0, 2]);
    await ask(actions.deleteScheduleAction.REQUEST({ isAll: true, ...shown() }));
    await load('03-24', onlyBom);
    // In these two weeks the plan falls on 25 March and 1 April, so two entries for user 8 and
    // none for user 7.
    expect(await staging.getSchedulesByRange('1001', at('03-24'), endOf('04-06'), 1)).toMatchObject([
      { userId: 8 },
      { userId: 8 },
    ]);
    // The plan of user 7 is cut to end on the Saturday before the week that no longer lists them.
    // Their deletion of 12 March lies earlier and stays.
    expect(await sent()).toEqual([
      [
        [7, endOf('03-23')],
        [8, endOf('04-02')],
      ],
      [[7, at('03-12')]],
    ]);
  });

  test.each([
    ['has been deleted: the others are saved after the refusal', onlyBom, [8]],
    ['is there when their plan begins: a refusal drops nothing', weekReply(), [7, 8]],
  ])('%s', async (_name, planned, saved) => {
    await select([0, 1], [1, 1]);
    await insert();
    // A week before the plan proves nothing, as the person may start work later, so both plans are
    // still staged at the save.
    await load('03-03', onlyBom);
    calls = [];
    nextReplies = { [save]: { return_code: 1406, return_message: 'Nobody' }, [week]: planned };
    await saveAll();
    expect([calls.map(({ name }) => name), alerts.told()]).toEqual([[save, week], ['Nobody']]);
    // After the refusal the week in which the plans begin is asked for, and its list decides whose
    // plan is dropped.
    expect(calls[1]!.query).toContain(`start_time=${at('03-10')}`);
    await saveAll();
    expect(savedBodies().map((body) => body!.schedule_request.map(({ user_id }) => user_id).sort())).toEqual([
      [7, 8],
      saved,
    ]);
  });

  test('has left: nothing of theirs is saved, though another week has come before the one that tells', async () => {
    await stageMonday();
    const answerFirst = holdReply(week);
    await ask(actions.getScheduleEditAction.REQUEST({ startTime: at('03-10') }));
    await load('03-17', weekReply());
    // The older request is answered last, yet its list still counts for its own week, although the
    // later week lists user 7.
    await answerFirst(onlyBom);
    expect(await sent()).toEqual([[], []]);
  });

  test('gives the lock back with the last of what was staged', async () => {
    await stageMonday();
    await load('03-10', onlyBom);
    // Nothing is left to save, so no button would release the lock; the load itself has to.
    expect([state().edit.isTempData, posts()]).toEqual([false, [lock, release]]);
  });

  // Each reply leaves open whether the person has gone: it is for a week before the plan, lists
  // nobody at all, or has an entry without a number that might be theirs.
  test.each([
    ['begins to work after that week', '03-03', onlyBom],
    ['is missing from an empty list', '03-10', listing([])],
    ['is missing from a week that holds nothing', '03-10', { schedule_info: null }],
    ['may be the one without a number', '03-10', listing([everybody![0], { username: 'Ara' }])],
  ])('keeps their plan when it %s', async (_name, day, reply) => {
    await stageMonday();
    await load(day, reply);
    expect(await sent()).toEqual([[[7, endOf('03-16')]], []]);
  });
});

test('a save reaches back no further than last month', async () => {
  const old = { repeat_start_date: at('01-07') };
  // Staged directly. The first plan ends before 1 February and is left out; the second ends later
  // and has its start moved up.
  await staging.insertSchedule('1001', [
    createRequest({ ...old, repeat_end_date: endOf('01-31') }),
    createRequest({ ...old, user_id: 8 }),
  ]);
  const chip = { ...element('01-08', '01-09'), user_id: 7, name: '오전', time: '09:00-10:00' };
  // The same chip twice: the single deletion is too old to send, the repeating one still affects
  // later days.
  await staging.deleteSchedule('1001', 1, [chip, { ...chip, is_repeat: true }]);
  await saveAll();
  expect(savedBodies()[0]).toMatchObject({
    schedule_request: [{ user_id: 8, schedule_start_time: at('02-01') }],
    deleted_schedule_request: [{ is_repeat: 1, schedule_apply_start_time: at('02-01') }],
  });
});

test('an edit that cannot be staged is reported and needs no lock, and its cells stay selected', async () => {
  failSql(/INSERT/);
  await stageMonday();
  // The lock is granted before the insert fails, and with nothing else staged it goes straight
  // back.
  expect([alerts.told().length, posts()]).toEqual([1, [lock, release]]);
  expect(state().edit).toMatchObject({ isSpinnerShow: false, selectedCell: { 0: { 1: 'SELECT' } } });
});

test('a revert throws the edits away, releases the lock and shows the saved week', async () => {
  await stageMonday();
  await ask(actions.revertScheduleAction.REQUEST('20240310'));
  expect(posts()).toEqual([lock, release]);
  expect([cell(0, 1).list, state().edit.template.length, state().edit.isTempData]).toEqual([[], 1, false]);
});

test.each([release, week])('a revert leaves no discarded chip or template on show when %s fails', async (name) => {
  await stageMonday();
  nextReplies[name] = { return_code: 500 };
  await ask(actions.revertScheduleAction.REQUEST('20240310'));
  // The staged rows may be gone by then, so old cells would show edits that no longer exist. An
  // empty map is shown instead, and only the server's one template stays.
  expect([state().edit.worker, state().edit.template.length, state().edit.isSpinnerShow]).toEqual([{}, 1, false]);
});

const enterWorkplace = (storeId: number) => AuthService.getInstance().setStoreId(storeId);

test('what was loaded for a workplace that has been left is not shown in the next', async () => {
  const [answerWeek, answerTemplates] = [holdReply(week), holdReply('GET template')];
  await ask(actions.getScheduleEditAction.REQUEST({ startTime: at('03-10') }));
  await ask(actions.getScheduleTemplateAction.REQUEST());
  await enterWorkplace(2);
  nextReplies[week] = { schedule_info: { user_list: [{ user_id: 9, username: 'Cho' }] } };
  nextReplies['GET template'] = { template_list: [] };
  await startApp();
  // Both late answers belong to workplace 1 and arrive when workplace 2 is on show with user 9 and
  // no templates.
  await answerWeek(weekReply());
  await answerTemplates(usualReplies['GET template']!());
  expect(state().edit.worker['20240310']).toMatchObject([{ id: 9 }]);
  expect(state().edit.template).toEqual([]);
});

describe('an edit that waits for the lock', () => {
  // Holds the lock, makes the edit, then loads the overview, which empties the editor's state. The
  // result is the function that grants the lock.
  const pressAndLeave = async (edit: () => Promise<void>) => {
    const answerLock = holdReply(lock);
    await edit();
    await ask(actions.getScheduleListAction.REQUEST({ startTime: at('03-15') }));
    return answerLock;
  };

  test('is staged although its editor has been closed', async () => {
    await select([0, 1]);
    await (
      await pressAndLeave(() => insert())
    )();
    expect(await staging.getScheduleRequest('1001', 1)).toMatchObject([{ userId: 7, dayOfWeek: '2' }]);
  });

  test('deletes what was selected at the press, not what is selected in the next editor', async () => {
    await select([1, 1]);
    const answerLock = await pressAndLeave(() =>
      ask(actions.deleteScheduleAction.REQUEST({ isAll: true, ...shown() })),
    );
    await startEditor();
    await select([0, 2]);
    await answerLock();
    // The cell selected at the press was empty, so nothing is staged. Had the later selection been
    // used, the shift of 12 March would be here.
    expect(await staging.getDeletedScheduleRequest('1001', 1)).toEqual([]);
  });

  test('keeps it when a week that was asked for earlier comes late', async () => {
    const answerWeek = holdReply(week);
    await ask(actions.getScheduleEditAction.REQUEST({ startTime: at('03-17') }));
    await startEditor();
    await select([0, 1]);
    const answerLock = holdReply(lock);
    await insert();
    // The late week was asked for before the edit and knows nothing of it, but must not take its
    // chip or its lock away.
    await answerWeek(weekReply());
    await answerLock();
    expect([posts(), cell(0, 1).isModified]).toEqual([[lock], true]);
  });

  test('stays with its workplace, and leaves the editor of the next alone', async () => {
    await select([0, 1]);
    const answerLock = await pressAndLeave(() => insert());
    await enterWorkplace(2);
    await startEditor();
    const before = state();
    await answerLock();
    // Compared by identity: the answer for workplace 1 must not change even an equal copy of this
    // state.
    expect(state()).toBe(before);
    expect(await staging.getScheduleRequest('1001', 1)).toMatchObject([{ storeId: 1, userId: 7 }]);
  });
});

test('after an edit the old rows go when the new ones cannot be loaded', async () => {
  await select([0, 1]);
  nextReplies[week] = { return_code: 500 };
  await insert();
  expect([state().edit.worker, state().edit.isSpinnerShow]).toEqual([{}, false]);
  await startEditor();
  // The edit itself had been staged; only showing it failed, so the next load brings it back.
  expect(cell(0, 1).isModified).toBe(true);
});

test('a lock for which nothing could be staged is given back, and nothing of that edit is sent later', async () => {
  await select([0, 2]);
  // User 7 already has this very shift on Tuesday, so it finds no room.
  await insert({ name: '오전', time: { startTime: '22:00', endTime: '26:30' } });
  expect([posts(), state().edit.isTempData]).toEqual([[lock, release], false]);
  await stageMonday();
  await saveAll();
  expect(savedBodies()).toMatchObject([{ schedule_request: [{ template_name: '주간' }] }]);
});

test('a late week is added to those loaded meanwhile, and leaves their selection alone', async () => {
  const answerFirst = holdReply(week);
  await ask(actions.getScheduleEditAction.REQUEST({ startTime: at('03-17') }));
  await ask(actions.getScheduleEditAction.REQUEST({ startTime: at('03-24') }));
  await select([1, 1]);
  await answerFirst({ schedule_info: null });
  // A reply without schedule_info still counts as a loaded week. It joins the others instead of
  // replacing them.
  expect(Object.keys(state().edit.worker)).toEqual(['20240310', '20240317', '20240324']);
  expect(state().edit.selectedCell[1]![1]).toBe('SELECT');
});

describe('a plan outlasts a late answer', () => {
  const beforeHire = () => ({
    schedule_info: { user_list: [weekReply().schedule_info!.user_list![0]], schedule_map: {} },
  });
  // A reply from before the usual night shift, with one daytime shift on the given day that would
  // overlap the plan.
  const shiftOn = (day: string) => () => weekReply(element(`${day} 09:00`, `${day} 18:00`));

  test.each([
    ['for its week from before the person was hired', '03-10', beforeHire],
    ['for a later week from before the person was hired', '03-17', beforeHire],
    ['for its week from before another shift made room', '03-10', shiftOn('03-11')],
    ['for a later week from before another shift made room', '03-17', shiftOn('03-18')],
  ])('%s', async (_name, day, late) => {
    const callback = jest.fn();
    const answerLate = holdReply(week);
    await ask(actions.getScheduleEditAction.REQUEST({ startTime: at(day), callback }));
    await startEditor();
    await select([0, 1]);
    // Runs to 2 April, so it also covers the later week of two of the cases.
    await insert({ endDate: '2024.4.2' });
    await answerLate(late());
    // Taken at face value, each late reply would have dropped the plan: one lacks the person, the
    // other has no room for it.
    expect([cell(0, 1).list, state().edit.isSpinnerShow]).toMatchObject([[{ name: '주간' }], false]);
    expect(callback).toHaveBeenCalledTimes(1);
    await saveAll();
    expect(savedBodies()).toMatchObject([
      { schedule_request: [{ user_id: 7, schedule_end_time: endOf('04-02') }], deleted_schedule_request: [] },
    ]);
  });
});

test('the editor opens when the server agrees, and unasked with staged schedules', async () => {
  const onAnswer = jest.fn();
  const askToOpen = () => ask(actions.getSchedulePermissionAction.REQUEST(onAnswer));
  await askToOpen();
  nextReplies['GET temp/qualification'] = { return_code: 30404, return_message: 'Taken' };
  await askToOpen();
  await stageMonday();
  await askToOpen();
  expect(onAnswer.mock.calls.flat()).toEqual([true, false, true]);
  // Asked three times but called twice: with edits staged the third needs no leave from the
  // server.
  expect(calls.filter(({ name }) => name === 'GET temp/qualification')).toHaveLength(2);
});

test.each([
  ['a save', save, () => stageMonday().then(saveAll)],
  ['a revert', release, () => stageMonday().then(() => ask(actions.revertScheduleAction.REQUEST('20240310')))],
  ['a week', week, startEditor],
  ['the editor', 'GET temp/qualification', () => ask(actions.getSchedulePermissionAction.REQUEST())],
  ['an edit', lock, stageMonday],
])('a refusal of %s that came back without an alert is told once', async (_name, call, act) => {
  nextReplies[call] = { return_code: 403, return_message: 'No right' };
  await act();
  // A refusal may be told by an alert or through the editor's callback. The two are added up, so
  // telling it both ways would fail.
  expect([...alerts.told(), ...refused.mock.calls.flat()]).toEqual(['No right']);
});

test('a selection changes only its own rows, and not at all for a row that is missing', async () => {
  const before = state().edit.selectedCell;
  // The second cell comes twice and is toggled back, which leaves Monday alone.
  await select([0, 1], [0, 2], [0, 2]);
  expect(Object.values(state().edit.selectedCell[0]!).join()).toBe('NONE,SELECT,NONE,NONE,NONE,NONE,NONE');
  expect(state().edit.selectedCell[1]).toBe(before[1]);
  const selected = state();
  await select([0, 3], [9, 0]);
  // Row 9 does not exist, so the whole change is given up, with the valid cell before it.
  expect(state()).toBe(selected);
});

test("only the newest day is shown, and asking for it empties the editor's state", async () => {
  const dayOf = (tabs_name: string) => ({
    today_work_tab_vo: { scheduleHoliday: [{ tabs_name }], noScheduleToday: { members: [] } },
  });
  const answerFirst = holdReply('GET rolls');
  await ask(actions.getScheduleListAction.REQUEST({ startTime: at('03-11') }));
  nextReplies['GET rolls'] = dayOf('second');
  await ask(actions.getScheduleListAction.REQUEST({ startTime: at('03-12') }));
  await answerFirst(dayOf('first'));
  // The empty member list adds no card, and the answer for 11 March is passed over because the
  // 12th was asked for later.
  expect([state().lookup.scheduleList, state().edit.worker]).toEqual([[{ tabs_name: 'second' }], {}]);
});

test('the tutorial is due until it is done, whether or not the server hears of it, as a bare number', async () => {
  nextReplies['GET tutorial'] = { read: false };
  await ask(actions.checkScheduleTutorialAction.REQUEST());
  expect(state().isTutorial).toBe(true);
  nextReplies['POST tutorial'] = { return_code: 500 };
  await ask(actions.setScheduleTutorialAction.REQUEST());
  // The failed POST does not bring the tutorial back, and its body is the number 1 itself, not an
  // object.
  expect([state().isTutorial, calls.at(-1)]).toEqual([false, { name: 'POST tutorial', body: 1 }]);
  nextReplies['GET tutorial'] = { read: false };
  await ask(actions.checkScheduleTutorialAction.REQUEST());
  // The server still says unread, but what was done here wins, and the check sends the POST once
  // more.
  expect([state().isTutorial, calls.at(-1)?.name]).toEqual([false, 'POST tutorial']);
});
