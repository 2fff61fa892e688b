/*
 * Checks the invitation screen with the role request and the sharing mocked. It covers the
 * walkthrough step that ends after a shared invitation, the refusal of a role that may not invite,
 * and a role request that fails at first. Time is faked, so timers run only as far as a test moves
 * them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getRoleId } from '#/api/clients/user';
import { strings } from '#/core/texts/strings';
import { alerts, renderScene, router, settle } from '#/testing/scene';
import { EnrollStaffIntroScreen } from './EnrollStaffIntroScreen';
import { shareInvitation } from './inviteStaff';

jest.mock('#/api/clients/user');
jest.mock('./inviteStaff');
jest.useFakeTimers();

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/**
 * Lets a second go by, presses the button and waits for the work that follows, so a test can check
 * the outcome straight afterwards.
 */
async function invite(): Promise<void> {
  await pass(1000);
  fireEvent.press(screen.getByRole('button', { name: strings.inviteStaff }));
  await settle();
}

// The reset also clears the calls and queued answers of the test before; without it, the counts of
// shareInvitation would run on.
beforeEach(() => {
  jest.mocked(getRoleId).mockResolvedValue({ data: 4 });
  jest.mocked(shareInvitation).mockReset().mockResolvedValue('shared');
});

test('the step is done when the invitation was shared and the message has gone', async () => {
  const getSteps = jest.fn();
  await renderScene(<EnrollStaffIntroScreen walkThrough="screen" getSteps={getSteps} />);
  // Only the first invitation is dismissed; the second falls back to 'shared'. That shows the
  // message belongs to the result and not to the press.
  jest.mocked(shareInvitation).mockResolvedValueOnce('dismissed');
  await invite();
  await pass(800);
  expect(screen.queryByText(strings.inviteMessageSent)).toBeNull();

  await invite();
  await pass(800);
  expect(screen.queryByText(strings.inviteMessageSent)).not.toBeNull();
  // One millisecond short of the next second the screen must still be there. The pass of 1 and the
  // further second then leave time for the return, which may happen only once.
  await pass(999);
  expect(router.popTo).not.toHaveBeenCalled();
  await pass(1);
  await pass(1000);
  expect(router.popTo.mock.calls).toEqual([['walkThrough']]);
  expect(getSteps).toHaveBeenCalledTimes(1);
});

test('a manager who may only look cannot invite', async () => {
  jest.mocked(getRoleId).mockResolvedValue({ data: 8 });
  await renderScene(<EnrollStaffIntroScreen />);
  await invite();
  expect(alerts.told()).toEqual([strings.noPermission]);
  expect(shareInvitation).not.toHaveBeenCalled();
});

test('an owner whose role got no answer is not refused: the press asks again', async () => {
  // Only the first request fails. The next one gets role 4 from the setup, so the press can go
  // through without an alert.
  jest.mocked(getRoleId).mockRejectedValueOnce('No network');
  await renderScene(<EnrollStaffIntroScreen />);
  await invite();
  expect(alerts.told()).toEqual([]);
  expect(shareInvitation).toHaveBeenCalledTimes(1);
});
