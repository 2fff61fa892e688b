/*
 * Plays the load and error events of the picture by hand and checks the size it is given.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { ScaledRemoteImage } from './ScaledRemoteImage';

/**
 * Looked up anew at each call, because a failed load takes the Image out of the tree.
 */
const picture = () => screen.UNSAFE_getByType(Image).props;
const area = () => picture().style.width * picture().style.height;

test('has a place that phones load into, at each try, and then fits the picture into its box', () => {
  render(<ScaledRemoteImage uri="https://host.example/shop.jpg" maxWidth={400} maxHeight={800} />);
  expect(area()).toBeGreaterThan(0);

  act(() => void picture().onError());
  fireEvent.press(screen.getByRole('button'));
  expect(area()).toBeGreaterThan(0);

  act(() => void picture().onLoad({ source: { width: 2000, height: 1000 } }));
  // The scale is min(400 / 2000, 800 / 1000, 1) = 0.2.
  expect(picture().style).toEqual({ width: 400, height: 200 });
});
