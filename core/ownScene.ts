/** What a screen can ask of the scene it stands in. Outside any scene, as in a test, it counts as the one on top. */
import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import * as backKey from '#/platform/backKey';
import {
  popScene,
  popToScene,
  refreshScene,
  replaceScene,
  type News,
  type PropertiesArgument,
  type RefreshProperties,
  type SceneKey,
} from './scenes';

export interface OwnScene {
  /** Of two open scenes the one with the higher number lies on top. */
  readonly number: number;
  /** Not closed yet, whether covered or not. */
  isOpen(): boolean;
  isOnTop(): boolean;
  /** Whichever way this scene closes, the one below it then hears the news, on the next tick. */
  leaveNews(news: News): void;
  /** Closes this scene, wherever it lies. What it has left by then is told, also when it was closed before. */
  close(news?: News): void;
  /** The same with all scenes down to the nearest one below that has one of the keys. Without one nothing happens. */
  closeDownTo(...keys: [SceneKey, ...SceneKey[]]): void;
  /** The same with that scene too; where there is none, this one closes alone. */
  closeWith(key: SceneKey, news?: News): void;
  /** Another scene takes this one's place. */
  replaceWith<Key extends SceneKey>(key: Key, ...[properties]: PropertiesArgument<Key>): void;
  /** Gives this scene new properties, also when another one has come over it. */
  refresh(properties: RefreshProperties): void;
  /** Calls back with the properties of each refresh. Returns the way to stop. */
  listenToRefresh(listener: (properties: RefreshProperties) => void): () => void;
}

export const sceneOnTop: OwnScene = {
  number: 0,
  isOpen: () => true,
  isOnTop: () => true,
  leaveNews: () => {},
  close: () => popScene(),
  closeDownTo: popToScene,
  closeWith(key) {
    popToScene(key);
    popScene();
  },
  replaceWith: replaceScene,
  refresh: refreshScene,
  listenToRefresh: () => () => {},
};

export const OwnSceneContext = createContext(sceneOnTop);

export const useOwnScene = (): OwnScene => useContext(OwnSceneContext);

export const IsOnTopContext = createContext(true);

/** False while another scene lies over this one, and once it slides away. Draws again at each change. */
export const useIsOnTop = (): boolean => useContext(IsOnTopContext);

/**
 * Answers the phone's back key, or the browser's back button, while this screen's scene is on top. With `true` the press
 * is dealt with; otherwise the scene is closed as usual.
 */
export function useBackKey(onPress: () => boolean): void {
  const scene = useContext(OwnSceneContext);
  const answer = useEffectEvent(onPress);
  useEffect(() => backKey.listen(() => scene.isOnTop() && answer()), [scene]);
}

/** Hears each refresh of the scene, also one that brings the same values again. */
export function useSceneRefresh(onRefresh: (properties: RefreshProperties) => void): void {
  const scene = useContext(OwnSceneContext);
  const hear = useEffectEvent(onRefresh);
  useEffect(() => scene.listenToRefresh((properties) => hear(properties)), [scene]);
}
