import { act } from '@testing-library/react-native';
import { useCardLoad } from '#/domain/home/useCardLoad';
import { hold } from '#/testing/heldCall';
import { renderSceneHook } from '#/testing/scene';
import { getIsHomeTaxSync } from '../service/home';
import { useExpenseHome } from './useExpenseHome';

jest.mock('../service/home');

test('the cards load again after a link, also while an earlier refresh still waits for the tax portal', async () => {
  jest.mocked(getIsHomeTaxSync).mockResolvedValue({ success: true, response: {} } as never);
  const loadCard = jest.fn(async () => {});
  const home = await renderSceneHook(() => {
    const { refreshing, onRefresh } = useExpenseHome();
    useCardLoad(loadCard, refreshing);
    return onRefresh;
  });
  async function refresh() {
    await act(async () => home.current());
    await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  }
  hold(getIsHomeTaxSync);
  await refresh();
  await refresh();
  expect(loadCard).toHaveBeenCalledTimes(3);
});
