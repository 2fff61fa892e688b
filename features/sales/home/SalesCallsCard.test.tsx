/*
 * Checks that the four counts stand beside their own labels, in the order of the grid.
 */
import { screen } from '@testing-library/react-native';
import { renderScene } from '#/testing/scene';
import { getCalls } from '../service/SalesService';
import { SalesCallsCard } from './SalesCallsCard';

jest.mock('../service/SalesService');

test('each kind of call has its own count', async () => {
  // Four different numbers, so that a count under the wrong label is noticed.
  jest.mocked(getCalls).mockResolvedValue({ inbound: 1, outbound: 2, missed: 3, recorded: 4 });
  await renderScene(<SalesCallsCard refreshing={false} />);
  const texts = screen.getAllByText(/Calls$|^\d$/).map(({ props }) => props.children);
  // The card's title also ends in "Calls" and matches the pattern; taking the last eight texts
  // leaves it out.
  expect(texts.slice(-8)).toEqual([
    'Inbound\nCalls',
    '1',
    'Outbound\nCalls',
    '2',
    'Missed\nCalls',
    '3',
    'Recorded\nCalls',
    '4',
  ]);
});
