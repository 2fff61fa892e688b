import type { ViewStyle } from 'react-native';

/** For a view that is not shown but must stay as it is. With `display: 'none'` iOS destroys it, web pages and all. */
export const outOfSight: ViewStyle = { position: 'absolute', inset: 0, opacity: 0, pointerEvents: 'none' };
