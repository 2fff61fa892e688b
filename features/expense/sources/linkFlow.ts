import type { SceneKey } from '#/core/scenes';

/** Where a change of the workplace's set-up ends. Each screen on the way passes both on as they are. */
export interface WayBack {
  /** The scene to go back to. */
  route: SceneKey;
  /** Lets the scene that began it load again. */
  onRefresh?: () => unknown;
}
