/** Weeks are planned at random through the editor's own workers. After the save the server must hold what was shown. */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Action, Store } from 'redux';
import { CommonData } from '#/core/commonData';
import { AuthService } from '#/core/storage/AuthService';
import { storeTime } from '#/core/time';
import { runScheduleWorkers } from '#/features/schedules/engine/scheduleWorkers';
import * as actions from '#/state/actions';
import type { RootState } from '#/state/rootState';
import type { ScheduleInsertInput, ScheduleWorkerRow } from '#/state/scheduleRecords';
import { alerts, createTestStore } from '#/testing/scene';
import { resetSqlite } from '#/testing/sqlite';
import { accounts } from '../../accounts';
import { addDays } from '../../data/calendar';
import { chanceFrom, type Chance } from '../../data/random';
import { createWorld, type World } from '../../data/world';
import { Refusal } from '../../endpoint';
import { match } from '../../paths';
import { scheduleBackEnds } from './endpoints';
import { coming } from './seed';

/**
 * Built once for all seeds. `begin` copies what a run may change, so nothing after the setup below
 * may write to it.
 */
const pristine = createWorld();
// A leave of absence hides schedules without taking them away.
for (const { pay } of Object.values(pristine.staff)) if (pay) pay.contract.leaveDates = null;

let world: World;
let store: Store<RootState>;
/**
 * While this is true, `play` carries a request out and then fails as a broken connection would.
 */
let losesAnswer = false;

/**
 * Takes the place of `fetch`: finds the endpoint by method and path, calls it directly on `world`
 * as user 1001, and wraps the result as the server's reply.
 */
async function play(address: string, { method = 'GET', body }: RequestInit) {
  // The base is there only so that an address without a host can be parsed.
  const { pathname, searchParams: query } = new URL(address, 'http://standin');
  const path = pathname.slice(pathname.indexOf('/v1/'));
  const endpoint = scheduleBackEnds.main!.find((one) => one.method === method && match(one.path, path))!;
  const account = accounts.find(({ userId }) => userId === '1001')!;
  const call = { ids: match(endpoint.path, path)!, query, body: body && JSON.parse(body as string), account, world };
  let reply: object;
  try {
    // An endpoint that returns nothing spreads to nothing, which leaves just the code 200.
    reply = { return_code: 200, ...(endpoint.answer(call as never) as object) };
  } catch (refusal) {
    // Only a refusal becomes a reply. Any other error is thrown on, so that a fault in an endpoint
    // does not pass for an ordinary answer.
    if (!(refusal instanceof Refusal)) throw refusal;
    reply = { return_code: refusal.code, return_message: refusal.message };
  }
  // This has to come after the endpoint has run: the world has then changed although the app hears
  // of a failure, which is the case `loseAnswer` is about.
  if (losesAnswer) throw new TypeError('Network request failed');
  return { ok: true, status: 200, text: async () => JSON.stringify(reply) };
}

/**
 * Gives the workers a moment, then answers an open alert and starts over, since the answer may set
 * off more work or another alert. It ends once no alert is open.
 */
async function settle(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve, 3));
  if (alerts.open()) await alerts.answer().then(settle);
}

const ask = (action: Action) => (store.dispatch(action), settle());
const editor = () => store.getState().schedule.edit;

/**
 * The first is the next Sunday after today, so all three weeks lie wholly in the future.
 */
const sundays = [0, 7, 14].map((days) => addDays(coming(0, 'Asia/Seoul'), days));
const startOf = (sunday: string) => storeTime(sunday).valueOf();
/** One with a contract's hours and time off, and one who has nothing yet. */
const people = [2002, 2006];

const rowsOf = (sunday: string) => editor().worker[sunday.replaceAll('-', '')] ?? [];
/**
 * One text for each day, with its shifts in the order of the list, so a difference in order counts
 * as a difference too.
 */
const shiftsOf = ({ weekArray }: ScheduleWorkerRow) =>
  weekArray.map(({ list }) => list.map(({ name, time }) => `${name} ${time}`).join(' + '));

/**
 * Loads the week through the app's own action and returns it as plain lines, which are easy to
 * compare and to read in a failure.
 */
async function weekOf(sunday: string): Promise<string[]> {
  await ask(actions.getScheduleEditAction.REQUEST({ startTime: startOf(sunday) }));
  return rowsOf(sunday).map((row) => `${row.name}: ${shiftsOf(row).join(' | ')}`);
}

/**
 * Hours beyond 24 belong to the next morning: 26:30 is 02:30. The last two shifts can therefore
 * meet across midnight. Counted from the first day, 22:30 to 26:30 is minutes 1350 to 1590, and
 * 01:00 on the next day is 1440 + 60 = 1500, which lies inside.
 */
const newShifts: Partial<ScheduleInsertInput>[] = [
  { name: '회의', time: { startTime: '08:00', endTime: '09:30' }, workState: 'out', paidState: 'work' },
  { name: '반차', time: { startTime: '09:00', endTime: '13:00' }, workState: 'holiday', paidState: 'paid' },
  { name: '저녁', time: { startTime: '17:30', endTime: '22:00' }, workState: 'work', paidState: 'work' },
  { name: '새벽', time: { startTime: '01:00', endTime: '05:00' }, workState: 'work', paidState: 'work' },
  { name: '심야', time: { startTime: '22:30', endTime: '26:30' }, workState: 'work', paidState: 'work' },
];

