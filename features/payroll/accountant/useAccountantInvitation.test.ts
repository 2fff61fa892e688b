import { act } from '@testing-library/react-native';
import { getRoleId } from '#/api/clients/user';
import { alerts, renderSceneHook } from '#/testing/scene';
import { inviteCreate } from './accountantClient';
import { useAccountantInvitation } from './useAccountantInvitation';

jest.mock('#/api/clients/user');
jest.mock('./accountantClient');

test('a role that was not answered is asked again at the press, and nobody is refused for it', async () => {
  jest
    .mocked(getRoleId)
    .mockRejectedValueOnce('offline')
    .mockRejectedValueOnce('offline')
    .mockResolvedValue({ data: 4 });
  jest.mocked(inviteCreate).mockResolvedValue({});
  const page = await renderSceneHook(useAccountantInvitation);
  await act(async () => page.current.create());
  expect(inviteCreate).not.toHaveBeenCalled();
  await act(async () => page.current.create());
  expect(inviteCreate).toHaveBeenCalledTimes(1);
  expect(alerts.told()).toEqual([]);
});
