/*
 * Drives the page hook through a load that answers late and one that fails, and checks each time
 * that the displayed period and the displayed figures still belong together. The mock hands out
 * its queued answers in order, so each must be queued before the choice that consumes it.
 */
import { act } from '@testing-library/react-native';
import { AuthService } from '#/core/storage/AuthService';
import { renderSceneHook, settle } from '#/testing/scene';
import { lateness } from './lateness';
import { useStatisticPage } from './useStatisticPage';

const day = (number: number) => ({ startTimestamp: number, endTimestamp: number });
const figures = (total_lately: number) => ({ statistic: lateness({ total_lately }) });

test('figures never stand under another period than their own', async () => {
  await AuthService.getInstance().setStoreId(101);
  const load = jest.fn(async () => figures(1));
  const page = await renderSceneHook(() => useStatisticPage({ firstPeriod: () => day(1), load }));
  const choose = async (number: number) => {
    await act(async () => page.current.periodField.onApply(day(number)));
    await settle();
  };
  const shown = () => [page.current.periodField.startTimestamp, parseInt(page.current.shown!.statistic.highlight!, 10)];

  let answerLate = () => {};
  // Period 2 stays pending until answerLate runs, which is after period 3 has answered. Its
  // figures must then be dropped.
  load.mockReturnValueOnce(new Promise((resolve) => (answerLate = () => resolve(figures(2)))));
  load.mockResolvedValueOnce(figures(3));
  await choose(2);
  await choose(3);
  await act(async () => answerLate());
  expect(shown()).toEqual([3, 3]);

  // After the refusal the field goes back from 4 to 3, the period of the figures still shown.
  load.mockRejectedValueOnce('refused');
  await choose(4);
  expect(shown()).toEqual([3, 3]);
  load.mockResolvedValueOnce(figures(4));
  await choose(4);
  expect(shown()).toEqual([4, 4]);
});
