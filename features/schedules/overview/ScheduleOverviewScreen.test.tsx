/*
 * Runs the overview screen with the schedule workers against a `fetch` that is replaced here, and
 * checks which calls go out and what is then on the screen. Covering the screen with another one
 * and coming back is played by switching `IsOnTopContext`. Most checks empty `addresses` just
 * before the step in question, so that only the calls of that step are counted.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { handOff } from '#/core/handOff';
import { IsOnTopContext } from '#/core/ownScene';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { getScheduleListAction, saveScheduleAction } from '#/state/actions';
import { alerts, createTestStore, renderScene, returnToScene, router, settle } from '#/testing/scene';
import { runScheduleWorkers } from '../engine/scheduleWorkers';
import { at, setClock } from '../engine/testRecords';
import { ScheduleOverviewScreen } from './ScheduleOverviewScreen';

// The export ends in `handOff`, so the last test can count its calls without handing anything
// over.
jest.mock('#/core/handOff');

/**
 * The addresses in the order of the calls, including those that then fail.
 */
let addresses: string[];
let groups: (date: string) => object[];
/** Calls whose address has one of these parts get no answer. */
let dropped: string[];
/**
 * Counts by a part of the address: 'rolls' finds the calls for whatever day,
 * 'rolls?date=2024-03-15' those for one day.
 */
const asked = (part: string) => addresses.filter((address) => address.includes(part)).length;

const overview = (isOnTop: boolean) => (
  <IsOnTopContext value={isOnTop}>
    <ScheduleOverviewScreen />
  </IsOnTopContext>
);

/**
 * Rendering again at the same place keeps the screen's state, such as the chosen day. A fresh
 * render would lose it.
 */
async function setOnTop(isOnTop: boolean): Promise<void> {
  screen.rerender(overview(isOnTop));
  await settle();
}

beforeEach(async () => {
  // The expectations below take 2024-03-15 for today.
  setClock();
  await AuthService.getInstance().setUserId('1001');
  await AuthService.getInstance().setStoreId(1);
  // The reset also takes away the result set before, so the resolved value has to be given after
  // it.
  jest.mocked(handOff).mockReset().mockResolvedValue();
  addresses = [];
  groups = () => [];
  dropped = [];
  // The address is noted before the call may be dropped, so a call that gets no answer counts as
  // asked.
  globalThis.fetch = (async (address: string) => {
    addresses.push(address);
    if (dropped.some((part) => address.includes(part))) throw new TypeError('Network request failed');
    // From 'rolls?date=2024-03-21' this gets '2024-03-21'. An address without a date gives the
    // empty string.
    const today_work_tab_vo = { scheduleWorkingToday: groups(address.split('date=')[1] ?? '') };
    const data = address.includes('/role') ? 4 : { summery: null };
    const reply = { return_code: 200, read: true, data, today_work_tab_vo };
    return { ok: true, status: 200, text: async () => JSON.stringify(reply) };
  }) as unknown as typeof fetch;
});

test('today is not loaded under an editor, whose state that would empty', async () => {
  await renderScene(overview(false), { worker: runScheduleWorkers });
  // Even while covered, the screen loads the month, here the 42 days from 25 February to 6 April
  // that fill six weeks of the calendar. The day's call has to wait.
  expect([asked(`summary?start_time=${at('02-25')}&end_time=${at('04-06')}`), asked('rolls')]).toEqual([1, 0]);
  await setOnTop(true);
  expect(asked('rolls?date=2024-03-15')).toBe(1);
  expect(screen.getByText('표시할 출퇴근/일정이 없습니다.')).toBeTruthy();
});

test('a chosen day is loaded again where another overview has shown its own day meanwhile', async () => {
  const store = createTestStore(runScheduleWorkers);
  // The date in the name shows on the screen which day's answer is being drawn.
  groups = (date) => [{ tabs_name: `Shift of ${date}`, members: [] }];
  await renderScene(overview(true), { store });
  fireEvent.press(screen.getByLabelText('3월 21일'));
  await settle();
  await setOnTop(false);
  // Stands for another overview that loads the 15th into the same store. The covered one must not
  // show those people as its own.
  await act(async () => void store.dispatch({ ...getScheduleListAction.REQUEST({ startTime: at('03-15') }) }));
  expect(screen.queryByText('Shift of 2024-03-15')).toBeNull();
  addresses = [];
  await setOnTop(true);
  expect(screen.getByText('2024년 3월 21일')).toBeTruthy();
  expect(screen.getByText('Shift of 2024-03-21')).toBeTruthy();
  await setOnTop(false);
  await setOnTop(true);
  // One call for both returns: the first loads the 21st again but not the month, and the second
  // finds its own day still there and asks nothing.
  expect(addresses).toHaveLength(1);
});