async function selectSome(chance: Chance, sunday: string): Promise<void> {
  const person = chance.pick(people);
  // Cells are addressed by row, not by user, so the row is looked up in the week that is loaded
  // now.
  const userIndex = rowsOf(sunday).findIndex(({ id }) => id === person);
  // Half of the time the whole week is selected, otherwise a single day.
  const weekdays = chance.next() < 0.5 ? [0, 1, 2, 3, 4, 5, 6] : [chance.between(0, 6)];
  const data = weekdays.map((weekIndex) => ({ userIndex, weekIndex }));
  await ask(actions.setSelectedCellAction.REQUEST({ isInitial: true, data }));
}

const edits = {
  async insert(chance: Chance, sunday: string) {
    await selectSome(chance, sunday);
    const templates = editor().template.map(({ template_start_time, template_end_time, ...template }) => ({
      ...template,
      time: { startTime: template_start_time, endTime: template_end_time },
    }));
    const shift = chance.pick<Partial<ScheduleInsertInput>>([...templates, ...newShifts]);
    // Counted from this week's Sunday, 8 is the Monday of the following week and 20 the Saturday
    // of the one after, so such a shift always repeats beyond the week on show.
    const lastDay = chance.next() < 0.3 ? addDays(sunday, chance.between(8, 20)).replaceAll('-', '.') : undefined;
    const input = { ...shift, endDate: lastDay, currentPageStartDate: startOf(sunday) } as ScheduleInsertInput;
    await ask(actions.insertScheduleAction.REQUEST(input));
    return `${shift.name} until ${lastDay ?? 'Saturday'}`;
  },

  async delete(chance: Chance, sunday: string) {
    await selectSome(chance, sunday);
    const isAll = chance.next() < 0.3;
    await ask(actions.deleteScheduleAction.REQUEST({ isAll, currentPageStartDate: startOf(sunday) }));
    return isAll ? 'and all later ones' : 'once';
  },

  async swap(chance: Chance, sunday: string) {
    const [userId, otherId] = [chance.pick(people), chance.pick(people)];
    const weekday = chance.between(0, 6);
    const sideOf = (id: number, day: number) => {
      const { date, list } = rowsOf(sunday).find((row) => row.id === id)!.weekArray[day]!;
      return { userId: id, date, schedules: list };
    };
    // Adding 1 to 6 before the remainder always gives another weekday, as in (5 + 4) % 7 = 2. A
    // cell is thus never swapped with itself, even when both picks are the same person.
    const [prev, next] = [sideOf(userId, weekday), sideOf(otherId, (weekday + chance.between(1, 6)) % 7)];
    await ask(actions.swapCellsAction.REQUEST({ prev, next, currentPageStartDate: startOf(sunday) }));
    return `${userId} on ${prev.date} with ${otherId} on ${next.date}`;
  },

  async loseAnswer() {
    losesAnswer = true;
    await ask(actions.saveScheduleAction.REQUEST());
    losesAnswer = false;
    return 'of a save';
  },
};

async function begin(): Promise<void> {
  // Storage is emptied before the ids are set and the store is created, so that nothing planned
  // under the previous seed is carried over.
  await resetSqlite();
  await AsyncStorage.clear();
  await AuthService.getInstance().setUserId('1001');
  await AuthService.getInstance().setStoreId(101);
  // Only the schedules are copied deeply; the other records are shared by all runs. `lastId` is a
  // plain number on the new object, so ids start from the same value each time.
  world = { ...pristine, schedules: structuredClone(pristine.schedules) };
  store = createTestStore(runScheduleWorkers);
  await ask(actions.getScheduleTemplateAction.REQUEST());
}

async function planAndSave(chance: Chance) {
  await begin();
  const steps: string[] = [];
  let sunday = sundays[0]!;
  /** The weeks that were looked at since the last edit. */
  let shown = { [sunday]: await weekOf(sunday) };
  for (let step = chance.between(3, 12); step > 0; step--) {
    if (chance.next() < 0.25) {
      sunday = chance.pick(sundays);
      steps.push(`look at ${sunday}`);
    } else {
      // The repetitions are weights: of eight picks on average three insert, two delete, two swap
      // and one loses an answer.
      const kind = chance.pick([
        'insert',
        'insert',
        'insert',
        'delete',
        'delete',
        'swap',
        'swap',
        'loseAnswer',
      ] as const);
      steps.push(`${kind} ${await edits[kind](chance, sunday)}`);
      // An edit can reach other weeks, as with a later end date or a deletion of all later ones,
      // so what was read before it no longer counts. Only the current week is read again right
      // away.
      shown = {};
    }
    shown[sunday] = await weekOf(sunday);
  }
  await ask(actions.saveScheduleAction.REQUEST());
  const stored: typeof shown = {};
  // The same weeks are loaded once more after the save, to be held against what the grid showed
  // before it.
  for (const week of Object.keys(shown)) stored[week] = await weekOf(week);
  return { steps, shown, stored };
}

beforeAll(() => {
  CommonData.getInstance().setTimezone('Asia/Seoul');
  globalThis.fetch = play as unknown as typeof fetch;
});

test('what the server holds after a save is what the grid showed', async () => {
  for (let seed = 1; seed <= 20; seed++) {
    const { steps, shown, stored } = await planAndSave(chanceFrom(seed));
    // The seed and the steps are the same on both sides. They are there so that a failure prints
    // what led to it.
    expect({ seed, steps, weeks: stored }).toEqual({ seed, steps, weeks: shown });
  }
}, 60_000);
