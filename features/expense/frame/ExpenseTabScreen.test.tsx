/*
 * Renders the frame of the tab screens with its real header and tab bar, and checks their
 * navigation against a mocked router.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AuthService } from '#/core/storage/AuthService';
import { renderScene, router } from '#/testing/scene';
import { ExpenseTabScreen } from './ExpenseTabScreen';

test('each tab but the current one opens its screen', async () => {
  await renderScene(<ExpenseTabScreen selectIndex={3} />);
  // The current tab, 3, is pressed too, but being disabled it opens nothing, so costClient is
  // absent from the result.
  screen.getAllByRole('tab').forEach((tab) => fireEvent.press(tab));
  const opened = router.open.mock.calls.map(([scene]) => scene);
  expect(opened).toEqual(['costHome', 'costProcessDetail', 'costWriteDocuments', 'costProduct']);
});

test.each([
  [0, [['mainStoreList']], 0],
  [4, [], 1],
])('going back from tab %i', async (tab, poppedTo, pops) => {
  // Stored before rendering, as the header reads the name when it loads.
  await AuthService.getInstance().setStoreName('한빛카페 재무');
  await renderScene(<ExpenseTabScreen selectIndex={tab} />);
  fireEvent.press(screen.getByText('한빛카페 재무'));
  expect(router.popTo.mock.calls).toEqual(poppedTo);
  expect(router.pop).toHaveBeenCalledTimes(pops);
});
