import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { keepInBox, unzoomed, zoomAt, type Rectangle, type Size, type Zoom } from './pinchZoom';

interface ZoomAreaProps {
  size: Size;
  /** Where in the area the picture stands: moving it about stops at its edges. */
  picture: Rectangle;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const doubleTapFactor = 2.5;

/** Answers the fingers without drawing the screen anew: only the content's transform follows them. */
function createZooming(first: { size: Size; picture: Rectangle }) {
  const values = { scale: new Animated.Value(1), x: new Animated.Value(0), y: new Animated.Value(0) };
  let { size, picture } = first;
  let zoom = unzoomed;
  let start = unzoomed;

  const goTo = (wanted: Zoom, duration = 0) => {
    zoom = keepInBox(wanted, size, picture);
    const moves = (['scale', 'x', 'y'] as const).map((name) =>
      Animated.timing(values[name], { toValue: zoom[name], duration, useNativeDriver: false }),
    );
    Animated.parallel(moves).start();
  };
  const rememberStart = () => {
    start = zoom;
  };

  const pinch = Gesture.Pinch()
    .onStart(rememberStart)
    .onUpdate(({ scale, focalX, focalY }) => goTo(zoomAt(start, scale, { x: focalX, y: focalY }, size)));
  const move = Gesture.Pan()
    .maxPointers(1)
    .onStart(rememberStart)
    .onUpdate(({ translationX, translationY }) =>
      goTo({ ...zoom, x: start.x + translationX, y: start.y + translationY }),
    );
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd((point) => goTo(zoom.scale > 1 ? unzoomed : zoomAt(zoom, doubleTapFactor, point, size), 200));

  return {
    gesture: Gesture.Simultaneous(pinch, move, doubleTap),
    transform: [{ translateX: values.x }, { translateY: values.y }, { scale: values.scale }],
    fitTo(newSize: Size, newPicture: Rectangle) {
      size = newSize;
      picture = newPicture;
      goTo(zoom);
    },
    /** A mouse wheel takes the part of the fingers. */
    turnWheel({ deltaY, clientX, clientY, currentTarget }: WheelTurn) {
      const { left, top } = currentTarget.getBoundingClientRect();
      goTo(zoomAt(zoom, 1.002 ** -deltaY, { x: clientX - left, y: clientY - top }, size));
    },
  };
}

interface WheelTurn {
  deltaY: number;
  clientX: number;
  clientY: number;
  currentTarget: { getBoundingClientRect(): { left: number; top: number } };
}

/** Its content can be zoomed with two fingers, a double tap or a mouse wheel, and moved about while it is larger. */
export function ZoomArea({ size, picture, children, style }: ZoomAreaProps) {
  const [zooming] = useState(() => createZooming({ size, picture }));
  useEffect(() => zooming.fitTo(size, picture), [zooming, size, picture]);
  return (
    <GestureDetector gesture={zooming.gesture}>
      <View style={[size, styles.area, style]} {...({ onWheel: zooming.turnWheel } as object)}>
        <Animated.View style={[size, { transform: zooming.transform }]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ area: { overflow: 'hidden' } });
