import { act, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { expenseAPI } from '#/api/request';
import { AuthService } from '#/core/storage/AuthService';
import { hold } from '#/testing/heldCall';
import { renderScene } from '#/testing/scene';
import { CostClientScreen } from './CostClientScreen';
import { CostProductScreen } from './CostProductScreen';

jest.mock('#/api/request');
jest.mock('../../frame/ExpenseTabScreen', () => ({
  ExpenseTabScreen: ({ children }: { children: unknown }) => children,
}));

test.each([
  ['companies', <CostClientScreen />],
  ['products', <CostProductScreen />],
])('the list of %s asks nothing of the workplace that is entered while it loads', async (rows, list) => {
  const server = jest.mocked(expenseAPI) as jest.Mock;
  server.mockReset().mockResolvedValue({ success: true, response: [] });
  await AuthService.getInstance().setStoreId(102);
  await renderScene(list);
  server.mockClear();
  const answer = hold(server);
  await act(async () => screen.UNSAFE_getByType(FlatList).props.refreshControl.props.onRefresh());
  await AuthService.getInstance().setStoreId(103);
  await answer({ success: true, response: {} });
  expect(server.mock.calls.map(([path]) => path)).toEqual([
    '/v1/expense/stores/102/setups/completion-rates',
    '/v1/expense/stores/102/sync/invoice/details-stat',
    `v1/expense/stores/102/${rows}`,
  ]);
});
