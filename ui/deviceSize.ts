/** The device's size, taken once: the same however the phone is held, and whatever covers a part of it later. */
import { Dimensions, Platform } from 'react-native';

function bothWays({ width, height }: { width: number; height: number }) {
  const [short, long] = width < height ? [width, height] : [height, width];
  return { PORTRAIT: { width: short, height: long }, LANDSCAPE: { width: long, height: short } };
}

export const DEVICE_WINDOW = bothWays(Dimensions.get('window'));
/** In a browser the page is the phone: the monitor's size would only mislead. */
export const DEVICE_SCREEN = Platform.OS === 'web' ? DEVICE_WINDOW : bothWays(Dimensions.get('screen'));
