/*
 * Plays touches on a ZoomingArea and reads the scale and move at which the picture is then drawn.
 * Layout events give it its sizes first, touch feeds events to one gesture, and drawnZoom reads
 * the animated values. The touches build on one another, so their order matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';
import { ZoomingArea } from './ZoomingArea';

type Gestures = Extract<Parameters<typeof fireGestureHandler>[0], { handlerName: string }>[];

function touch(kind: 'Pinch' | 'Pan' | 'Tap', ...events: object[]): void {
  // The detector holds the three gestures as one combination; the array lets one be found by its
  // handler name, such as PinchGestureHandler.
  const gestures = screen.UNSAFE_getByType(GestureDetector).props.gesture!.toGestureArray() as unknown as Gestures;
  act(() => {
    fireGestureHandler(
      gestures.find(({ handlerName }) => handlerName === `${kind}GestureHandler`)!,
      events,
    );
    // The double tap animates for 200 ms, so the fake clock has to run out before the values are
    // read.
    jest.runAllTimers();
  });
}

/** Where the picture is drawn, as its scale and move. */
function drawnZoom(): number[] {
  const { style } = screen.UNSAFE_getByType(Animated.View).props;
  const transform = Object.assign({}, ...style[1].transform);
  return [transform.scale, transform.translateX, transform.translateY].map((value) => value.__getValue());
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('follows the fingers, each touch from where the last one left the picture', () => {
  render(
    <ZoomingArea>
      <View testID="picture" />
    </ZoomingArea>,
  );
  const lieAt = (element: typeof screen.root, layout: object) =>
    fireEvent(element, 'layout', { nativeEvent: { layout } });
  // Without both layouts the sizes stay zero, and keepInBox would hold x and y at 0.
  lieAt(screen.root, { width: 400, height: 800 });
  lieAt(screen.getByTestId('picture'), { x: 0, y: 200, width: 400, height: 400 });
  const middle = { focalX: 200, focalY: 400 };
  touch('Pinch', { scale: 1, ...middle }, { scale: 1.5, ...middle }, { scale: 2, ...middle });
  expect(drawnZoom()).toEqual([2, 0, 0]);
  touch('Pan', { translationX: 0, translationY: 0 }, { translationX: 30, translationY: 0 });
  // Starts from the 30 of the first pan and ends at 60, within the limit of 200 that scale 2
  // allows.
  touch('Pan', { translationX: 0, translationY: 0 }, { translationX: 30, translationY: 0 });
  expect(drawnZoom()).toEqual([2, 60, 0]);
  // The scale grows from 2 to 3, by 1.5, and the move about the middle grows with it: 60 * 1.5 =
  // 90.
  touch('Pinch', { scale: 1, ...middle }, { scale: 1.5, ...middle });
  expect(drawnZoom()).toEqual([3, 90, 0]);
  // At a scale above 1 the double tap goes back to unzoomed instead of zooming further.
  touch('Tap', { x: 200, y: 400 });
  expect(drawnZoom()).toEqual([1, 0, 0]);
});
