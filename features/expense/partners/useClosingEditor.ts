import { useRef } from 'react';
import { useBackKey } from '#/core/ownScene';
import { popScene } from '#/core/scenes';

/**
 * For an editor whose save can fail after something has arrived. When the user gives up then, the scene below must still
 * reload: a later edit that began with its old record would undo what was saved.
 */
export function useClosingEditor(refreshBelow: () => unknown) {
  const hasSent = useRef(false);
  const close = () => {
    if (hasSent.current) refreshBelow();
    popScene();
    return true;
  };
  useBackKey(close);
  return {
    close,
    markSent() {
      hasSent.current = true;
    },
  };
}
