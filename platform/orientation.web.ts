import { playedPhone } from './browserHost';
import type { Orientation } from './orientation';

declare module './browserHost' {
  interface PlayedPhone {
    /** Writing it turns the phone. */
    orientation: Orientation;
    isStatusBarHidden: boolean;
  }
}

/** A page cannot turn a real device. */
export function lockOrientation(orientation: Orientation): void {
  const phone = playedPhone();
  if (phone) phone.orientation = orientation;
}

export function setStatusBarHidden(isHidden: boolean): void {
  const phone = playedPhone();
  if (phone) phone.isStatusBarHidden = isHidden;
}