test('after a change of work records the chosen day and its month are loaded again, and today is not chosen', async () => {
  groups = (date) => [{ tabs_name: `Shift of ${date}`, members: [] }];
  await renderScene(overview(true), { worker: runScheduleWorkers });
  fireEvent.press(screen.getByLabelText('3월 21일'));
  await settle();
  addresses = [];
  await returnToScene({ fromWorkRecored: true });
  await settle();
  // Exactly two calls, the month and the 21st. A third one, or one for the 15th, would mean that
  // today had been chosen again.
  expect([addresses.length, asked('summary'), asked('rolls?date=2024-03-21')]).toEqual([2, 1, 1]);
  expect(screen.getByText('Shift of 2024-03-21')).toBeTruthy();
});

// A lost answer doesn't tell whether the server took the edits, so a failed save has to lead to
// the same reload as a successful one.
describe.each([
  ['a save', saveScheduleAction.SUCCESS],
  ['a save whose answer was lost', saveScheduleAction.FAILURE],
])('after %s the month and the day are loaded again', (_name, endSave) => {
  let store: ReturnType<typeof createTestStore>;
  // Runs after the outer `beforeEach`, when `fetch` is already replaced. The save ends while the
  // overview is covered, and the emptied list holds only what is asked from then on.
  beforeEach(async () => {
    store = createTestStore(runScheduleWorkers);
    await renderScene(overview(true), { store });
    await setOnTop(false);
    addresses = [];
    await act(async () => void store.dispatch({ ...endSave() }));
  });

  test('once the editor has closed', async () => {
    expect(addresses).toEqual([]);
    await setOnTop(true);
    expect(asked('summary')).toBe(1);
    expect(addresses.at(-1)).toContain('rolls?date=2024-03-15');
  });

  test('also where a later overview has shown the save first', async () => {
    await act(async () => void store.dispatch({ ...getScheduleListAction.REQUEST({ startTime: at('03-15') }) }));
    addresses = [];
    await setOnTop(true);
    expect([asked('summary'), asked('rolls')]).toEqual([1, 2]);
    await setOnTop(false);
    await setOnTop(true);
    // The count still stands at one after another return, so one save makes this overview load the
    // month only once.
    expect(asked('summary')).toBe(1);
  });
});

describe('when the calls of the start got no answer', () => {
  // Answers alerts until none is open, as one answer may bring up the next.
  const press = async (name: string) => {
    fireEvent.press(screen.getByLabelText(name));
    await settle();
    while (alerts.open()) await alerts.answer();
  };
  const opened = () => router.open.mock.calls.map(([scene]) => scene);

  beforeEach(async () => {
    // Has to be set before the render, since the calls of the start are the ones to fail. '/role'
    // doesn't match the 'rolls' calls, so the days still load.
    dropped = ['/tutorial', '/role'];
    await renderScene(overview(true), { worker: runScheduleWorkers });
    while (alerts.open()) await alerts.answer();
  });

  test('a press on the editor asks whether the tutorial is due, and leads nowhere before that is known', async () => {
    await press(strings.editScheduleForScheduler);
    expect(opened()).toEqual([]);
    dropped = [];
    await press(strings.editScheduleForScheduler);
    expect(opened()).toEqual(['scheduleEdit']);
  });

  test('a press on the export asks for the role, and denies nobody whose role is unknown', async () => {
    // The failed start may have told something already, so only what is added after this count is
    // checked.
    const told = alerts.told().length;
    await press('엑셀 내보내기');
    expect(alerts.told().slice(told)).toEqual([strings.checkYourNetwork]);
    dropped = [];
    await press('엑셀 내보내기');
    // Still a single alert more than at the beginning: the second press learned the role and
    // exported without a word.
    expect(alerts.told()).toHaveLength(told + 1);
    expect(handOff).toHaveBeenCalledTimes(1);
  });
});
