/*
 * Scales the content from its left or lower edge through the Web Animations API, once the view is
 * in the document and before it is painted.
 */
import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { wantsLessMotion } from '#/platform/motion';
import type { GrowingProps } from './Growing';

const quadraticInOut = 'cubic-bezier(0.45, 0, 0.55, 1)';

/** The browser runs the animation itself: `Animated` would draw every bar of a list anew for each frame. */
export function Growing({ direction, duration, delay = 0, style, children }: GrowingProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    if (wantsLessMotion()) return;
    const transform = [direction === 'right' ? 'scaleX(0)' : 'scaleY(0)', 'none'];
    const element = view.current as unknown as HTMLElement;
    // "backwards" holds the zero scale through the delay; without it the content would show at
    // full size, vanish and then grow.
    const growth = element.animate({ transform }, { delay, duration, easing: quadraticInOut, fill: 'backwards' });
    return () => growth.cancel();
  }, [direction, duration, delay]);
  return (
    <View ref={view} style={[style, { transformOrigin: direction === 'right' ? 'left' : 'bottom' }]}>
      {children}
    </View>
  );
}
