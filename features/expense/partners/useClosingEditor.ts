import { useRef } from 'react';
import { useBackKey } from '#/core/ownScene';
import { popScene } from '#/core/scenes';

/**
 * For an editor whose save takes several calls. When the user gives up after the first has gone through, the scene below
 * must still reload: a later edit that began with its old record would undo what was saved.
 */
export function useClosingEditor(refreshBelow: () => unknown) {
  const isPartlySaved = useRef(false);
  const close = () => {
    if (isPartlySaved.current) refreshBelow();
    popScene();
    return true;
  };
  useBackKey(close);
  return {
    close,
    markPartlySaved() {
      isPartlySaved.current = true;
    },
  };
}
