import { useContext } from 'react';
import { OwnSceneContext } from '#/core/ownScene';

/** For what closes the scene: it can still be pressed while it slides out, and must not close the one below too. */
export function useWhileOnTop(action: () => void): () => void {
  const scene = useContext(OwnSceneContext);
  return () => {
    if (scene.isOnTop()) action();
  };
}
