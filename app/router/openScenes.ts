/**
 * The open scenes and the operations on them. An operation has taken effect when it returns, whatever is still sliding
 * on the screen, so operations can follow one another at once. Properties live here alone: they may hold callbacks and
 * secrets, and reach neither the address bar nor anything that is logged or stored.
 */
import { Keyboard } from 'react-native';
import { sceneTable, tabsOf } from '#/app/scenes/sceneTable';
import { EventTracker } from '#/core/analytics';
import type { OwnScene } from '#/core/ownScene';
import { sceneKeys } from '#/core/sceneKeys';
import type { AnyProperties, News, RefreshProperties, SceneKey, SceneRouter } from '#/core/scenes';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { observable, type Observable } from './observable';
import { trackScene } from './tracking';

export interface SceneContent {
  properties: AnyProperties;
  /** The chosen tab of a container. */
  tab?: SceneKey;
  /** Grows with each refresh: the bar's title is then made anew. */
  refreshes: number;
}

export interface OpenScene extends OwnScene {
  readonly key: SceneKey;
  readonly content: Observable<SceneContent>;
  /** What the scene below is told once this one has closed. */
  readonly news: Set<News>;
  chooseTab(tab: SceneKey): void;
}

const firstScene = 'mainStoreList';
let scenesMade = 0;

/** Lowest first; never empty. */
export const openScenes = observable<readonly OpenScene[]>([createScene(firstScene)]);

function createScene(wanted: string, properties: AnyProperties = {}): OpenScene {
  const wantedKey = sceneKeys.find((key) => key === wanted);
  if (!wantedKey) throw new Error(`There is no scene "${wanted}"`);
  // The key of a tab stands for its container with that tab chosen.
  const key = sceneTable[wantedKey].tabOf ?? wantedKey;
  const tab = key === wantedKey ? tabsOf(key)[0] : wantedKey;

  const content = observable<SceneContent>({ properties, tab, refreshes: 0 });
  const refreshListeners = new Set<(properties: RefreshProperties) => void>();
  const news = new Set<News>();
  const scene: OpenScene = {
    key,
    content,
    news,
    number: ++scenesMade,
    isOpen: () => openScenes.get().includes(scene),
    isOnTop: () => topScene() === scene,
    leaveNews: (more) => void news.add(more),
    close(more) {
      if (more) news.add(more);
      closeScenes('back', (one) => one === scene);
      tellBelow([scene]);
    },
    closeDownTo(...keys) {
      const end = scenesBelow(scene).filter(hasKey(keys)).at(-1);
      if (end) closeScenes('popTo', ({ number }) => number > end.number && number <= scene.number);
      tellBelow([scene]);
    },
    closeWith(lowest, more) {
      if (more) news.add(more);
      const { number: first } =
        scenesBelow(scene)
          .filter(hasKey([lowest]))
          .at(-1) ?? scene;
      closeScenes('back', ({ number }) => number >= first && number <= scene.number);
      tellBelow([scene]);
    },
    replaceWith(successor, ...[given]) {
      if (scene.isOnTop()) return sceneRouter.replace(successor, given as AnyProperties | undefined);
      if (!scene.isOpen()) return;
      sceneRouter.open(successor, given as AnyProperties | undefined);
      scene.close();
    },
    refresh(changes) {
      const before = content.get();
      content.set({
        ...before,
        properties: { ...before.properties, ...changes },
        refreshes: before.refreshes + 1,
      });
      for (const listener of [...refreshListeners]) listener(changes);
    },
    chooseTab(chosen) {
      content.set({ ...content.get(), tab: chosen });
      EventTracker.track('onStateChange', { type: 'jump', sceneName: chosen });
    },
    listenToRefresh(listener) {
      refreshListeners.add(listener);
      return () => void refreshListeners.delete(listener);
    },
  };
  return scene;
}

const topScene = () => openScenes.get().at(-1)!;
const currentKey = () => topScene().content.get().tab ?? topScene().key;
const hasKey =
  (keys: readonly string[]) =>
  ({ key, content }: OpenScene) =>
    keys.includes(key) || keys.includes(content.get().tab ?? key);
const scenesBelow = ({ number }: OpenScene) => openScenes.get().filter((scene) => scene.number < number);

/**
 * What several closed scenes have left reaches the scene below them as one refresh. After a reset there is none: nobody is
 * left whose function could be called.
 */
function tellBelow(scenes: readonly OpenScene[]): void {
  const closed = scenes.filter((scene) => !scene.isOpen());
  const news = [...new Set(closed.flatMap((scene) => [...scene.news]))];
  for (const scene of closed) scene.news.clear();
  if (news.length === 0) return;
  setTimeout(() => {
    const below = scenesBelow(closed[0]!).at(-1);
    if (!below) return;
    const properties = news.filter((one) => typeof one === 'object');
    if (properties.length > 0) below.refresh(Object.assign({}, ...properties));
    for (const call of news) if (typeof call === 'function') call();
  }, 0);
}

type Step = 'push' | 'back' | 'popTo' | 'replace' | 'reset';

function change(type: Step, scenes: readonly OpenScene[]): void {
  const before = openScenes.get();
  const isSeen = scenes.at(-1) !== before.at(-1);
  // The keyboard and the wheel picker belong to the scene that has opened them.
  if (isSeen) {
    Keyboard.dismiss();
    WheelPicker.hide();
  }
  openScenes.set(scenes);
  if (isSeen) {
    trackScene(type === 'reset' ? '' : currentKey());
    EventTracker.track('onStateChange', { type, sceneName: currentKey() });
  }
  tellBelow(before);
}

/** Closes these scenes, wherever they lie. The lowest of all stays. */
function closeScenes(type: Step, isLeaving: (scene: OpenScene) => boolean): void {
  change(
    type,
    openScenes.get().filter((scene, index) => index === 0 || !isLeaving(scene)),
  );
}

export const sceneRouter: SceneRouter = {
  open(key, properties) {
    const scene = createScene(key, properties);
    if (key === firstScene) change('reset', [scene]);
    else change('push', [...openScenes.get(), scene]);
  },
  pop: () => topScene().close(),
  popTo(...keys) {
    const wanted = openScenes.get().filter(hasKey(keys)).at(-1);
    if (wanted && !wanted.isOnTop()) closeScenes('popTo', ({ number }) => number > wanted.number);
  },
  refresh: (properties) => topScene().refresh(properties),
  replace: (key, properties) => change('replace', [...openScenes.get().slice(0, -1), createScene(key, properties)]),
  reset: (key) => change('reset', [createScene(key)]),
  current: currentKey,
};

/** The keys of the open scenes, lowest first; a container is followed by its chosen tab. */
export function openSceneKeys(): SceneKey[] {
  return openScenes.get().flatMap(({ key, content }) => {
    const { tab } = content.get();
    return tab ? [key, tab] : [key];
  });
}
