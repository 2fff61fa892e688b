/** Adding a client or a product takes several scenes, and ends where it began. */
import { useBackKey } from '#/core/ownScene';
import { popToScene, type SceneKey } from '#/core/scenes';

/** Each scene of the flow hands these on unchanged. */
export interface AddingFlow {
  /** The scene that began it. */
  route: SceneKey;
  /** Reloads that scene's list. */
  onRefresh?: () => unknown;
}

/** For the steps after the client has been created: there is no going back to the first, which would create another. */
export function useLeavingFlow({ route, onRefresh }: AddingFlow): () => true {
  const leave = () => {
    onRefresh?.();
    popToScene(route);
    return true as const;
  };
  useBackKey(leave);
  return leave;
}
