/*
 * Mounts the home hook beside a stub card in one scene, so that the hook's refresh signal drives
 * the card's load and the loads can be counted.
 */
import { act, waitFor } from '@testing-library/react-native';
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
    const content = useExpenseHome();
    useCardLoad(loadCard, content.refreshing);
    return content;
  });
  // The sync call gets no answer from here on, so the second pull starts while the first still
  // waits. Mounting has loaded once, hence 2 and then 3.
  hold(getIsHomeTaxSync);
  for (const loads of [2, 3]) {
    await act(async () => home.current.onRefresh());
    await waitFor(() => expect(home.current.refreshing).toBe(false));
    expect(loadCard).toHaveBeenCalledTimes(loads);
  }
});
