import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { wantsLessMotion } from '#/platform/motion';
import type { TurningProps } from './Turning';

/** The browser runs the animation itself: `Animated` would draw it anew for each frame. */
export function Turning({ duration, style, children }: TurningProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (wantsLessMotion()) return;
    const element = view.current as unknown as HTMLElement;
    const turning = element.animate({ transform: ['rotate(0)', 'rotate(1turn)'] }, { duration, iterations: Infinity });
    return () => turning.cancel();
  }, [duration]);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
