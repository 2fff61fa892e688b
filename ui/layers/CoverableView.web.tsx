import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/** While covered the browser lets nothing in it be focused; then the focus goes back to where it was. */
export function CoverableView({ isCovered, ...others }: ViewProps & { isCovered: boolean }) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isCovered || !element) return;
    const focused = document.activeElement;
    element.inert = true;
    return () => {
      element.inert = false;
      if (focused instanceof HTMLElement && element.contains(focused)) focused.focus({ preventScroll: true });
    };
  }, [isCovered]);
  return <View {...others} ref={view} />;
}
