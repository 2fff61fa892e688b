/*
 * Checks that a pressed setup step shows nothing when the user has left the home before the role
 * is known, and that the same press works once the home is on top again.
 */
import { act } from '@testing-library/react-native';
import { getRoleId } from '#/api/clients/user';
import { openScene } from '#/core/scenes';
import { openShareSheet } from '#/platform/share';
import { hold } from '#/testing/heldCall';
import { alerts, renderSceneHook, returnToScene, router } from '#/testing/scene';
import { loadTeam } from '../team/teamReplies';
import { useSalesSetup } from './useSalesSetup';

jest.mock('#/api/clients/user');
jest.mock('#/platform/share');
jest.mock('../team/teamReplies');

const [owner, fullManager] = [4, 16];
const [guideStep, inviteStep] = [0, 1];

test.each([
  ['the guide', guideStep, owner],
  ['the invitation', inviteStep, owner],
  ['the refusal', inviteStep, fullManager],
])('%s comes only while the home is still on top when the role is known', async (_name, step, role) => {
  jest.mocked(openShareSheet).mockReset().mockResolvedValue('shared');
  // The card's own load fails throughout: a press asks for the role itself and does not need the
  // team.
  jest.mocked(loadTeam).mockRejectedValue('no network');
  const setup = await renderSceneHook(() => useSalesSetup(false));
  // Gathers share sheets, opened scenes and alerts in one list. The first opened scene is the
  // test's own move to mainStoreList and is left out.
  const shown = () => [jest.mocked(openShareSheet).mock.calls, router.open.mock.calls.slice(1), alerts.told()].flat();

  // Holds the role back until another scene lies on top.
  const answerLate = hold(getRoleId);
  act(() => setup.current.onPressStepCard(step));
  act(() => openScene('mainStoreList'));
  await answerLate({ data: role });
  expect(shown()).toEqual([]);

  await returnToScene();
  jest.mocked(getRoleId).mockResolvedValue({ data: role } as never);
  await act(async () => setup.current.onPressStepCard(step));
  expect(shown()).toHaveLength(1);
});
