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
import type { AnyProperties, RefreshProperties, SceneKey, SceneRouter } from '#/core/scenes';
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
  refresh(properties: RefreshProperties): void;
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
  const scene: OpenScene = {
    key,
    content,
    number: ++scenesMade,
    isOpen: () => openScenes.get().includes(scene),
    isOnTop: () => topScene() === scene,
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

function change(type: 'push' | 'back' | 'popTo' | 'replace' | 'reset', scenes: readonly OpenScene[]): void {
  // The keyboard and the wheel picker belong to the scene that has opened them.
  Keyboard.dismiss();
  WheelPicker.hide();
  openScenes.set(scenes);
  trackScene(type === 'reset' ? '' : currentKey());
  EventTracker.track('onStateChange', { type, sceneName: currentKey() });
}

export const sceneRouter: SceneRouter = {
  open(key, properties) {
    const scene = createScene(key, properties);
    if (key === firstScene) change('reset', [scene]);
    else change('push', [...openScenes.get(), scene]);
  },
  pop() {
    if (openScenes.get().length > 1) change('back', openScenes.get().slice(0, -1));
  },
  popTo(...keys) {
    const scenes = openScenes.get();
    const isWanted = (scene: OpenScene) => keys.some((key) => scene.key === key || scene.content.get().tab === key);
    const index = scenes.map(isWanted).lastIndexOf(true);
    if (index >= 0 && index < scenes.length - 1) change('popTo', scenes.slice(0, index + 1));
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
