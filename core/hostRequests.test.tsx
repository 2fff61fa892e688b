/*
 * Plays the host: it writes a request into the shared store, lets the app come back to the front
 * and records which mounted reader acts. `openScenes` mounts the readers, `returnWith` makes one
 * return and gives the names of those that acted.
 */
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { OwnSceneContext, sceneOnTop } from './ownScene';
import { AuthService } from './storage/AuthService';

/**
 * The module subscribes to app states while it loads, so the spy has to be in place first. That is
 * why it is fetched with `require`: an import would be run before this line.
 */
const listen = jest.spyOn(AppState, 'addEventListener');
const { useHostRequests } = require('./hostRequests') as typeof import('./hostRequests');
const changeState = listen.mock.calls[0]![1] as (state: string) => void;

const storage = AuthService.getInstance();
const acts: string[] = [];

function Reader({ name, wanted }: { name: string; wanted: string }) {
  useHostRequests([
    {
      scene: wanted,
      isSet: storage.getNativeBottomNavigationBarClick,
      consume: storage.setNativeBottomNavigationBarClick,
      act: () => void acts.push(name),
    },
  ]);
  return null;
}

/** Readers as they are mounted; the number says how high their scene lies. */
function openScenes(...readers: [number, string][]) {
  render(
    <>
      {readers.map(([number, wanted]) => (
        <OwnSceneContext key={number} value={{ ...sceneOnTop, number }}>
          <Reader name={`${wanted} ${number}`} wanted={wanted} />
        </OwnSceneContext>
      ))}
    </>,
  );
}

async function returnWith(scene: string, isSet = true): Promise<string[]> {
  acts.length = 0;
  await storage.setHostUpdateSceneInfo(scene);
  await storage.setNativeBottomNavigationBarClick(String(isSet));
  await act(async () => {
    for (const state of ['inactive', 'background', 'active']) changeState(state);
    // The handler does not hand out its promise, so the test waits a moment for the store to be
    // read and the request to be acted on.
    await new Promise((resolve) => setTimeout(resolve, 10));
  });
  return acts;
}

test('each return is answered once, by the highest scene that wants it', async () => {
  // The screen of the top scene was here first: the code of the others had still to be fetched.
  openScenes([3, 'DashboardTab'], [1, 'DashboardTab'], [2, 'ScheduleTab']);
  // Mounted in the order 3, 1, 2 but asked by falling number: 3 takes the request, and 1, which
  // wants the same scene, does nothing.
  expect(await returnWith('DashboardTab')).toEqual(['DashboardTab 3']);
  expect(await storage.getHostUpdateSceneInfo()).toBe('');
  expect(await storage.getNativeBottomNavigationBarClick()).toBe(false);
  expect(await returnWith('ScheduleTab')).toEqual(['ScheduleTab 2']);
  expect(await returnWith('')).toEqual([]);
});

test('a request that nobody wants, or whose flag is not set, stays for later', async () => {
  openScenes([1, 'DashboardTab']);
  expect(await returnWith('StorePayPolicy')).toEqual([]);
  expect(await storage.getHostUpdateSceneInfo()).toBe('StorePayPolicy');
  // The name matches but the flag reads false, so the stored name is left and the request can be
  // taken at a later return.
  expect(await returnWith('DashboardTab', false)).toEqual([]);
  expect(await storage.getHostUpdateSceneInfo()).toBe('DashboardTab');
});
