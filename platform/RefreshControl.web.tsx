/** Browsers know no pulling of a list. The list puts itself inside this control, which watches finger and mouse. */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type RefreshControlProps } from 'react-native';

const distanceToRefresh = 70;
const restingHeight = 48;

/** How far the spinner has come down: a pull gets heavier the longer it is. */
const heightOf = (pulled: number) => Math.min(pulled / 2, restingHeight);

const verticalPosition = (event: MouseEvent | TouchEvent) =>
  'touches' in event ? (event.touches[0]?.clientY ?? 0) : event.clientY;

export function RefreshControl({ refreshing, onRefresh, tintColor, style, children }: RefreshControlProps) {
  const box = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const refresh = useRef(onRefresh);
  useEffect(() => {
    refresh.current = onRefresh;
  });

  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    let start: number | undefined;
    let distance = 0;
    const begin = (event: MouseEvent | TouchEvent) => {
      const list = element.lastElementChild;
      // A mouse in a field selects text.
      const isSelecting = event instanceof MouseEvent && event.target instanceof HTMLInputElement;
      start = list && list.scrollTop <= 0 && !isSelecting ? verticalPosition(event) : undefined;
      distance = 0;
    };
    const move = (event: MouseEvent | TouchEvent) => {
      if (start === undefined) return;
      distance = Math.max(0, verticalPosition(event) - start);
      setPulled(distance);
    };
    const end = () => {
      if (start !== undefined && distance >= distanceToRefresh) refresh.current?.();
      start = undefined;
      setPulled(0);
    };
    // A mouse that has pulled the list presses nothing where it is let go.
    const click = (event: MouseEvent) => {
      if (distance >= distanceToRefresh) event.stopPropagation();
      distance = 0;
    };
    const keepTexts = (event: Event) => {
      if (start !== undefined) event.preventDefault();
    };
    const passive = { passive: true };
    element.addEventListener('touchstart', begin, passive);
    element.addEventListener('touchmove', move, passive);
    element.addEventListener('touchend', end);
    element.addEventListener('touchcancel', end);
    element.addEventListener('mousedown', begin);
    element.addEventListener('selectstart', keepTexts);
    element.addEventListener('click', click, true);
    window.addEventListener('mousemove', move);
    window.addEventListener('mouseup', end);
    return () => {
      window.removeEventListener('mousemove', move);
      window.removeEventListener('mouseup', end);
    };
  }, []);

  const height = refreshing ? restingHeight : heightOf(pulled);
  return (
    <View ref={box} style={[style, styles.box]}>
      {height > 0 && (
        <View style={[styles.indicator, { height }]}>
          <ActivityIndicator
            animating={refreshing || pulled >= distanceToRefresh}
            hidesWhenStopped={false}
            color={tintColor}
          />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // The browser's own pull would reload the page.
  box: { overscrollBehavior: 'contain' } as object,
  indicator: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
