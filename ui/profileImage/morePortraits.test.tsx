/*
 * Checks that the cached picture is hidden by opacity alone until its load event, so its 40 by 40
 * size is there from the start.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { PortraitNew } from './morePortraits';

test('a portrait waits unseen at its full size, without which phones would never load it', () => {
  render(<PortraitNew source="profile/a.jpg" width={40} height={40} />);
  // A function, so that each call reads the props of the latest render.
  const picture = () => screen.UNSAFE_getByType(Image).props;
  expect(StyleSheet.flatten(picture().style)).toEqual({ width: 40, height: 40, opacity: 0 });
  act(() => void picture().onLoad());
  expect(StyleSheet.flatten(picture().style)).toEqual({ width: 40, height: 40 });
});
