/** Which way round the screen is held. Screens ask for it through `useOrientation`. */
import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { StatusBar } from 'react-native';
import { postToHost } from './host';

export type Orientation = 'portrait' | 'landscape';

export function lockOrientation(orientation: Orientation): void {
  // On iOS the library turns only a root controller of its own, which an embedded app lacks.
  postToHost({ name: 'orientation', orientation });
  lockAsync(orientation === 'landscape' ? OrientationLock.LANDSCAPE_LEFT : OrientationLock.PORTRAIT_UP).catch(() => {
    // A tablet in split view, or a host that allows no turn: the screen is laid out as it stands.
  });
}

export function setStatusBarHidden(isHidden: boolean): void {
  StatusBar.setHidden(isHidden);
}
