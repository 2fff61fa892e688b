/**
 * The one fixture of tests that draw a screen or run its hook: the state store, the layers and an open scene around it,
 * a router that notes what it is asked, and alerts that can be read and answered. Importing it starts each test afresh.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Alert, type AlertButton, type AlertOptions } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore, type Store } from 'redux';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { OwnSceneContext, type OwnScene } from '#/core/ownScene';
import { announceReturn } from '#/core/returnToApp';
import {
  connectRouter,
  openScene,
  replaceScene,
  type News,
  type RefreshProperties,
  type SceneRouter,
} from '#/core/scenes';
import { rootReducer } from '#/state/rootState';
import { AppLayers } from '#/ui/layers/AppLayers';

interface ShownAlert {
  title: string;
  message?: string;
  buttons?: AlertButton[];
  options?: AlertOptions;
}

let openAlert: ShownAlert | undefined;
let told: string[] = [];
/** How many scenes lie over the one under test; below 0 once it is closed. */
let covers = 0;
const refreshListeners = new Set<(properties: RefreshProperties) => void>();
/** What the scene under test has left for the one below it. */
let news = new Set<News>();

/** Lets promises that are due settle, and the screen follow. */
export const settle = () => act(async () => {});

function press(button: AlertButton | undefined): void {
  openAlert = undefined;
  button?.onPress?.();
}

export const alerts = {
  /** The messages shown so far, oldest first. */
  told: () => told,
  /** The alert on the screen. */
  open: () => openAlert,
  /** Presses the button with this text, or the last one. */
  async answer(text?: string): Promise<void> {
    const buttons = openAlert?.buttons ?? [];
    const button = text === undefined ? buttons.at(-1) : buttons.find((one) => one.text === text);
    if (!button) throw new Error(`No alert with the button "${text ?? ''}" is open`);
    await act(async () => press(button));
  },
};

/** As on Android, where a new dialog dismisses the one before. */
function playAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void {
  const dismissed = openAlert;
  openAlert = { title, message, buttons, options };
  told.push(message ?? title);
  dismissed?.options?.onDismiss?.();
}

export const router = {
  open: jest.fn(),
  pop: jest.fn(),
  popTo: jest.fn(),
  refresh: jest.fn(),
  replace: jest.fn(),
  reset: jest.fn(),
  current: jest.fn(),
} satisfies SceneRouter;

const scene: OwnScene = {
  number: 1,
  isOpen: () => covers >= 0,
  isOnTop: () => covers === 0,
  leaveNews: (more) => void news.add(more),
  close(more) {
    if (more) news.add(more);
    if (covers >= 0) router.pop();
    covers = -1;
    tellNews();
  },
  closeDownTo(...keys) {
    router.popTo(...keys);
    covers = -1;
    tellNews();
  },
  closeWith(key, more) {
    router.popTo(key);
    scene.close(more);
  },
  replaceWith(key, ...properties) {
    if (covers === 0) return replaceScene(key, ...properties);
    if (covers < 0) return;
    openScene(key, ...properties);
    scene.close();
  },
  refresh: (properties) => refreshListeners.forEach((listener) => listener(properties)),
  listenToRefresh(listener) {
    refreshListeners.add(listener);
    return () => void refreshListeners.delete(listener);
  },
};

/** Once the scene is closed, the one below hears what it has left: without a timer, since `settle` waits for none. */
function tellNews(): void {
  if (covers >= 0) return;
  const told = [...news];
  news = new Set();
  void Promise.resolve().then(() => {
    const properties = told.filter((one) => typeof one === 'object');
    if (properties.length > 0) router.refresh(Object.assign({}, ...properties));
    for (const call of told) if (typeof call === 'function') call();
  });
}

/** What was opened over the scene is closed again, and may tell it what has changed. */
export async function returnToScene(properties?: RefreshProperties): Promise<void> {
  covers = 0;
  await act(async () => properties && scene.refresh(properties));
}

/** The app comes back from the host, or from the background. */
export const returnToApp = () => act(async () => announceReturn());

interface Surroundings {
  /** The state store's workers, when the test needs them. */
  worker?: Saga;
  store?: Store;
}

export function createTestStore(worker?: Saga): Store {
  const workers = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(workers));
  if (worker) workers.run(worker);
  return store;
}

const phone = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 47, left: 0, right: 0, bottom: 34 } };

function wrapperOf({ worker, store = createTestStore(worker) }: Surroundings) {
  covers = 0;
  news = new Set();
  Alert.alert = playAlert;
  connectRouter({
    ...router,
    open: (...order) => void (covers++, router.open(...order)),
    pop: () => void (covers--, router.pop(), tellNews()),
    replace: (...order) => void (covers === 0 && covers--, router.replace(...order)),
  });
  const opened = { ...scene };
  return function Surroundings({ children }: { children: ReactNode }) {
    return (
      <SafeAreaProvider initialMetrics={phone}>
        <Provider store={store}>
          <AppLayers>
            <OwnSceneContext value={opened}>{children}</OwnSceneContext>
          </AppLayers>
        </Provider>
      </SafeAreaProvider>
    );
  };
}

/** Draws the screen, and waits for the loads that are answered at once. */
export async function renderScene(screen: ReactElement, surroundings: Surroundings = {}): Promise<void> {
  render(screen, { wrapper: wrapperOf(surroundings) });
  await settle();
}

/** The same for a screen's hook; `current` is what it gave last. */
export async function renderSceneHook<Result>(useHook: () => Result, surroundings: Surroundings = {}) {
  const { result } = renderHook(useHook, { wrapper: wrapperOf(surroundings) });
  await settle();
  return result;
}

beforeEach(() => {
  told = [];
  Object.values(router).forEach((operation) => operation.mockReset());
  wrapperOf({});
});

// Alerts wait their turn, so one left open would hold back those of the next test.
afterEach(async () => {
  for (let left = 20; openAlert && left > 0; left--) await act(async () => press(openAlert?.buttons?.[0]));
});
