/*
 * Makes assigning `orientation` on the played phone turn what the app is seen in. `makeTurnable`
 * swaps the plain member for an accessor, whose setter calls `turn`.
 */
import type { PlayedPhone } from '../../../platform/browserHost';
import type { Orientation } from '../../../platform/orientation';

declare global {
  interface Window {
    /** Given by a journey, whose page is the phone. */
    turnWindow?: (isLandscape: boolean) => Promise<void>;
  }
}

export const upright = () => ({ orientation: 'portrait' as const, isStatusBarHidden: false });

function turn(to: Orientation): void {
  // In the host page's frame, width and height change places: 390 by 844 becomes 844 by 390.
  // Without a frame, a journey's `turnWindow` does it, if given.
  const frame = window.frameElement as HTMLElement | null;
  if (frame) [frame.style.width, frame.style.height] = [frame.style.height, frame.style.width];
  else void window.turnWindow?.(to === 'landscape');
}

export function makeTurnable(phone: PlayedPhone): PlayedPhone {
  let orientation: Orientation = 'portrait';
  return Object.defineProperty(phone, 'orientation', {
    get: () => orientation,
    set(wanted: Orientation) {
      // Setting the same orientation twice must do nothing, since a second swap would turn the
      // frame back.
      if (wanted !== orientation) turn(wanted);
      orientation = wanted;
    },
  });
}
