/*
 * Plays the ways in which a host can bring the user back and checks that an open scene hears each
 * return once, followed by the request that the host has left. `beforeEach` opens two scenes,
 * mounts the root and then leaves the request; each entry of `returns` replays one order of app
 * states, unmounts and mounts.
 */
import { act, render, screen } from '@testing-library/react-native';
import { addMessageListener, setNativeBackEnabled } from 'expo-brownfield';
import { useEffect } from 'react';
import { AppState, Platform, Text } from 'react-native';
import { handOff } from '#/core/handOff';
import { useHostUpdate } from '#/core/hostRequests';
import { OwnSceneContext } from '#/core/ownScene';
import { listenToReturn } from '#/core/returnToApp';
import { AuthService } from '#/core/storage/AuthService';
import { HostVisit } from './HostVisit';
import { openScenes, sceneRouter } from './router/openScenes';

const storage = AuthService.getInstance();
/**
 * Both lists are taken once, from the listeners that the imports above registered while loading. A
 * listener registered later is not called by these tests.
 */
const stateListeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
const hostListeners = jest.mocked(addMessageListener).mock.calls.map(([listener]) => listener);

const settle = (action = () => {}) => act(async () => action());
const changeState = (state: 'active' | 'background') => settle(() => stateListeners.forEach((hear) => hear(state)));

let log: string[] = [];

function Policy() {
  useHostUpdate('StorePayPolicy', () => void log.push('request'));
  useEffect(() => listenToReturn(() => log.push('return')), []);
  return <Text>Policy</Text>;
}

const visit = () => (
  <HostVisit>
    <OwnSceneContext value={openScenes.get().at(-1)!}>
      <Policy />
    </OwnSceneContext>
  </HostVisit>
);

async function mountRoot() {
  render(visit());
  await settle();
}

async function leaveRequest() {
  log = [];
  await storage.setHostUpdateSceneInfo('StorePayPolicy');
  await storage.setHostUpdateFlag('true');
}

beforeEach(async () => {
  sceneRouter.reset('mainStoreList');
  sceneRouter.open('storePayPolicy');
  await mountRoot();
  // Comes after the mount: left earlier, the request could be taken by that mount, and the log
  // would hold more than the return under test.
  await leaveRequest();
});

const returns: Record<string, () => Promise<void>> = {
  'a kept root on Android': async () => {
    await changeState('background');
    await changeState('active');
  },
  'a kept root on iOS': () => settle(() => hostListeners.forEach((hear) => hear({ event: 'returnToApp' }))),
  'a new root on iOS': async () => {
    screen.unmount();
    await mountRoot();
  },
  'a new root on Android, active first': async () => {
    await changeState('background');
    screen.unmount();
    // No root is drawn at this moment, so `drawings` is 0 and the return has to be announced by
    // the mount that follows.
    await changeState('active');
    await mountRoot();
  },
  'a new root on Android, mounted first': async () => {
    await changeState('background');
    screen.unmount();
    await mountRoot();
    // The mount and this state both tell of the same return, and the log must still hold it once.
    await changeState('active');
  },
  'a new root beside the old one': mountRoot,
};

test.each(Object.keys(returns))('a return with %s is heard once', async (kind) => {
  await returns[kind]!();
  expect(log).toEqual(['return', 'request']);
  expect(screen.getByText('Policy')).toBeTruthy();
});

test("on iOS the host's edge swipe works on the first scene and on the host's own screens only", async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'ios');
  const isAllowed = () => jest.mocked(setNativeBackEnabled).mock.lastCall?.[0];
  sceneRouter.pop();
  expect(isAllowed()).toBe(true);
  sceneRouter.open('storePayPolicy');
  expect(isAllowed()).toBe(false);
  // Two scenes are still open, yet the swipe is allowed, since the host's own screen is now on
  // top. The return counts the scenes again and forbids it.
  await handOff('goNotice', 'Notice');
  expect(isAllowed()).toBe(true);
  await returns['a kept root on iOS']!();
  expect(isAllowed()).toBe(false);
  platform.restore();
});
