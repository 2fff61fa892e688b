import type { ComponentType, ReactNode } from 'react';
import type { TitleRenderer } from '#/app/router/titles';
import type { PropertiesOf, SceneKey } from '#/core/scenes';

export interface SceneBar {
  title?: TitleRenderer;
  /** A back button unless said otherwise; `null` for none. */
  left?: ReactNode;
  /** A help button unless said otherwise; `null` for none. */
  right?: ReactNode;
}

export interface SceneRow<Key extends SceneKey = SceneKey> {
  /** Loads the screen's code when the scene is first opened. */
  screen?: () => Promise<ComponentType<PropertiesOf<Key>>>;
  /** Without one the screen draws its own header. */
  bar?: SceneBar;
  /** Comes up over everything instead of sliding in from the right. */
  isModal?: true;
  /** The container that shows this scene as one of its tabs, under this label. */
  tabOf?: SceneKey;
  label?: () => string;
}

/** These show the screens of their tabs, and have none of their own. */
type Container = 'commuteStatistics' | 'overtimeManagement' | 'scheduleModifyRequest';

/** The rows of some scenes, each checked against its own scene's properties. */
export type SceneRows<Keys extends SceneKey> = {
  [Key in Keys]: SceneRow<Key> & (Key extends Container ? unknown : { screen: unknown });
};
