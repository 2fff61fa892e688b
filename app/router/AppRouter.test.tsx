/*
 * Drives the router through its calls and the back key under fake timers, and looks at the open
 * scenes, at what is drawn and at what the probe screens write to `log`. The list of scenes
 * changes at once while the cards are still sliding, so keys can be checked before the slide has
 * run out. That list and the scene table live outside the component and carry over between tests,
 * which is why `beforeEach` goes back to the first scene and empties the log last.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { BackHandler, DeviceEventEmitter, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { sceneTable } from '#/app/scenes/sceneTable';
import { appStore } from '#/app/store';
import { countryService } from '#/core/country';
import { useBackKey, useSceneRefresh } from '#/core/ownScene';
import { sceneKeys } from '#/core/sceneKeys';
import * as scenes from '#/core/scenes';
import { AppRouter } from './AppRouter';
import { cards } from './cards';
import { openSceneKeys, openScenes, sceneRouter } from './openScenes';

const { popScene, popToScene, popAndRefresh, refreshScene, resetToScene } = scenes;
// The screens here are probes, which take any properties.
const { open: openScene, replace: replaceScene } = sceneRouter;
const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

// The slides of a test would otherwise end as soon as they begin.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);

/**
 * Nothing measures the screen in a test, and `SafeAreaProvider` draws its children only once it
 * has measurements.
 */
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** What the test screens tell of their lives. */
let log: string[] = [];

/**
 * Shows its state and properties as text, for instance `below 1 {"needToUpdate":true}`: name,
 * number of presses, remaining properties. The number would fall back to 0 if the screen were
 * mounted anew. Functions among the properties do not appear, as `JSON.stringify` leaves them out.
 */
function Probe(props: object) {
  const { name, answersBack, ...given } = props as Record<string, unknown>;
  const [presses, setPresses] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => log.push(`tick ${name}`), 1000);
    return () => {
      clearInterval(timer);
      log.push(`close ${name}`);
    };
  }, [name]);
  // `push` returns the new length, which is above 0, so a probe that answers back reports the key
  // as handled. Otherwise the value is false and the router steps back.
  useBackKey(() => answersBack === true && log.push(`back ${name}`) > 0);
  useSceneRefresh((properties) => log.push(`refresh ${name} ${Object.keys(properties)}`));
  return <Text onPress={() => setPresses(presses + 1)}>{`${name} ${presses} ${JSON.stringify(given)}`}</Text>;
}

const screenSaying = (text: string) => () => <Text>{text}</Text>;

/**
 * Moves the clock past the end of a slide. The async form also lets promises run, such as the
 * loading of a screen.
 */
const slide = () => act(() => jest.advanceTimersByTimeAsync(450));

// The table is changed for the whole file. The loop with the probes comes second, because the
// first one also covers those two keys.
beforeAll(() => {
  for (const key of sceneKeys) sceneTable[key].screen = async () => screenSaying(key);
  for (const key of ['staffInfo', 'payPolicy'] as const) sceneTable[key].screen = async () => Probe;
});

beforeEach(async () => {
  jest.useFakeTimers();
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <AppRouter />
    </SafeAreaProvider>,
  );
  act(() => resetToScene('mainStoreList'));
  await slide();
  log = [];
});

const first = 'mainStoreList';
const tabs = 'commuteStatistics';

// Each row gives a name, the calls, the keys then open and the current key. Popping to the
// nearest, for example: the first scene, web, web and pdf lose only pdf, since the upper web is
// found first. A container brings a tab with it, and a tab its container.
test.each<[string, () => void, string[], string]>([
  ['opens a key again', () => (openScene('web'), openScene('web')), [first, 'web', 'web'], 'web'],
  ['pops', () => (openScene('web'), openScene('pdf'), popScene()), [first, 'web'], 'web'],
  ['keeps the first scene', () => (popScene(), popScene()), [first], first],
  [
    'pops to the nearest of a key',
    () => (openScene('web'), openScene('web'), openScene('pdf'), popToScene('web')),
    [first, 'web', 'web'],
    'web',
  ],
  ['ignores a key that is not open', () => (openScene('web'), popToScene('schedule')), [first, 'web'], 'web'],
  ['replaces the top', () => (openScene('web'), replaceScene('pdf')), [first, 'pdf'], 'pdf'],
  ['clears down to a scene', () => (openScene('web'), openScene('pdf'), resetToScene('web')), ['web'], 'web'],
  ['returns to the first scene by its key', () => (openScene('web'), openScene(first)), [first], first],
  ['opens a container', () => openScene(tabs), [first, tabs, 'commuteAbnormalStatistics'], 'commuteAbnormalStatistics'],
  ['opens a tab', () => openScene('commuteWorkHours'), [first, tabs, 'commuteWorkHours'], 'commuteWorkHours'],
])('%s', async (_name, run, keys, current) => {
  act(run);
  expect(openSceneKeys()).toEqual(keys);
  expect(scenes.currentScene()).toBe(current);
  await slide();
  expect(screen.getByText(current)).toBeVisible();
});

