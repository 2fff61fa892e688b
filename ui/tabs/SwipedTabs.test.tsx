/*
 * Checks lazy pages through a small parent that holds the index, as the tabs do not keep it
 * themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { SwipedTabs } from './SwipedTabs';

function Tabs() {
  const [index, setIndex] = useState(0);
  const tabs = ['Goods', 'Plans'].map((label) => ({ label, page: <Text>{`${label} page`}</Text> }));
  return <SwipedTabs tabs={tabs} index={index} onIndexChange={setIndex} isLazy />;
}

test('a page is made when it is first shown, and then stays, out of the reach of screen readers', () => {
  // Plain queries pass over hidden elements; this option finds them too, which tells a covered
  // page from one that was not made.
  const everywhere = { includeHiddenElements: true };
  render(<Tabs />);
  expect(screen.queryByText('Plans page', everywhere)).toBeNull();
  fireEvent.press(screen.getByRole('tab', { name: 'Plans' }));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Plans');
  expect(screen.getByText('Plans page')).toBeTruthy();
  // Hidden from readers here, yet found by the next query, so it is still mounted.
  expect(screen.queryByText('Goods page')).toBeNull();
  expect(screen.getByText('Goods page', everywhere)).toBeTruthy();
});
