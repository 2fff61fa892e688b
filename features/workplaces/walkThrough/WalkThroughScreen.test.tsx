/*
 * Checks which scene the walkthrough opens and when it asks the server, with the request function
 * mocked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { request } from '#/api/request';
import { strings } from '#/core/texts/strings';
import type { WalkThroughStepProps } from '#/domain/walkthrough/steps';
import { renderScene, router, settle } from '#/testing/scene';
import { WalkThroughScreen } from './WalkThroughScreen';

jest.mock('#/api/request');
const server = jest.mocked(request).mockName('request');
const dashboardInfo = { storeId: 101 };

// Also drops the answers that were set, so that none reaches the next test.
beforeEach(() => server.mockReset());

/**
 * Presses the button of that name and gives the arguments of the latest `open`: the scene and its
 * parameters. Without such a button `getByRole` throws, so this also checks that the step is on
 * show.
 */
function start(step: string): [string, WalkThroughStepProps] {
  fireEvent.press(screen.getByRole('button', { name: step }));
  return router.open.mock.lastCall;
}

test('a given status needs no call, and a finished step asks the server for the next', async () => {
  const walkThroughStatus = { step1: false, step2: false };
  await renderScene(<WalkThroughScreen mode="screen" {...{ dashboardInfo, walkThroughStatus }} />);
  const [scene, step] = start(strings.deviceSelect);
  expect([scene, step]).toMatchObject(['selectDevice', { dashboardInfo, walkThrough: 'screen', isFinalStep: false }]);
  expect(server).not.toHaveBeenCalled();

  server.mockResolvedValue({ status: { step1: true, step2: false } } as object);
  // Acts as the finished step does: `getSteps` puts the given status out of use, so the server is
  // asked although the properties are unchanged.
  await act(async () => step.getSteps?.());
  expect(server.mock.lastCall?.[2]).toEqual({ storeId: 101 });
  // Step 1 is done now, which leaves step 2 as the only open one and thus the final one.
  expect(start(strings.enrollStaff)).toMatchObject(['enrollStaffIntro', { isFinalStep: true }]);
});

test('the card stays through a failed load, and goes when every step is done', async () => {
  // Another `needUpdate` makes the hook load again for the same workplace.
  const loadAgain = async (needUpdate: number) => {
    screen.rerender(<WalkThroughScreen {...{ dashboardInfo, needUpdate }} />);
    await settle();
  };
  server.mockResolvedValueOnce({ status: { step1: true, step2: false } } as object);
  await renderScene(<WalkThroughScreen dashboardInfo={dashboardInfo} />);

  server.mockRejectedValueOnce('No network');
  await loadAgain(1);
  // Step 2 is still known from the first load.
  expect(start(strings.enrollStaff)).toMatchObject(['enrollStaffIntro', { walkThrough: 'card' }]);

  server.mockResolvedValueOnce({ status: { step1: true, step2: true, step3: false } } as object);
  await loadAgain(2);
  // The open `step3` does not count, so there is no progress and no card.
  expect(screen.queryByRole('button')).toBeNull();
});
