/*
 * Runs the whole root against a server stub that refuses expired tokens, and follows a sign-in
 * from its refusal to the next one. Three counts tell the story: the tokens sent, the alerts shown
 * and the hand-offs to the host. `beforeEach` brings each test to the same point, one refused call
 * with its alert still unanswered, and the tests differ in what the host and the user do next.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { popToNative } from 'expo-brownfield';
import { Alert, AppState } from 'react-native';
import { newStoreList } from '#/api/clients/store';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { hold } from '#/testing/heldCall';
import { AppRoot } from './AppRoot';
import { startAfreshIfDue } from './freshStart';
import { sceneRouter } from './router/openScenes';

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

const storage = AuthService.getInstance();
const dialog = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

/** The token of each call. */
let asked: string[] = [];
// The status hangs on how the token begins: 'expired' and 'expired again' get 403, 'new' and
// 'next' get 200. The body is the same for both.
global.fetch = jest.fn(async (_address: string, { headers }: { headers: Record<string, string> }) => {
  const token = headers['access-token'] ?? '';
  asked.push(token);
  const store_list = [{ store_id: 1, store_name: 'Maple Street', module_type: 'HR' }, { module_type: 'SALES' }];
  const reply = { return_code: 200, store_module_list: [{ store_group_id: 1, store_list }] };
  const status = token.startsWith('expired') ? 403 : 200;
  return { ok: status === 200, status, text: async () => JSON.stringify(reply) };
}) as never;

/** Long enough for a hand-off, which waits for a timer. */
const settle = (action = () => {}) =>
  act(async () => {
    action();
    await new Promise((resolve) => setTimeout(resolve, 20));
  });

const changeState = (state: 'active' | 'inactive') =>
  settle(() => jest.mocked(AppState.addEventListener).mock.calls.forEach(([, hear]) => hear(state)));
const confirmAlert = () => settle(() => dialog.mock.lastCall?.[2]?.[0]?.onPress?.());

/** The tokens of all calls, the alerts and the hand-offs of a test so far. */
const expectSoFar = (...expected: [string[], number, number]) =>
  waitFor(() =>
    expect([asked, dialog.mock.calls.length, jest.mocked(popToNative).mock.calls.length]).toEqual(expected),
  );

async function mountRoot() {
  render(<AppRoot usedLanguage="en" />);
  await settle();
}

beforeEach(async () => {
  for (const mock of [dialog, jest.mocked(popToNative)]) mock.mockClear();
  asked = [];
  await storage.setUserId('1001');
  await storage.setToken('expired');
  await mountRoot();
  await expectSoFar(['expired'], 1, 0);
});

// The awaited sign-in outlives a test in module state. A fresh token lets the fresh start be used
// up here, so the next test does not inherit it.
afterEach(async () => {
  await storage.setToken('next');
  await act(startAfreshIfDue);
});

describe.each<[string, () => Promise<void>]>([
  [
    'keeps the root',
    async () => {
      await changeState('inactive');
      await changeState('active');
    },
  ],
  [
    'takes the root down',
    async () => {
      screen.unmount();
      await mountRoot();
    },
  ],
])('a host that %s', (_kind, comeBack) => {
  beforeEach(async () => {
    // This call is under way when the user is handed off. Its refusal arrives after the return,
    // and must bring neither a second alert nor a second hand-off.
    const answerLate = hold(global.fetch);
    void newStoreList().catch(() => {});
    await confirmAlert();
    await expectSoFar(['expired'], 1, 1);
    await comeBack();
    await answerLate({ ok: false, status: 403, text: async () => '' });
    await comeBack();
    await expectSoFar(['expired'], 1, 1);
  });

  test('signs the user in undisturbed, and the workplaces load once it has', async () => {
    await storage.setToken('new');
    await comeBack();
    await expectSoFar(['expired', 'new'], 1, 1);
    expect(await screen.findAllByText('Maple Street')).toBeTruthy();
  });

  test.each([strings.checkAgain, '+ 사업장 추가하기'])(
    'brings a user back who has not signed in, and presses "%s"',
    async (button) => {
      // A press by the user does ask the server again with the old token, which leads to a second
      // alert and, once confirmed, a second hand-off.
      await act(async () => fireEvent.press(screen.getByText(button)));
      await expectSoFar(['expired', 'expired'], 2, 1);
      await confirmAlert();
      await expectSoFar(['expired', 'expired'], 2, 2);
    },
  );
});

test('a sign-in that the host has stored before the user confirms does not end', async () => {
  await storage.setToken('new');
  // The stored token is no longer the refused one when the alert is confirmed, so there is no
  // hand-off.
  await confirmAlert();
  await expectSoFar(['expired'], 1, 0);
});

test('calls that fail after the sign-in has ended put nothing over the one that the host has opened', async () => {
  await storage.setStoreId(203);
  await act(async () => sceneRouter.open('dashboard'));
  await waitFor(() => expect(asked.length).toBeGreaterThan(1));
  asked = [];
  await confirmAlert();
  await waitFor(() => expect(asked.length).toBeGreaterThan(1));
  await settle();
  // `asked` is compared with itself: how many calls the dashboard makes does not matter, only that
  // there is one alert and one hand-off.
  await expectSoFar(asked, 1, 1);
});

test('a workplace that could not be made because the sign-in had ended leaves the next one undisturbed', async () => {
  await storage.setToken('new');
  await confirmAlert();
  await act(async () => fireEvent.press(screen.getByText(strings.checkAgain)));
  const newModule = await screen.findByText('영업관리');
  await storage.setToken('expired again');
  await act(async () => fireEvent.press(newModule));
  await waitFor(() => expect(dialog).toHaveBeenCalledTimes(2));
  await confirmAlert();
  // The first token is from the mount, 'new' from the button, and the last two follow the press on
  // the module. There are two alerts but one hand-off, as the first alert was confirmed with 'new'
  // already stored.
  await expectSoFar(['expired', 'new', 'expired again', 'expired again'], 2, 1);
});
