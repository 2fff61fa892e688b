import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CoverableViewProps } from './CoverableView';

/** While covered the browser lets nothing in it be focused; then the focus goes back to where it was. */
export function CoverableView({ isCovered, isEntered = false, style, ...others }: CoverableViewProps) {
  const view = useRef<View>(null);
  const lastFocused = useRef<Element>(null);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    if (isCovered) lastFocused.current = document.activeElement;
    element.inert = isCovered;
    if (isCovered || !element.contains(lastFocused.current)) return;
    (lastFocused.current as HTMLElement).focus({ preventScroll: true });
  }, [isCovered]);
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    if (isEntered && !element.contains(document.activeElement)) element.focus({ preventScroll: true });
  }, [isEntered]);
  return <View {...others} ref={view} aria-hidden={isCovered} tabIndex={-1} style={[style, styles.frameless]} />;
}

// It has the focus only so that the next key reaches what is in it.
const styles = StyleSheet.create({ frameless: { outlineStyle: 'none' as 'solid' } });
