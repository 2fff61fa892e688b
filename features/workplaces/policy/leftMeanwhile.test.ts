/*
 * Checks that a save in the walk-through opens the next scene only if the user is still on the
 * page. The save is held unanswered, so that the scene can be left between the request and its
 * answer.
 */
import { act } from '@testing-library/react-native';
import { commutePolicy, getCommutePolicy, putStorePolicySalary } from '#/api/clients/storePolicy';
import { popScene } from '#/core/scenes';
import { hold } from '#/testing/heldCall';
import { renderSceneHook, router } from '#/testing/scene';
import { useCommuteTimePolicy } from './commuteTime/useCommuteTimePolicy';
import { usePayPolicy } from './payPolicy/usePayPolicy';

jest.mock('#/api/clients/storePolicy');
// Makes every pause end at once, so the test does not wait for real time.
jest.mock('#/core/pause', () => ({ pause: async () => {} }));

/**
 * The action's result is dropped on purpose. Waiting for a held save here would never end, since
 * its answer is given only after this returns.
 */
const run = (action: () => unknown) => act(async () => void action());
const step = { walkThrough: 'card', dashboardInfo: { storeId: 101 } } as const;

/**
 * Each entry has a name, the client call to hold, and the steps that bring its page to the point
 * of saving.
 */
const pages: [string, unknown, () => Promise<void>][] = [
  [
    'working hours',
    commutePolicy,
    async () => {
      (getCommutePolicy as jest.Mock).mockResolvedValue({ commutePolicyRequest: {} });
      const page = await renderSceneHook(() => useCommuteTimePolicy(step));
      await run(page.current.save);
    },
  ],
  [
    'pay day',
    putStorePolicySalary,
    async () => {
      const page = await renderSceneHook(() => usePayPolicy(step));
      // Two days are pressed, then the popup's callbacks are called in the order of a real
      // confirmation: first confirmed, then hidden.
      for (const day of [10, 5]) await run(() => page.current.pressDay(day));
      await run(page.current.confirmationPopup.onConfirm);
      await run(page.current.confirmationPopup.onHidden);
    },
  ],
];

test.each(pages)('the set-up goes on after the %s only where the user has stayed', async (_what, operation, save) => {
  // Both rounds share one router mock, so its calls are cleared first. The operation has to be
  // held before the save starts, or the save would not wait for the answer.
  for (const isLeft of [false, true]) {
    router.open.mockClear();
    const answer = hold(operation);
    await save();
    if (isLeft) await run(() => popScene());
    await answer({});
    expect(router.open).toHaveBeenCalledTimes(isLeft ? 0 : 1);
  }
});
