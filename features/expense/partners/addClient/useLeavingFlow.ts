import { useBackKey, useOwnScene } from '#/core/ownScene';
import type { SceneKey } from '#/core/scenes';

/**
 * For the steps after the client has been created: there is no going back to the first, which would create another. It
 * closes with them, and the list then hears of the client.
 */
export function useLeavingFlow(route: SceneKey): () => boolean {
  const scene = useOwnScene();
  const leave = () => {
    scene.closeDownTo(route);
    return true;
  };
  useBackKey(leave);
  return leave;
}
