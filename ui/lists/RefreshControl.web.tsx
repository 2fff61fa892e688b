/*
 * Wraps a scroll view in a frame that adds pull-to-refresh in browsers. `followPull` listens to
 * touch and mouse outside React and reports the distance into state, which sets the height of the
 * spinner above the list. A long enough pull and the button both end in `onRefresh`, and neither
 * calls it while `refreshing` is true.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  Text,
  View,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { loseNextClick } from '#/platform/loseNextClick';
import { spokenName } from '#/ui/spokenNames';
import { fontFamily, Palette } from '#/ui/theme';

const farEnough = 60;
const spinnerHeight = 50;

interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  enabled?: boolean;
  tintColor?: ColorValue;
  /** The scroll view hands these in. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Pulls down with a finger or the mouse; with the keyboard a button comes into view before the list. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor = Palette.greyGrey4,
  style,
  children,
}: RefreshControlProps) {
  const frame = useRef<View>(null);
  const [distance, setDistance] = useState(0);
  const [isFocused, setIsFocused] = useState(false);
  // Reads the latest `refreshing` and `onRefresh` when called, so the listeners need not be
  // attached anew when these change.
  const refresh = useEffectEvent(() => {
    if (!refreshing) onRefresh?.();
  });

  useEffect(() => {
    if (!enabled) return;
    const element = frame.current as unknown as HTMLElement;
    // The children are drawn last in the frame, so the last element is the list whose `scrollTop`
    // counts.
    return followPull(element, element.lastElementChild ?? element, setDistance, () => refresh());
  }, [enabled]);

  // While refreshing the height is fixed, whatever the finger does.
  const height = refreshing ? spinnerHeight : distance;
  const { flex, height: ownHeight, maxHeight } = StyleSheet.flatten(style) ?? {};
  return (
    <View ref={frame} style={[styles.frame, { flex, height: ownHeight, maxHeight }]}>
      <View style={[styles.spinner, { height }]}>
        {height > 0 && <ActivityIndicator color={tintColor} animating={refreshing || distance >= farEnough} />}
      </View>
      {enabled && (
        <Pressable
          accessibilityRole="button"
          onPress={() => !refreshing && onRefresh?.()}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={[styles.button, !isFocused && styles.unseen]}
        >
          <Text style={styles.buttonText}>{spokenName('refresh')}</Text>
        </Pressable>
      )}
      {children}
    </View>
  );
}

/** Follows a drag that begins while the list stands at its top, until it is let go. */
function followPull(
  frame: HTMLElement,
  list: Element,
  show: (distance: number) => void,
  refresh: () => void,
): () => void {
  // Undefined means that no pull is under way, and then `move` and `end` do nothing.
  let start: number | undefined;
  let distance = 0;
  const heightOf = (event: MouseEvent | TouchEvent) =>
    'touches' in event ? (event.touches[0]?.clientY ?? 0) : event.clientY;

  function begin(event: MouseEvent | TouchEvent) {
    // In a field the same movement selects text.
    const isInField = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement;
    start = list.scrollTop <= 0 && !isInField ? heightOf(event) : undefined;
  }
  function move(event: MouseEvent | TouchEvent) {
    if (start === undefined) return;
    // The list follows at half the speed, as on a phone.
    distance = list.scrollTop > 0 ? 0 : Math.max(0, (heightOf(event) - start) / 2);
    // Up to 5 the movement may still be a tap. Beyond that the browser must not scroll or select;
    // an event that is not cancelable can no longer be held back.
    if (distance > 5 && event.cancelable) event.preventDefault();
    // Only the height shown stops at 90. A drag of 130 gives 65, enough to refresh; one of 240
    // gives 120 and shows 90.
    show(Math.min(distance, farEnough * 1.5));
  }
  function end() {
    if (start === undefined) return;
    // A mouse let go after a drag can still produce a click, which a row would take for a tap.
    if (distance > 5) loseNextClick(frame);
    if (distance >= farEnough) refresh();
    start = undefined;
    distance = 0;
    show(0);
  }

  // Pulls begin in the frame, but the mouse is followed on the window, so that leaving the frame
  // does not break them off.
  const listeners: [EventTarget, string, (event: never) => void][] = [
    [frame, 'touchstart', begin],
    [frame, 'mousedown', begin],
    [frame, 'touchmove', move],
    [window, 'mousemove', move],
    [window, 'touchend', end],
    [window, 'touchcancel', end],
    [window, 'mouseup', end],
  ];
  const stop = new AbortController();
  for (const [target, name, listener] of listeners) {
    // A passive listener could not call `preventDefault`; the shared signal removes all of them at
    // once.
    target.addEventListener(name, listener as EventListener, { passive: false, signal: stop.signal });
  }
  return () => stop.abort();
}

/**
 * `unseen` hides the button by opacity alone, so the Tab key still reaches it while the mouse
 * passes through.
 */
const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  spinner: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  button: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    zIndex: 1,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 18,
    backgroundColor: Palette.white,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
  },
  buttonText: { fontFamily, fontSize: 13, color: Palette.deepSkyBlue },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
