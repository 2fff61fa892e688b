import { act } from '@testing-library/react-native';
import { salesAPI } from '#/api/request';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { alerts, renderSceneHook, settle } from '#/testing/scene';
import { useAssigneeChoice } from './useAssigneeChoice';

jest.mock('#/api/request', () => ({ ...jest.requireActual<object>('#/api/request'), salesAPI: jest.fn() }));

function answerAssignees(reply: object): void {
  const staff = { success: true, response: [{ userId: 4 }] };
  jest.mocked(salesAPI).mockImplementation(async (path) => (path.endsWith('/assigning') ? reply : staff) as never);
}

const [onTry, onAssigned] = [jest.fn(), jest.fn()];
const open = () => renderSceneHook(() => useAssigneeChoice(1, onTry, onAssigned));

beforeEach(() => AuthService.getInstance().setStoreId(9));

test('a refused list of assignees is not taken for "nobody", and can be asked for again', async () => {
  answerAssignees({ success: false });
  const choice = await open();
  expect(choice.current).toMatchObject({ selected: [], confirmEnabled: false, hasFailed: true });

  answerAssignees({ success: true, response: { salesLeadAssignStaffs: [{ userId: 4 }] } });
  act(() => choice.current.refresh());
  await settle();
  expect(choice.current).toMatchObject({ selected: [4], confirmEnabled: true, hasFailed: false });
});

test('a failed pull leaves the choice as it was, which can still be confirmed', async () => {
  answerAssignees({ success: true, response: { salesLeadAssignStaffs: [{ userId: 4 }] } });
  const choice = await open();
  answerAssignees({ success: false });
  act(() => choice.current.refresh());
  await settle();
  act(() => choice.current.toggle(7));
  expect(choice.current).toMatchObject({ selected: [4, 7], confirmEnabled: true, hasFailed: false });

  await act(async () => choice.current.confirm());
  expect(salesAPI).toHaveBeenLastCalledWith(expect.stringMatching(/assigning$/), 'post', { userIds: [4, 7] });
  expect(alerts.told()).toEqual([strings.invalidAttempt]);
  expect([onTry.mock.calls.length, onAssigned.mock.calls.length]).toEqual([1, 0]);
});

test('a good reply that names no assignees means "nobody"', async () => {
  answerAssignees({ success: true, response: null });
  expect((await open()).current).toMatchObject({ selected: [0], confirmEnabled: true });
});

test.each([
  [false, 0],
  [true, 1],
])('the list closes only over assignees that the server has taken: %s', async (success, times) => {
  answerAssignees({ success: true, response: null });
  const onAssigned = jest.fn();
  const choice = await renderSceneHook(() => useAssigneeChoice(1, onTry, onAssigned));
  answerAssignees({ success });
  await act(async () => choice.current.confirm());
  expect(onAssigned).toHaveBeenCalledTimes(times);
});
