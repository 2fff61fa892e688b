import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { keepInBox, unzoomed, zoomAt, type Rectangle, type Size, type Zoom } from './pinchZoom';

export interface ZoomAreaProps {
  /** How the empty space above and below the picture is shared out. */
  above?: number;
  below?: number;
  /** The picture. Moving it about stops at its edges. */
  children: ReactNode;
}

const doubleTapFactor = 2.5;

/**
 * Answers the fingers without drawing the screen anew: only the content's transform follows them. The build prepares
 * gesture callbacks for the thread of the phone's views, where other functions of the app cannot be called. `runOnJS`
 * keeps them on the app's thread. They still keep the first copy of each variable that they use, so all that changes
 * lies in one record.
 */
function createZooming() {
  const values = { scale: new Animated.Value(1), x: new Animated.Value(0), y: new Animated.Value(0) };
  const now = {
    box: { width: 0, height: 0 } as Size,
    picture: { x: 0, y: 0, width: 0, height: 0 } as Rectangle,
    zoom: unzoomed,
    /** Where the fingers found it. */
    start: unzoomed,
  };

  const goTo = (wanted: Zoom, duration = 0) => {
    now.zoom = keepInBox(wanted, now.box, now.picture);
    const moves = (['scale', 'x', 'y'] as const).map((name) =>
      Animated.timing(values[name], { toValue: now.zoom[name], duration, useNativeDriver: false }),
    );
    Animated.parallel(moves).start();
  };
  const rememberStart = () => {
    now.start = now.zoom;
  };

  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart(rememberStart)
    .onUpdate(({ scale, focalX, focalY }) => goTo(zoomAt(now.start, scale, { x: focalX, y: focalY }, now.box)));
  const move = Gesture.Pan()
    .runOnJS(true)
    .maxPointers(1)
    .onStart(rememberStart)
    .onUpdate(({ translationX, translationY }) =>
      goTo({ ...now.zoom, x: now.start.x + translationX, y: now.start.y + translationY }),
    );
  const doubleTap = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onEnd((point) => goTo(now.zoom.scale > 1 ? unzoomed : zoomAt(now.zoom, doubleTapFactor, point, now.box), 200));

  return {
    gesture: Gesture.Simultaneous(pinch, move, doubleTap),
    transform: [{ translateX: values.x }, { translateY: values.y }, { scale: values.scale }],
    measureBox(size: Size) {
      now.box = size;
      goTo(now.zoom);
    },
    measurePicture(place: Rectangle) {
      now.picture = place;
      goTo(now.zoom);
    },
    /** A mouse wheel takes the part of the fingers. */
    turnWheel({ deltaY, clientX, clientY, currentTarget }: WheelTurn) {
      const { left, top } = currentTarget.getBoundingClientRect();
      goTo(zoomAt(now.zoom, 1.002 ** -deltaY, { x: clientX - left, y: clientY - top }, now.box));
    },
  };
}

interface WheelTurn {
  deltaY: number;
  clientX: number;
  clientY: number;
  currentTarget: { getBoundingClientRect(): { left: number; top: number } };
}

/** Fills its place. What it holds can be zoomed with two fingers, a double tap or a mouse wheel, and then moved about. */
export function ZoomingArea({ above = 1, below = 1, children }: ZoomAreaProps) {
  const [zooming] = useState(createZooming);
  return (
    <GestureDetector gesture={zooming.gesture}>
      <View
        style={styles.area}
        onLayout={({ nativeEvent }) => zooming.measureBox(nativeEvent.layout)}
        {...({ onWheel: zooming.turnWheel } as object)}
      >
        <Animated.View style={[styles.content, { transform: zooming.transform }]}>
          <View style={{ flex: above }} />
          <View onLayout={({ nativeEvent }) => zooming.measurePicture(nativeEvent.layout)}>{children}</View>
          <View style={{ flex: below }} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  content: { flex: 1, alignItems: 'center' },
});