test('opens every scene, and throws at once for a key that no scene has', async () => {
  await act(async () => sceneKeys.forEach((key) => openScene(key)));
  const before = openSceneKeys();
  // Compared as sets, since opening a tab also adds its container, so keys may come twice and in
  // another order.
  expect(new Set(before)).toEqual(new Set(sceneKeys));
  // `toString` is inherited by plain objects, so a bare lookup in a table would find something. A
  // refused key must leave the list as it was.
  for (const key of ['storeList', 'toString']) expect(() => openScene(key as scenes.SceneKey)).toThrow(key);
  expect(openSceneKeys()).toEqual(before);
  act(() => resetToScene(first));
  await slide();
});

test('an account abroad gets the global twin, or the domestic scene where there is none', async () => {
  countryService.setCountryCodeBelongToAccount('us');
  act(() => scenes.navigateByAccount('storeInfoSetting')());
  act(() => scenes.navigateByAccount('staffInfo')({ name: 'Ana' }));
  expect(openSceneKeys()).toEqual([first, 'storeInfoSetting@Global', 'staffInfo']);
  countryService.setCountryCodeBelongToAccount('KR');
  await slide();
});

test('a covered scene lives on undisturbed and hears, during the slide, what changed above it', async () => {
  act(() => openScene('staffInfo', { name: 'below', onDone: () => {} }));
  await slide();
  fireEvent.press(screen.getByText(/^below 0/));
  log = [];

  act(() => openScene('payPolicy', { name: 'above' }));
  await slide();
  await slide();
  await slide();
  // The timer of 'below' starts within the first slide, which ends at 450 ms. Three more slides
  // end at 1800 ms, so with one tick per 1000 ms exactly one falls into this span.
  expect(log.filter((entry) => entry.endsWith('below'))).toEqual(['tick below']);

  act(() => popAndRefresh({ needToUpdate: true }));
  // Just 20 ms into the slide the scene below already has its news, and its press count of 1 shows
  // that it was not mounted anew.
  await act(() => jest.advanceTimersByTimeAsync(20));
  expect(screen.getByText('below 1 {"needToUpdate":true}')).toBeTruthy();
  act(() => refreshScene({ needToUpdate: true }));
  expect(log.filter((entry) => entry.startsWith('refresh'))).toHaveLength(2);

  await slide();
  expect(log).toContain('close above');
  log = [];
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(log).toEqual(['tick below', 'tick below', 'tick below']);
});

const ownScene = () => openScenes.get().at(-1)!;

test('a scene closes itself, wherever it lies, and the one below hears its news however it was left', async () => {
  act(() => openScene('staffInfo', { name: 'below' }));
  act(() => openScene('payPolicy', { name: 'editor' }));
  // Taken before 'web' opens, because `ownScene` gives whatever is on top when it is called.
  const editor = ownScene();
  act(() => openScene('web'));
  await slide();
  act(() => editor.close({ needToUpdate: true }));
  await slide();
  expect(openSceneKeys()).toEqual([first, 'staffInfo', 'web']);
  expect(log.filter((entry) => entry.startsWith('refresh'))).toEqual(['refresh below needToUpdate']);
  // Closing a scene that is gone does nothing; it must not take another one with it.
  act(() => editor.close());
  await slide();
  expect(openSceneKeys()).toEqual([first, 'staffInfo', 'web']);

  act(() => popScene());
  for (const leave of [pressBack, popScene, () => popToScene('staffInfo'), () => ownScene().closeDownTo('staffInfo')]) {
    log = [];
    act(() => openScene('payPolicy', { name: 'editor' }));
    act(() => ownScene().leaveNews({ needToUpdate: true }));
    act(() => openScene('payPolicy', { name: 'popup' }));
    act(() => ownScene().leaveNews({ needToUpdateContract: true }));
    act(() => void leave());
    // Some of these ways close just the popup. This takes the editor away too, and changes nothing
    // where 'staffInfo' is on top already.
    act(() => popToScene('staffInfo'));
    await slide();
    expect(openSceneKeys()).toEqual([first, 'staffInfo']);
    expect(log.join()).toMatch(/refresh below .*needToUpdate/);
  }
});

