/*
 * Checks that CitySearchScreen gives a found position to its scene while that scene is open, and
 * drops it once the scene has closed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OwnSceneContext, sceneOnTop } from '#/core/ownScene';
import { strings } from '#/core/texts/strings';
import { currentPosition, type Coordinates } from '#/platform/position';
import { CitySearchScreen } from './CitySearchScreen';

// The screen's search ends in this module, so permission is granted here and each test sets the
// position itself.
jest.mock('#/platform/position', () => ({ mayReadPosition: async () => true, currentPosition: jest.fn() }));

test('a position found after the user has left is not chosen', async () => {
  const coords = { latitude: 37.5, longitude: 127 } as Coordinates;
  jest.mocked(currentPosition).mockResolvedValue(coords);
  const close = jest.fn();
  let isOpen = true;
  render(
    <OwnSceneContext value={{ ...sceneOnTop, isOpen: () => isOpen, close }}>
      <CitySearchScreen currentLocation />
    </OwnSceneContext>,
  );
  // The async act waits for the position promise to settle, so the expectations that follow see
  // its outcome.
  const findPosition = () => act(async () => fireEvent.press(screen.getByText(strings.currentLocation)));
  await findPosition();
  expect(close).toHaveBeenCalledWith({ cityInfo: { coords, region_name: strings.currentLocation } });
  isOpen = false;
  await findPosition();
  // Still the one call from the first press, so the second position was dropped.
  expect(close).toHaveBeenCalledTimes(1);
});
