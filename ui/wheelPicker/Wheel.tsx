import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  Platform,
  Pressable,
  StyleSheet,
  View,
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  type ViewStyle,
} from 'react-native';
import { Palette } from '#/ui/theme';
import { WheelText } from './WheelText';

export interface WheelLook {
  rowHeight: number;
  /** An odd number: the chosen entry stands in the middle. */
  visibleRows: number;
  fontSize: number;
  maxTextLength?: number;
}

interface WheelProps {
  items: readonly string[];
  index: number;
  onTurn: (index: number) => void;
  label?: string;
  look: WheelLook;
  /** The keyboard starts here. */
  takesFocus?: boolean;
}

/** How far a finger may stray in a tap, in points. */
const tapSlop = 4;
/** How long a thrown wheel goes on at the speed of its release, in milliseconds. */
const throwTime = 220;
/** How much a mouse wheel scrolls for one row. */
const scrollPerRow = 40;
const typingPause = 900;

/**
 * One wheel, turned by finger, mouse, keys or screen reader. A turn is reported as soon as it is clear where it will
 * end, and the wheel always comes to rest on `index`: an owner that refuses a turn leaves `index` as it is.
 */
export function Wheel({ items, index, onTurn, label, look, takesFocus = false }: WheelProps) {
  const { rowHeight, visibleRows } = look;
  const [offset] = useState(() => new Animated.Value(index * rowHeight));
  const [rowInMiddle, setRowInMiddle] = useState(index);
  const [turns, setTurns] = useState(0);
  const view = useRef<View>(null);
  const shownOffset = useRef(index * rowHeight);
  const touch = useRef({ startY: 0, startOffset: 0, lastY: 0, lastTime: 0, speed: 0, isDrag: false });
  const scrolled = useRef(0);
  const typed = useRef({ text: '', time: 0 });

  useEffect(() => {
    const listener = offset.addListener(({ value }) => {
      shownOffset.current = value;
      setRowInMiddle(Math.round(value / rowHeight));
    });
    return () => offset.removeListener(listener);
  }, [offset, rowHeight]);

  useEffect(() => {
    const rows = Math.abs(shownOffset.current / rowHeight - index);
    const rest = Animated.timing(offset, {
      toValue: index * rowHeight,
      duration: Math.min(160 + rows * 40, 700),
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    rest.start();
    return () => rest.stop();
  }, [offset, index, rowHeight, turns]);

  useEffect(() => {
    if (takesFocus) focusInBrowser(view.current);
  }, [takesFocus]);

  const turnTo = (row: number) => {
    // A mouse leaves the focus on the row it pressed, and rows come and go.
    focusInBrowser(view.current);
    const target = Math.min(Math.max(row, 0), items.length - 1);
    setTurns((count) => count + 1);
    if (target !== index) onTurn(target);
  };

  const noteTouch = ({ nativeEvent: { pageY, timestamp } }: GestureResponderEvent) => {
    touch.current = { startY: pageY, startOffset: 0, lastY: pageY, lastTime: timestamp, speed: 0, isDrag: false };
    return false;
  };

  const startDrag = ({ nativeEvent: { pageY } }: GestureResponderEvent) => {
    offset.stopAnimation();
    Object.assign(touch.current, { startY: pageY, startOffset: shownOffset.current, isDrag: true });
  };

  const drag = ({ nativeEvent: { pageY, timestamp } }: GestureResponderEvent) => {
    const { startY, startOffset, lastY, lastTime } = touch.current;
    const last = (items.length - 1) * rowHeight;
    const wanted = startOffset + startY - pageY;
    offset.setValue(Math.min(Math.max(wanted, -rowHeight), last + rowHeight));
    if (timestamp === lastTime) return;
    Object.assign(touch.current, {
      lastY: pageY,
      lastTime: timestamp,
      speed: (lastY - pageY) / (timestamp - lastTime),
    });
  };

  const release = ({ nativeEvent: { timestamp } }: GestureResponderEvent) => {
    const { speed, lastTime } = touch.current;
    const isThrown = timestamp - lastTime < 80;
    turnTo(Math.round((shownOffset.current + (isThrown ? speed * throwTime : 0)) / rowHeight));
  };

  const pressRow = (row: number) => {
    // A mouse that lets go after a drag presses the row under it.
    if (!touch.current.isDrag) turnTo(row);
  };

  const scroll = ({ deltaY }: WheelScroll) => {
    scrolled.current += deltaY;
    if (Math.abs(scrolled.current) < scrollPerRow) return;
    turnTo(index + Math.sign(scrolled.current));
    scrolled.current = 0;
  };

  const pressKey = (event: KeyPress) => {
    const { key } = event;
    const steps: Record<string, number> = { ArrowDown: 1, ArrowUp: -1, PageDown: visibleRows, PageUp: -visibleRows };
    const row = { Home: 0, End: items.length - 1 }[key] ?? index + (steps[key] ?? NaN);
    if (Number.isFinite(row)) {
      event.preventDefault();
      turnTo(row);
    } else if (key.length === 1 && !event.ctrlKey && !event.metaKey) {
      const { text, time } = typed.current;
      typed.current = { text: event.timeStamp - time < typingPause ? text + key : key, time: event.timeStamp };
      const start = typed.current.text.toLowerCase();
      const found = items.findIndex((item) => item.toLowerCase().startsWith(start));
      if (found >= 0) turnTo(found);
    }
  };

  const firstRow = Math.max(rowInMiddle - visibleRows, 0);
  const rows = items
    .slice(firstRow, rowInMiddle + visibleRows + 1)
    .map((text, place) => ({ text, row: firstRow + place }));
  const middle = ((visibleRows - 1) / 2) * rowHeight;

  return (
    <View
      ref={view}
      style={[styles.wheel, forBrowser.style, { height: visibleRows * rowHeight }]}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuetext={items[index]}
      aria-valuenow={index}
      aria-valuemin={0}
      aria-valuemax={items.length - 1}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent: { actionName } }: AccessibilityActionEvent) =>
        turnTo(index + (actionName === 'increment' ? 1 : -1))
      }
      tabIndex={0}
      onStartShouldSetResponderCapture={noteTouch}
      onMoveShouldSetResponder={({ nativeEvent }) => Math.abs(nativeEvent.pageY - touch.current.startY) > tapSlop}
      onResponderTerminationRequest={() => false}
      onResponderGrant={startDrag}
      onResponderMove={drag}
      onResponderRelease={release}
      onResponderTerminate={() => turnTo(index)}
      {...({ onWheel: scroll, onKeyDown: pressKey } as object)}
    >
      <Animated.View style={{ transform: [{ translateY: Animated.subtract(middle, offset) }] }}>
        {rows.map(({ text, row }) => (
          <Pressable
            key={row}
            style={[styles.row, { top: row * rowHeight, height: rowHeight }]}
            accessible={false}
            tabIndex={-1}
            onPress={() => pressRow(row)}
          >
            <WheelText text={text} look={look} distance={Math.abs(row - rowInMiddle)} />
          </Pressable>
        ))}
      </Animated.View>
    </View>
  );
}

function focusInBrowser(view: View | null): void {
  if (Platform.OS === 'web') view?.focus();
}

interface WheelScroll {
  deltaY: number;
}

interface KeyPress {
  key: string;
  ctrlKey: boolean;
  metaKey: boolean;
  timeStamp: number;
  preventDefault: () => void;
}

/**
 * Keeps a finger on a wheel from scrolling the page, a mouse from marking text, and the focus from scrolling the rows
 * away from the entry that counts.
 */
const forBrowser = {
  style:
    Platform.OS === 'web'
      ? ({ touchAction: 'none', userSelect: 'none', overflow: 'clip' } as object as ViewStyle)
      : undefined,
};

const styles = StyleSheet.create({
  wheel: { overflow: 'hidden', backgroundColor: Palette.white },
  row: { position: 'absolute', left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
});
