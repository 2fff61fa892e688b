import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OwnSceneContext, sceneOnTop } from '#/core/ownScene';
import { popAndRefresh } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { currentPosition, type Coordinates } from '#/platform/position';
import { CitySearchScreen } from './CitySearchScreen';

jest.mock('#/platform/position', () => ({ mayReadPosition: async () => true, currentPosition: jest.fn() }));
jest.mock('#/core/scenes', () => ({ ...jest.requireActual('#/core/scenes'), popAndRefresh: jest.fn() }));

test('a position found after the user has left closes no other scene', async () => {
  const coords = { latitude: 37.5, longitude: 127 } as Coordinates;
  jest.mocked(currentPosition).mockResolvedValue(coords);
  let isOnTop = true;
  render(
    <OwnSceneContext value={{ ...sceneOnTop, isOnTop: () => isOnTop }}>
      <CitySearchScreen currentLocation />
    </OwnSceneContext>,
  );
  const findPosition = () => act(async () => fireEvent.press(screen.getByText(strings.currentLocation)));
  await findPosition();
  expect(popAndRefresh).toHaveBeenCalledWith({ cityInfo: { coords, region_name: strings.currentLocation } });
  isOnTop = false;
  await findPosition();
  expect(popAndRefresh).toHaveBeenCalledTimes(1);
});
