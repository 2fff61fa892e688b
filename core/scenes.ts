/** How screens open, close and update one another: by key, without knowing each other's code. */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { globalSuppix } from './configuration';
import { countryService } from './country';
import type { SceneKey } from './sceneKeys';

export type { SceneKey } from './sceneKeys';

/**
 * The properties each scene takes. A feature adds its own where its screen lives:
 *
 *     declare module '#/core/scenes' {
 *       interface SceneProps { staffInfo: { staff_id: number } }
 *     }
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface SceneProps {}

export type PropertiesOf<Key extends SceneKey> = Key extends keyof SceneProps
  ? SceneProps[Key]
  : Record<string, unknown>;

/** What any scene with a navigation bar understands besides its own properties. */
export interface BarProperties {
  title?: string;
  /** In place of the scene's own button; `null` for none. */
  left?: ReactNode;
  right?: ReactNode;
  navigationBarStyle?: StyleProp<ViewStyle>;
}

/**
 * What a scene can be told while it is open. The scene that answers with something, or the one that listens for it, adds
 * its members in the same way as its properties: `interface SceneRefresh { cityInfo: CityInfo }`.
 */
export interface SceneRefresh {
  /** What the scene shows has changed on the server. */
  needToUpdate: boolean;
  /** The same for a staff member's terms. */
  needToUpdateContract: boolean;
}

export type RefreshProperties = BarProperties & Partial<SceneRefresh>;

/** The properties of any scene, as the router carries them. */
export type AnyProperties = BarProperties & Record<string, unknown>;

/** What a scene that closes has for the one below it: the properties of a refresh, or a function to call. */
export type News = RefreshProperties | (() => unknown);

/** Properties can be left out only where the scene needs none of them. */
export type PropertiesArgument<Key extends SceneKey> =
  Record<never, never> extends PropertiesOf<Key> ? [properties?: PropertiesOf<Key>] : [properties: PropertiesOf<Key>];

export interface SceneRouter {
  open(key: string, properties?: AnyProperties): void;
  pop(): void;
  popTo(...keys: string[]): void;
  refresh(properties: RefreshProperties): void;
  replace(key: string, properties?: AnyProperties): void;
  reset(key: string): void;
  current(): string;
}

let router: SceneRouter | undefined;

/** The app's router takes its place here before the first screen is drawn. */
export function connectRouter(sceneRouter: SceneRouter): void {
  router = sceneRouter;
}

function activeRouter(): SceneRouter {
  if (!router) throw new Error('No router is mounted');
  return router;
}

/** Pushes a new instance of the scene. Throws at once when there is no such scene. */
export function openScene<Key extends SceneKey>(key: Key, ...[properties]: PropertiesArgument<Key>): void {
  activeRouter().open(key, properties as AnyProperties | undefined);
}

/**
 * Closes the top scene; the one below it then receives `refresh`. This is for presses. What comes after a wait closes its
 * own scene with `useOwnScene().close()`, or whatever the host has opened over it meanwhile would disappear instead.
 */
export function popScene(refresh?: RefreshProperties): void {
  activeRouter().pop();
  if (refresh) activeRouter().refresh(refresh);
}

/** Goes back to the nearest open scene that has one of the keys; without one nothing happens. */
export function popToScene(...keys: [SceneKey, ...SceneKey[]]): void {
  activeRouter().popTo(...keys);
}

/** Gives the top scene new properties, laid over those it has. */
export function refreshScene(properties: RefreshProperties): void {
  activeRouter().refresh(properties);
}

export function replaceScene<Key extends SceneKey>(key: Key, ...[properties]: PropertiesArgument<Key>): void {
  activeRouter().replace(key, properties as AnyProperties | undefined);
}

export function resetToScene(key: SceneKey): void {
  activeRouter().reset(key);
}

export function currentScene(): string {
  return activeRouter().current();
}

/** Closes the top scene and, once that has been worked off, tells the one below what has changed. */
export function popAndRefresh(properties: RefreshProperties): void {
  popScene();
  setTimeout(() => refreshScene(properties), 0);
}

/** Leaves the introduction for the list of workplaces, where the app begins. */
export function goStartScene(): void {
  setTimeout(() => resetToScene('mainStoreList'), 1);
}

/**
 * Gives a function that opens a scene in the variant that fits the account: accounts abroad get the global twin
 * where there is one, all others the domestic scene, which takes `altProps` when they are given.
 */
export function navigateByAccount(sceneKey: SceneKey) {
  return (props?: AnyProperties, altProps?: AnyProperties): void => {
    if (typeof sceneKey !== 'string') throw new TypeError('sceneKey is not a string');
    const openDomestic = () => activeRouter().open(sceneKey, altProps ?? props);
    if (!countryService.isGlobalAccount) return openDomestic();
    try {
      activeRouter().open(sceneKey + globalSuppix, props);
    } catch {
      openDomestic();
    }
  };
}
