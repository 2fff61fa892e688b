/** The whole app, loaded anew and started as its host would, on a clock that the test moves. */
import { accounts } from '#/standin/accounts';
import { signInOf } from '#/standin/host/signIn';
import type { Plan, Step } from '#/standin/tour/stop';
import { hostElements, textsOf, uncoveredElements, type Element } from './hostElements';
import { outside } from './outside';

const load = <Module extends object>(name: string) => jest.requireActual<Module>(name);

/** React keeps nothing of an app that is unmounted, and draws more quickly once it has warmed up. */
for (const name of ['react', 'react/jsx-runtime', 'react-test-renderer']) {
  const library = load(name);
  jest.doMock(name, () => library);
}

/** Gives the calls that are under way. A reply is handed over whole, so that reading it waits for nothing. */
function connectNetwork(): Set<Promise<unknown>> {
  const calls = new Set<Promise<unknown>>();
  const send: typeof fetch = (address, options) => {
    const call = outside
      .fetch(String(address).replace('http://localhost:8081', outside.address), options)
      .then(async (response) => (await response.clone().arrayBuffer(), response))
      .finally(() => calls.delete(call));
    calls.add(call);
    return call;
  };
  // The toolkit puts its own in place when it is loaded.
  load('expo');
  Object.defineProperty(globalThis, 'fetch', { value: send, configurable: true, writable: true });
  jest.doMock('expo/fetch', () => ({ fetch: send }));
  return calls;
}

function playPhone({ isSideways }: Plan<string>) {
  jest.doMock('expo-sqlite', () => load('./sqliteInMemory'));
  jest.doMock(
    'react-native-safe-area-context',
    () => load<{ default: object }>('react-native-safe-area-context/jest/mock').default,
  );
  load('../../jest.setup.js');
  const { Alert, Dimensions } = load<typeof import('react-native')>('react-native');
  const size = isSideways ? { width: 844, height: 390 } : { width: 390, height: 844 };
  const display = { ...size, scale: 3, fontScale: 1 };
  Dimensions.set({ window: display, screen: display });
  const alerts: Parameters<typeof Alert.alert>[] = [];
  Alert.alert = (...alert) => void alerts.push(alert);
  return { size, alerts };
}

export async function startApp(plan: Plan<string>) {
  jest.resetModules();
  const { size, alerts } = playPhone(plan);
  const calls = connectNetwork();
  const { act, fireEvent, render } = load<typeof import('@testing-library/react-native')>(
    '@testing-library/react-native/pure',
  );
  const { AppRegistry, DeviceEventEmitter } = load<typeof import('react-native')>('react-native');
  const { createElement } = load<typeof import('react')>('react');
  const { writeSecure } = load<typeof import('#/platform/secureStore')>('#/platform/secureStore');

  const signIn = signInOf(accounts.find(({ userId }) => userId === plan.user)!);
  for (const [key, value] of Object.entries({ ...signIn, ...plan.store })) await writeSecure(key, value);
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  load('#/index');
  const Root = register.mock.calls.find(([name]) => name === 'KelvoOwner')![1]();
  const screen = render(createElement(Root, { usedLanguage: 'ko', countryCodeOfAccount: plan.country }));

  const { openSceneKeys, sceneRouter } = load<typeof import('#/app/router/openScenes')>('#/app/router/openScenes');
  const { sceneTable } = load<typeof import('#/app/scenes/sceneTable')>('#/app/scenes/sceneTable');
  const elements = () => uncoveredElements(screen.UNSAFE_root);
  const texts = () => [...new Set(elements().flatMap(textsOf))];
  const told: string[] = [];
  const laidOut = new WeakSet<Element>();

  /** Nothing is laid out here: each view that asks is told once that it has the screen's width. */
  function layOut(): boolean {
    const asking = hostElements(screen.UNSAFE_root).filter((one) => one.props.onLayout && !laidOut.has(one));
    const layout = { x: 0, y: 0, width: size.width, height: size.height / 2 };
    const answers = asking.map((one) => (laidOut.add(one), one.props.onLayout as (event: object) => void));
    act(() => answers.forEach((answer) => answer({ nativeEvent: { layout }, persist() {} })));
    return asking.length > 0;
  }

  /** Goes on until the app has asked for nothing in more than half a second. Alerts get their first button pressed. */
  async function settle(): Promise<void> {
    for (let calm = 0, round = 0; calm < 3; round++) {
      if (round === 100) throw new Error('The app does not come to rest');
      await act(() => jest.advanceTimersByTimeAsync(200));
      const isBusy = [calls.size > 0, alerts.length > 0, layOut()].includes(true);
      await act(async () => {
        await Promise.allSettled([...calls]);
        const [, message, buttons] = alerts.shift() ?? [];
        if (message) told.push(message);
        buttons?.[0]?.onPress?.();
      });
      calm = isBusy ? 0 : calm + 1;
    }
  }

  /** A list draws only its first rows until it is told how long it is. */
  async function drawMoreUnless(isFound: () => boolean): Promise<void> {
    if (isFound()) return;
    const lists = elements().filter(({ props }) => props.onContentSizeChange && !props.multiline);
    for (const list of lists) fireEvent(list, 'contentSizeChange', size.width, 10 * size.height);
    for (let round = 0; round < 10 && !isFound(); round++) {
      await act(() => jest.advanceTimersByTimeAsync(200));
      layOut();
    }
  }

  /** Of several with the same words the last one is taken, unless told otherwise. */
  async function take(step: Step, position = -1): Promise<void> {
    const name = typeof step === 'string' ? step : step.into;
    const find = () =>
      elements()
        .filter((one) => typeof step === 'string' || String(one.type) === 'TextInput')
        .filter((one) => textsOf(one).some((text) => text.replace(/\s+/g, ' ').trim() === name))
        .at(position);
    await drawMoreUnless(() => find() !== undefined);
    const target = find();
    if (!target)
      throw new Error(`The step ${JSON.stringify(step)} finds nothing in: ${[...told, ...texts()].join(' | ')}`);
    if (typeof step === 'string') fireEvent.press(target, { nativeEvent: {}, persist() {}, stopPropagation() {} });
    else fireEvent.changeText(target, step.type);
    await settle();
  }

  async function closePopups(): Promise<void> {
    for (let count = 0; count < 4 && elements().some(({ props }) => props.accessibilityViewIsModal); count++) {
      act(() => DeviceEventEmitter.emit('hardwareBackPress'));
      await settle();
    }
  }

  await settle();
  return {
    root: () => screen.UNSAFE_root,
    /** With those of the alerts so far. */
    texts: () => [...told, ...texts()],
    scenes: openSceneKeys,
    /** The router only says that a scene's code could not be loaded; this rejects with the reason. */
    loadScreen: () => sceneTable[plan.key].screen?.(),
    async open(key: string, properties: Record<string, unknown>) {
      act(() => sceneRouter.open(key, properties));
      await settle();
    },
    async close() {
      act(() => sceneRouter.pop());
      await settle();
    },
    take,
    drawMoreUnless,
    closePopups,
    stop: () => screen.unmount(),
  };
}

export type RunningApp = Awaited<ReturnType<typeof startApp>>;
