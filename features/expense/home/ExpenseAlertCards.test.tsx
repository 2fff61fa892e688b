/*
 * Renders the alert cards on a mocked reply and checks which of them appear, and with what number.
 */
import { screen, within } from '@testing-library/react-native';
import { renderScene } from '#/testing/scene';
import { getNotiCardInfo } from '../service/home';
import { ExpenseAlertCards } from './ExpenseAlertCards';

jest.mock('../service/home');

test('each card has its own count, and one of 0 is not shown', async () => {
  const counts = { receivablesHistoryCount: 3, closedCompanyDocumentCount: 0, unclassifiedDepositCount: 5 };
  jest.mocked(getNotiCardInfo).mockResolvedValue({ success: true, response: counts });
  await renderScene(<ExpenseAlertCards refreshing={false} onPressUpperNotiCard={() => {}} />);
  // The texts of a card come in the order title, content, count; the content is skipped below. The
  // count is compared as a number, since it is rendered unformatted.
  const cards = screen.getAllByRole('button').map((card) => within(card).getAllByText(/./));
  expect(cards.map(([title, , count]) => [title, count].map((text) => text?.props.children))).toEqual([
    ['미분류 입출금 내역이 있습니다.', 3],
    ['미수금 내역 확인필요', 5],
  ]);
});
