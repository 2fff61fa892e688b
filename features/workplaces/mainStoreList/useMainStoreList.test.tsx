/*
 * Runs the hook with the real root worker over mocked API clients, so that a press or a reload
 * passes through the app's state code and ends at a stubbed reply. Timers are faked, and the tests
 * move time on through `wait`. They also decide when the app comes back to the foreground and,
 * with `hold`, when a reply arrives. The number of calls to `newStoreList` tells how often the
 * list was loaded.
 */
import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { newStoreList, type StoreModule } from '#/api/clients/store';
import { makeStore } from '#/api/clients/workplaceCreation';
import { AuthService } from '#/core/storage/AuthService';
import { rootWorker } from '#/state/workers';
import { hold } from '#/testing/heldCall';
import { renderSceneHook, returnToScene, router } from '#/testing/scene';
import { useMainStoreList } from './useMainStoreList';

jest.mock('#/api/clients/store');
jest.mock('#/api/clients/user');
jest.mock('#/api/clients/workplaceCreation');

const storage = AuthService.getInstance();
const { open } = router;
const list = jest.mocked(newStoreList);

/**
 * Without an id the row is a module that has no workplace yet, which a press has to create.
 */
const row = (module_type: string, store_name = '', store_id?: number) =>
  ({ module_type, store_name, store_id, role_id: 4, store_reg_num: '' }) as StoreModule['store_list'][number];
/**
 * Called with no rows, it replies with no company at all, not with a company that has no
 * workplaces.
 */
const serverHas = (...store_list: StoreModule['store_list']) =>
  list.mockResolvedValue({ store_module_list: store_list.length ? [{ store_group_id: 7, store_list }] : [] });
/**
 * Even a wait of 0 lets settled promises run on and the hook render again before the next
 * expectation.
 */
const wait = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));

async function openList() {
  const result = await renderSceneHook(useMainStoreList, { worker: rootWorker });
  await wait();
  // Reads the groups at the moment of the press, and from the first company only; it throws when
  // the list is empty.
  const press = (position: number) => {
    const [group] = result.current.groups;
    result.current.chooseWorkplace(group!.storeList[position]!, group!.storeGroupId);
  };
  return { result, press };
}

/**
 * Holds the listener registered last with `AppState`, so it can be called only once the hook has
 * been rendered.
 */
let changeAppState: (state: 'active' | 'background') => void;

beforeEach(() => {
  jest.useFakeTimers();
  list.mockReset();
  jest.mocked(makeStore).mockReset();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    changeAppState = listener;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
});
afterEach(() => jest.useRealTimers());

test('of quick presses the last one counts, and none while a workplace is being made', async () => {
  serverHas(row('HR', '한빛', 1), row('EXPENSE', '한빛 재무', 2), row('SALES'));
  // The promise's executor runs at once, so `finish` is the real resolver as soon as the mock has
  // been set up.
  let finish = (_reply: { data: number }) => {};
  jest.mocked(makeStore).mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const { press } = await openList();
  press(0);
  await wait(200);
  // Comes 200 ms after the first press, which has opened nothing by then. Only this one takes
  // effect: 'costHome' belongs to the EXPENSE row, and the HR row's 'dashboard' never opens.
  press(1);
  await wait(300);
  expect(open.mock.calls).toEqual([['costHome', undefined]]);

  await returnToScene();
  // This row has no id, so `makeStore` is called, and its promise stays open until `finish`. The
  // two presses in between must bring neither a second creation nor another scene.
  press(2);
  await wait(300);
  press(2);
  press(0);
  await wait(1000);
  finish({ data: 9 });
  await wait(1000);
  expect(makeStore).toHaveBeenCalledTimes(1);
  expect(open.mock.calls.slice(1)).toEqual([['salesHome', undefined]]);
});

test.each([
  ['made', () => jest.mocked(makeStore).mockResolvedValue({ data: 9 })],
  ['sent without an answer', () => jest.mocked(makeStore).mockRejectedValue('connection lost')],
])('no old row can be pressed once a module was %s, whatever becomes of the list', async (_case, answer) => {
  serverHas(row('SALES'));
  const { result, press } = await openList();
  // Holds the reload that the changed e-mail address sets off. Its reply comes after the creation
  // but still has the row without an id, and pressing that would ask for the module again. The
  // list must therefore stay empty until the newer load ends.
  const answerOlder = hold(list);
  await storage.setEmailChange('true');
  changeAppState('background');
  changeAppState('active');
  await wait();
  const failNew = hold(list);
  answer();
  // The old row is still on the screen here, because a plain reload does not empty the list.
  press(0);
  await wait(300);
  await returnToScene();
  expect(result.current).toMatchObject({ groups: [], isSpinnerShow: true });
  await answerOlder({ store_module_list: [{ store_group_id: 7, store_list: [row('SALES')] }] });
  expect(result.current).toMatchObject({ groups: [], isSpinnerShow: true });
  // A reply without `store_module_list` counts as a failed load.
  await failNew({});
  expect(result.current).toMatchObject({ groups: [], hasFailed: true });
});

test('a search stays in force when the list is loaded again, and finds what has changed', async () => {
  serverHas(row('HR', '한빛', 1), row('EXPENSE', '다온'));
  const { result } = await openList();
  act(() => result.current.search('다온'));
  // The id tells old data from new: undefined now and 2 after the reload, so a result kept from
  // the first search would fail below.
  expect(result.current.groups[0]?.storeList).toMatchObject([{ store_id: undefined }]);
  serverHas(row('HR', '한빛', 1), row('EXPENSE', '다온', 2));
  act(() => result.current.refresh());
  await wait();
  expect(result.current.groups[0]?.storeList).toMatchObject([{ store_id: 2 }]);
});

test('an account without workplaces is led to the form once, not after each reload', async () => {
  serverHas();
  const { result } = await openList();
  act(() => result.current.refresh());
  await wait();
  expect(open.mock.calls).toEqual([['addMainStore', undefined]]);
  // An empty reply is a success; only the rejected load below sets `hasFailed`.
  expect(result.current.hasFailed).toBe(false);
  list.mockRejectedValue('connection lost');
  act(() => result.current.refresh());
  await wait();
  expect(result.current.hasFailed).toBe(true);
});

test('a load that fails is told apart from an empty list', async () => {
  list.mockRejectedValue('refused');
  const { result } = await openList();
  expect(result.current).toMatchObject({ hasFailed: true, isSpinnerShow: false });
  // A failure does not show that the account has no workplaces, so the form must stay closed.
  expect(open).not.toHaveBeenCalled();
});

test('back from the host the list loads again only when the e-mail address has changed, and once', async () => {
  serverHas(row('HR', '한빛', 1));
  const { result } = await openList();
  const comeBack = async () => {
    changeAppState('background');
    changeAppState('active');
    await wait();
  };
  await comeBack();
  expect(list).toHaveBeenCalledTimes(1);
  // The mark is set once but two returns follow. A total of two loads, the opening one included,
  // shows that the first return used it up.
  await storage.setEmailChange('true');
  await comeBack();
  await comeBack();
  expect(list).toHaveBeenCalledTimes(2);
  expect(result.current.groups).toHaveLength(1);
});
