/*
 * Checks that a decision which reached the server counts even when its answer is lost. The mocked
 * server keeps its open requests in ids, and both mocks work on that one variable: a decision
 * takes its request out and then rejects, and the next load returns what is left. So the list can
 * only come out right if the hook loads again after the failure.
 */
import { act } from '@testing-library/react-native';
import { approveScheduleMemberRequest, getScheduleMemberRequest } from '#/api/clients/schedules';
import { AuthService } from '#/core/storage/AuthService';
import { alerts, renderSceneHook, settle } from '#/testing/scene';
import { usePendingRequests } from './usePendingRequests';

jest.mock('#/api/clients/schedules', () => ({
  ...jest.requireActual('#/api/clients/schedules'),
  getScheduleMemberRequest: jest.fn(),
  approveScheduleMemberRequest: jest.fn(),
}));

type Pending = { current: ReturnType<typeof usePendingRequests> };

/**
 * Approving waits for a question, so the alert has to be answered before anything is sent.
 */
async function approveFirst({ current }: Pending): Promise<void> {
  await act(async () => current.approve(current.requestList.slice(0, 1)));
  await alerts.answer();
}

/**
 * Reads pending.current anew at each step. onModalHide sees the rejection of the render it belongs
 * to, so one taken before onClose would find nothing confirmed and send nothing.
 */
async function rejectFirst(pending: Pending): Promise<void> {
  await act(async () => pending.current.reject(pending.current.requestList[0]!));
  await act(async () => pending.current.rejectDialog.onClose(true));
  await act(async () => pending.current.rejectDialog.onModalHide());
}

test.each([
  ['approved', approveFirst],
  ['rejected', rejectFirst],
])('a request that was %s leaves the list although the answer was lost', async (_name, decide) => {
  await AuthService.getInstance().setStoreId(101);
  let ids = [801, 802];
  jest.mocked(getScheduleMemberRequest).mockImplementation((async () => ({
    result: ids.map((schedule_staff_request_id) => ({ schedule_staff_request_id })),
  })) as never);
  // Of 801 and 802 the decision about 801 leaves [802], and only then comes the rejection.
  jest.mocked(approveScheduleMemberRequest).mockImplementation((_store, decisions) => {
    ids = ids.filter((id) => decisions.every((decision) => decision.schedule_staff_request_id !== id));
    return Promise.reject('The network is gone');
  });

  const pending = await renderSceneHook(usePendingRequests);
  await decide(pending);
  await settle();
  expect(pending.current.requestList.map((request) => request.schedule_staff_request_id)).toEqual([802]);
  expect(pending.current.isBusy).toBe(false);
});
