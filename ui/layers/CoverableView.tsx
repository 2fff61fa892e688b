import { useEffect, useRef } from 'react';
import { AccessibilityInfo, View, type ViewProps } from 'react-native';

export interface CoverableViewProps extends ViewProps {
  /** Something lies over it: screen readers and the keyboard must not reach it. */
  isCovered: boolean;
  /** The user has just come to it, and screen readers and the keyboard are to go on from here. */
  isEntered?: boolean;
}

export function CoverableView({ isCovered, isEntered = false, ...others }: CoverableViewProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (isEntered && view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, [isEntered]);
  return <View {...others} ref={view} collapsable={false} aria-hidden={isCovered} />;
}
