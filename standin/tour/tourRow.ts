import type { PropertiesOf, SceneKey } from '#/core/scenes';
import type { PlayedPhone } from '#/platform/browserHost';
import type { World } from '../data/world';
import type { BackEnds } from '../endpoint';
import type { Step, StopName } from './stop';

/** What a row takes a scene's properties from. Rows run beside the back ends: of the app they import types alone. */
export interface Played {
  world: World;
  /** The fields of an endpoint's reply to the row's user, as the screen that opens the scene would have got them. */
  ask<Reply>(method: string, pathWithQuery: string, body?: unknown, backEnd?: keyof BackEnds): Reply;
}

interface Way<Properties> {
  /** Who is signed in, which also settles the account's country: 1001 unless told, 1002 abroad, 1003 a newcomer. */
  user?: '1001' | '1002' | '1003';
  /** Entered from the list first, so that its home lies below: 101 and 201 HR, 102 expense, 203 sales, 401 abroad. */
  workplace?: number;
  /** What the host and earlier runs have left in the shared store. */
  store?: Record<string, string>;
  /** How the browser's played phone differs from the usual one. Under Jest there is none, and `shows` is not asked for. */
  phone?: Partial<PlayedPhone>;
  /** Changes the played data before the app starts. */
  prepare?: (played: Played) => void;
  /** The stop that is reached first. Its user and workplace hold unless this row names its own. */
  from?: StopName;
  /** What is pressed and typed there. Without `properties` these steps are what opens the scene. */
  steps?: Step[];
  /**
   * Plain values, dates and callbacks. A callback is called once, without arguments, and from then on gives that
   * result; what the screen calls it with is found in `window.host.callbacks`.
   */
  properties?: (played: Played) => Properties;
  /** What is pressed and typed in the scene itself, to get to a tab or a popup. Left out when a failure has hidden it. */
  inside?: Step[];
  /** Part of a text, or of a name for screen readers, that stands there once it has loaded: best from the played data. */
  shows: string;
  /** The steps that leave the scene, when it has no "뒤로" or "닫기" button. */
  wayOut?: Step[] | 'backKey' | 'none';
  isSideways?: boolean;
  /** No screen opens it: the played host offers it in its list. */
  isHostOnly?: boolean;
}

interface Row<Properties> extends Way<Properties> {
  /** Further stops at the same scene, named `scene:variant`: what differs from this row. */
  variants?: Record<string, Partial<Way<Properties>>>;
}

/** A scene that needs properties gets them from its row, or from the screen that the steps lead through. */
export type TourRow<Key extends SceneKey> = Row<PropertiesOf<Key>> &
  (Record<never, never> extends PropertiesOf<Key> ? unknown : { properties: unknown } | { steps: unknown });

export type AnyTourRow = Row<object>;

type Built<Scenes> = { [Key in keyof Scenes]: Scenes[Key] extends { screen: unknown } ? Key : never }[keyof Scenes];

/** The rows of a feature's scenes: each scene that has a screen must have one. */
export type TourRows<Scenes> = { [Key in Built<Scenes> & SceneKey]: TourRow<Key> } & {
  [Key in Exclude<keyof Scenes, Built<Scenes>> & SceneKey]?: TourRow<Key>;
};