test('several scenes close as one, and leave what has come over them', async () => {
  const called: string[] = [];
  const renew = () => called.push('renewed');
  act(() => openScene('staffInfo', { name: 'flow' }));
  act(() => ownScene().leaveNews(renew));
  act(() => (openScene('pdf'), openScene('payPolicy', { name: 'last' })));
  const last = ownScene();
  act(() => openScene('web'));
  act(() => last.leaveNews(renew));
  act(() => last.closeWith('staffInfo'));
  await slide();
  // Two scenes left the same function, yet it runs once, as they close together. 'pdf' lay between
  // them and goes too; 'web' lay above and stays.
  expect([openSceneKeys(), called]).toEqual([[first, 'web'], ['renewed']]);
  act(() => resetToScene(first));
  await slide();
});

test('the back key asks the top screen, then steps back, and is swallowed by the schedule tutorial', async () => {
  act(() => openScene('staffInfo', { name: 'below', answersBack: true }));
  act(() => openScene('payPolicy', { name: 'above' }));
  await slide();
  pressBack();
  expect(openSceneKeys()).toEqual([first, 'staffInfo']);
  // 'below' would have answered, but it was covered at the first press, so it was not asked.
  expect(log).not.toContain('back below');
  pressBack();
  expect(log).toContain('back below');
  act(() => replaceScene('scheduleTutorial'));
  pressBack();
  expect(openSceneKeys()).toEqual([first, 'scheduleTutorial']);

  const leaveApp = jest.spyOn(BackHandler, 'exitApp');
  act(() => resetToScene(first));
  pressBack();
  expect(leaveApp).toHaveBeenCalled();
});

test('the store knows the scene arrived at until its slide has ended', async () => {
  const tracked = () => appStore.getState().route.scene;
  act(() => openScene('schedule'));
  expect(tracked()).toBe('schedule');
  await slide();
  expect(tracked()).toBe('');
  act(() => openScene('scheduleEdit'));
  await act(() => jest.advanceTimersByTimeAsync(10));
  act(() => openScene('scheduleTutorial'));
  // The first slide ends here, the second one goes on.
  await act(() => jest.advanceTimersByTimeAsync(10));
  // The end of the earlier slide must not wipe out the scene of the later one.
  expect(tracked()).toBe('scheduleTutorial');
  await slide();
  expect(tracked()).toBe('');
  act(() => popToScene('schedule'));
  expect(tracked()).toBe('schedule');
  await slide();
  expect(tracked()).toBe('');
  act(() => openScene(first));
  expect(tracked()).toBe('');
});

test('a scene that closes before it was drawn does not flash up', async () => {
  act(() => (openScene('web'), popScene()));
  const { scene, distance } = cards.get().at(-1)!;
  // The card is still in the list for the moment, but its distance stands at 1, so it leaves
  // without having slid in.
  expect([scene.key, JSON.stringify(distance)]).toEqual(['web', '1']);
  await slide();
  expect(cards.get()).toHaveLength(1);
});

test('a screen can change its bar, and a failed load can be tried again', async () => {
  let isOnline = false;
  sceneTable.payDayFromStoreInfoSetting.screen = async () => {
    if (!isOnline) throw new Error('Failed to fetch');
    return Probe;
  };
  act(() => openScene('payDayFromStoreInfoSetting', { name: 'policy' }));
  await slide();
  isOnline = true;
  // A failed load must not be remembered: the press calls `screen` again, which now gives the
  // probe.
  fireEvent.press(screen.getByText('Check again'));
  await slide();
  expect(screen.getByText(/^policy/)).toBeVisible();
  expect(screen.getByRole('button', { name: 'Back' })).toBeVisible();
  // `left: null` takes the Back button away, which is not the same as leaving `left` out: the bar
  // had the button before.
  act(() => refreshScene({ title: 'Night shift', left: null, right: <Text>Save</Text> }));
  expect(screen.getByRole('header', { name: 'Night shift' })).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  expect(screen.getByText('Save')).toBeVisible();
});
