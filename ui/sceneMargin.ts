/** Room for the status bar above screens that draw their own header. */
import Constants from 'expo-constants';
import { Dimensions } from 'react-native';
import { isIOS } from '#/platform/device';
import { statusBarHeight } from './theme';

/**
 * Either side may match, so turning the device changes nothing. Sizes must match exactly.
 */
function hasSideOf(...sizes: number[]): boolean {
  const { width, height } = Dimensions.get('window');
  return isIOS && (sizes.includes(width) || sizes.includes(height));
}

export function getSceneMarginHeight(): number {
  if (!isIOS) return statusBarHeight;
  return Constants.statusBarHeight + (hasSideOf(852, 932) ? 30 : 0);
}

/**
 * With a status bar of 44 points, a side of 852 gives 59, one of 812 gives 22, and other sizes
 * give 0.
 */
export function getRouterMarginHeight(): number {
  if (hasSideOf(852, 932)) return Constants.statusBarHeight + 15;
  return hasSideOf(812, 844, 926) ? Constants.statusBarHeight / 2 : 0;
}

export const getIsIphoneX = (): boolean => hasSideOf(812, 844, 852, 896, 926, 932);
