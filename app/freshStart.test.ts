/*
 * Checks when a return must empty the app and when it must leave the open scenes alone. The
 * storage, the state store and the scene list are shared by the tests, which set up another user,
 * an expired sign-in or a forgotten workplace and then call `startAfreshIfDue`. Late answers, old
 * alerts and news left behind must have no effect after a fresh start.
 */
import { waitFor } from '@testing-library/react-native';
import { popToNative } from 'expo-brownfield';
import { Alert } from 'react-native';
import { newStoreList } from '#/api/clients/store';
import { failWithAlert } from '#/api/failure';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { getStoreList } from '#/state/actions';
import { hold } from '#/testing/heldCall';
import { tell } from '#/ui/alerts';
import { startAfreshIfDue } from './freshStart';
import { openSceneKeys, openScenes, sceneRouter } from './router/openScenes';
import { appStore } from './store';

jest.mock('#/api/clients/store');

const storage = AuthService.getInstance();
const workplaces = (store_name: string) => ({
  store_module_list: [{ store_group_id: 1, store_list: [{ store_id: 1, store_name, module_type: 'HR' }] }],
});
const shownWorkplaces = () => appStore.getState().store.dataSource.map(({ entrepreneurName }) => entrepreneurName);

beforeEach(async () => {
  await storage.setUserId('1001');
  // Uses up whatever the test before has left, such as a change from user 1002 to 1001. The result
  // therefore varies and is not checked.
  await startAfreshIfDue();
  sceneRouter.reset('mainStoreList');
});

test("a workplace list that the last user asked for does not replace the next user's", async () => {
  // The first hold takes the first request, the second the next. They are answered in reverse, so
  // the late list of user 1001 would overwrite 'Maple Street' if it were still accepted.
  const [answerLast, answerNext] = [hold(newStoreList), hold(newStoreList)];
  appStore.dispatch(getStoreList.REQUEST({ refreshing: false }));
  await storage.setUserId('1002');
  expect(await startAfreshIfDue()).toBe(true);
  appStore.dispatch(getStoreList.REQUEST({ refreshing: false }));
  await answerNext(workplaces('Maple Street'));
  await answerLast(workplaces('한빛카페'));
  expect(shownWorkplaces()).toEqual(['Maple Street']);
});

test('after an expired sign-in the same user begins afresh, and an alert from before cannot end the new one', async () => {
  await storage.setStoreId(203);
  const dialog = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const press = (call: number) => dialog.mock.calls[call]?.[2]?.[0]?.onPress?.();
  const hostScreens = () => jest.mocked(popToNative).mock.calls.length;
  // `catch(String)` turns the refusals into plain results. One press settles both calls, and the
  // host is opened once.
  const [first, second] = ['first', 'second'].map(() => failWithAlert(strings.invalidToken).catch(String));
  const waiting = tell('저장되었습니다.');
  sceneRouter.open('staffInfo');
  press(0);
  await Promise.all([first, second]);
  await waitFor(() => expect(hostScreens()).toBe(1));

  const late = failWithAlert(strings.invalidToken).catch(String);
  expect(await startAfreshIfDue()).toBe(true);
  expect(openSceneKeys()).toEqual(['mainStoreList']);
  // These two must settle without a press, or the test would hang here.
  await Promise.all([waiting, late]);
  press(1);
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(hostScreens()).toBe(1);
  // The host is still signing the user in.
  expect(await startAfreshIfDue()).toBe(true);
  // A new token brings one last fresh start; the call after it finds nothing due.
  await storage.setToken('new');
  expect(await startAfreshIfDue()).toBe(true);
  expect(await startAfreshIfDue()).toBe(false);
  dialog.mockRestore();
});

test('what an editor has left for the scene below it is not worked off under the next sign-in', async () => {
  sceneRouter.open('clientManagerInfoDirectInput');
  const reload = jest.fn();
  // The news is a function here, which would run for the scene below. The change of user removes
  // the editor without that.
  openScenes.get().at(-1)!.leaveNews(reload);
  await storage.setUserId('1002');
  expect(await startAfreshIfDue()).toBe(true);
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(reload).not.toHaveBeenCalled();
});

test.each([
  ['a workplace that the host still knows', 'salesHome', true, true],
  ['one that it forgot at a sign-out', 'salesHome', false, false],
  ['no workplace yet', 'addMainStore', false, true],
])('the same user comes back to the scenes of %s: %s', async (_case, key, isKnown, isKept) => {
  // Row by row: with id 203 stored, 'salesHome' stays; without an id it is dropped, as it is one
  // of the `homes`; 'addMainStore' is not, so it stays even without one.
  await (isKnown ? storage.setStoreId(203) : storage.deleteItem('store_id'));
  sceneRouter.open(key);
  expect(await startAfreshIfDue()).toBe(!isKept);
  expect(openSceneKeys()).toEqual(isKept ? ['mainStoreList', key] : ['mainStoreList']);
});
