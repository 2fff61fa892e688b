import { useEffect } from 'react';
import { useIsOnTop } from '#/core/ownScene';
import { lockOrientation, setStatusBarHidden, type Orientation } from '#/platform/orientation';

/** Long enough for the next scene to ask for landscape too, so that the phone does not turn to and fro. */
const turnBackDelay = 150;

let turnBack: ReturnType<typeof setTimeout> | undefined;

/**
 * Holds the phone this way round while the screen's scene is on top. When it is closed or covered the phone is upright
 * again, with its status bar. The turn takes a moment: lay out by `useWindowDimensions` or `onLayout`.
 */
export function useOrientation(orientation: Orientation, { hidesStatusBar = false } = {}): void {
  const isOnTop = useIsOnTop();

  useEffect(() => {
    if (!isOnTop) return;
    clearTimeout(turnBack);
    lockOrientation(orientation);
    if (orientation === 'portrait') return;
    return () => {
      clearTimeout(turnBack);
      turnBack = setTimeout(() => lockOrientation('portrait'), turnBackDelay);
    };
  }, [isOnTop, orientation]);

  useEffect(() => {
    if (!isOnTop || !hidesStatusBar) return;
    setStatusBarHidden(true);
    return () => setStatusBarHidden(false);
  }, [isOnTop, hidesStatusBar]);
}
