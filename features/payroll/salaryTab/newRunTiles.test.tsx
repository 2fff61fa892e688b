/*
 * Presses tiles by their accessible names and checks that one press reports one value.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { storeTime } from '#/core/time';
import { renderScene } from '#/testing/scene';
import { MonthTiles, PayTypeTiles } from './newRunTiles';

test.each([
  [/정기급여/, 0, PayTypeTiles],
  [/퇴직급여/, 3, PayTypeTiles],
  [/지난달/, 0, MonthTiles],
  [/이번달/, 1, MonthTiles],
])('the tile %s chooses %i', async (name, value, Tiles) => {
  const onChoose = jest.fn();
  // No tile has the value -1, so the group starts with nothing chosen.
  await renderScene(<Tiles asOf={storeTime()} chosen={-1} onChoose={onChoose} />);
  fireEvent.press(screen.getByRole('radio', { name }));
  expect(onChoose.mock.calls).toEqual([[value]]);
});
