/*
 * Runs the weekly editor's hook against a real store and the schedule workers, with fetch replaced
 * so that each load of a week waits until the test answers it. That lets a test choose the order
 * of answers, fail one, or act while one is outstanding. Time is faked as well, so the pause after
 * a swipe passes only when a test advances it. The saves are driven through the confirmation
 * popup, and judged by whether the scene is popped.
 */
import { act } from '@testing-library/react-native';
import { openScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { getScheduleEditAction, isSaveReset, saveScheduleAction } from '#/state/actions';
import { alerts, createTestStore, renderSceneHook, router, settle } from '#/testing/scene';
import { resetSqlite } from '#/testing/sqlite';
import { showToast } from '#/ui/toast/showToast';
import { runScheduleWorkers } from '../../engine/scheduleWorkers';
import { at, setClock, weekReply } from '../../engine/testRecords';
import { useWeeklyEditor } from './useWeeklyEditor';

jest.mock('#/ui/toast/showToast');

/** The loads of weeks, oldest first; each waits to be answered. */
let loads: { sunday: number; answer: (isOk?: boolean) => Promise<void> }[];

/**
 * The HTTP status is 200 even for a failure: a return_code among the fields overrides the 200 in
 * the body.
 */
const response = (fields: object) => ({
  ok: true,
  status: 200,
  text: async () => JSON.stringify({ return_code: 200, ...fields }),
});

beforeEach(async () => {
  await resetSqlite();
  setClock();
  // Only the timers are to stand still. The three left real let promises and queued callbacks go
  // on without the clock being advanced.
  jest.useFakeTimers({ now: Date.now(), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  jest.mocked(showToast).mockClear();
  await AuthService.getInstance().setUserId('1001');
  await AuthService.getInstance().setStoreId(1);
  loads = [];
  globalThis.fetch = ((address: string) =>
    new Promise((resolve) => {
      const sunday = Number(/start_time=(\d+)/.exec(address)?.[1]);
      // An address without start_time gives NaN, so everything but the load of a week is answered
      // at once.
      if (!sunday) return resolve(response({}));
      const failure = { return_code: 500, return_message: 'down' };
      loads.push({ sunday, answer: (isOk = true) => act(async () => resolve(response(isOk ? weekReply() : failure))) });
    })) as unknown as typeof fetch;
});

async function openOn(day: string) {
  const editor = await renderSceneHook(() => useWeeklyEditor(at(day)), { worker: runScheduleWorkers });
  // Takes the opening week off the list, so that afterwards loads holds just what the swipes have
  // asked for.
  await loads.shift()!.answer();
  // The default wait is the whole pause of 1000 ms, after which the load starts; a shorter one
  // leaves its timer pending.
  async function swipeTo(sunday: string, wait = 1000): Promise<void> {
    await act(async () => editor.current.week.onSwipe(at(sunday)));
    await act(async () => jest.advanceTimersByTime(wait));
    await settle();
  }
  return { editor, swipeTo };
}

test('days before the first of last month cannot be selected', async () => {
  const { editor } = await openOn('01-28');
  // Weekday 3 of this week is 31 January, one day before the limit of 1 February.
  await act(async () => editor.current.cells.onScheduleSelect({ userIndex: 0, weekIndex: 3 }));
  await act(async () => editor.current.cells.onScheduleSwitch({ userIndex: 0, weekIndex: 3 }));
  await act(async () => editor.current.cells.onSelectColumn(0));
  expect([editor.current.selectCell, editor.current.cells.isSwapping]).toEqual([0, false]);
  expect(jest.mocked(showToast).mock.calls).toEqual(Array(3).fill([strings.editPreviousMonth]));

  await act(async () => editor.current.cells.onSelectRow(1));
  // Thursday to Saturday, 1 to 3 February, are selected; the four days before are left out.
  expect(editor.current.selectCell).toBe(3);
  await act(async () => editor.current.cells.onSelectColumn(4));
  // Row 1 already has its Thursday, so the column adds just that of row 0: 3 + 1.
  expect(editor.current.selectCell).toBe(4);
  await act(async () => editor.current.cells.onSelectRow(1));
  // All editable cells of the row were selected, so touching it again clears its three and leaves
  // the Thursday of row 0.
  expect(editor.current.selectCell).toBe(1);
});

test('quick swipes load only the last week, and nothing is selected in the old one meanwhile', async () => {
  const { editor, swipeTo } = await openOn('03-10');
  await swipeTo('03-17', 900);
  await swipeTo('03-24');
  // The first swipe had 900 of its 1000 ms, so the second cleared its timer before it could load.
  expect(loads.map(({ sunday }) => sunday)).toEqual([at('03-24')]);

  await act(async () => editor.current.cells.onSelectColumn(1));
  await loads[0]!.answer(false);
  await alerts.answer();
  // A failed load drops the wanted week, and the strip falls back to the week still in the grid.
  // The column touched meanwhile was ignored.
  expect([editor.current.week.stripDate, editor.current.selectCell]).toEqual([at('03-10'), 0]);
  expect(editor.current.isSpinnerShow).toBe(false);
});

test.each([
  ['in their order', [0, 1]],
  ['the wrong way round', [1, 0]],
])('of two weeks that are answered %s the newer is shown', async (_, order) => {
  const { editor, swipeTo } = await openOn('03-10');
  await swipeTo('03-17');
  await swipeTo('03-24');
  await loads[order[0]!]!.answer();
  // While the newer week is outstanding the spinner stays. Once that one has been answered, the
  // older no longer counts as a change.
  expect(editor.current.isSpinnerShow).toBe(order[0] === 0);
  await loads[order[1]!]!.answer();
  // The opening load has number 1 and the swipes 2 and 3. If 3 is shown first, the late 2 is lower
  // than newestShown and is passed over.
  expect(editor.current.week).toMatchObject({ editorDate: at('03-24'), stripDate: at('03-24'), isChanging: false });
  expect(editor.current.rows[0]!.weekArray[0]!.date).toBe('2024-03-24');
});

describe('a save', () => {
  async function saveIn(store: ReturnType<typeof createTestStore>) {
    const editor = await renderSceneHook(() => useWeeklyEditor(at('03-10')), { store });
    await loads.shift()!.answer();
    // The buttons do nothing without isTempData, so the store is told of staged edits that were
    // never made.
    const staged = { ...editor.current.edit, saveRequestPeriod: '2024.03.11', isTempData: true };
    await act(async () => void store.dispatch({ ...getScheduleEditAction.SUCCESS(staged) }));
    await act(async () => editor.current.onPressButton('save'));
    await act(async () => editor.current.confirmation.popup.onConfirm());
    // Left to the caller, because the confirmed save starts only when the popup has gone; a test
    // can change the scene or the network before that.
    const finish = () => act(async () => editor.current.confirmation.popup.onModalHide());
    return { finish };
  }

  test('closes its own editor, also under a scene of the host, and no other', async () => {
    const store = createTestStore(runScheduleWorkers);
    const { finish } = await saveIn(store);
    await act(async () => void store.dispatch({ ...saveScheduleAction.SUCCESS() }));
    // The store says that a save succeeded, but this editor has not begun one, so it stays.
    expect(router.pop).not.toHaveBeenCalled();
    await act(async () => void store.dispatch({ ...isSaveReset.REQUEST() }));
    openScene('dashboard');
    await finish();
    await settle();
    expect(router.pop).toHaveBeenCalledTimes(1);
  });

  test('whose answer was lost leaves the editor open, and has the overview load again', async () => {
    const store = createTestStore(runScheduleWorkers);
    const { finish } = await saveIn(store);
    globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
    await finish();
    await settle();
    expect(alerts.told()).toEqual([strings.checkYourNetwork]);
    await alerts.answer();
    expect(router.pop).not.toHaveBeenCalled();
    // The server may have stored the edits before the answer was lost, so the overview must not
    // rely on what it holds.
    expect(store.getState().schedule.lookup.isRefresh).toBe(true);
  });
});
