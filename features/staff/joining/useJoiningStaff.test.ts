/*
 * Drives the joining hook against mocked clients and checks how it groups people, sends decisions
 * and reloads. The setup before each test supplies one applicant with an account and one from the
 * web. showJoiningStaff then sets the role, renders the hook and waits until it is idle, because
 * decisions made while it loads are ignored. Dialogs are answered through the alerts helper, which
 * lets a test look at the state before and after an answer.
 */
import { act, waitFor } from '@testing-library/react-native';
import { getZorvelUserId } from '#/api/clients/payrollTransfer';
import * as staffClient from '#/api/clients/staff';
import { getRoleId } from '#/api/clients/user';
import { strings } from '#/core/texts/strings';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { joiningSections } from './joiningSections';
import { useJoiningStaff } from './useJoiningStaff';

// Jest hoists these calls above the imports, so the hook receives the mocks although its import
// stands earlier.
jest.mock('#/api/clients/user', () => ({ getRoleId: jest.fn() }));
jest.mock('#/api/clients/payrollTransfer', () => ({ getZorvelUserId: jest.fn() }));
// getRollsStatList gets its reply here and keeps it, because clearAllMocks clears recorded calls
// but not implementations. The other functions get theirs in beforeEach.
jest.mock('#/api/clients/staff', () => ({
  getRollsStatList: jest.fn(async () => ({ return_code: 200, data: { staffStatVO: [] } })),
  getStaffList: jest.fn(),
  getApplicants: jest.fn(),
  joinRequestApproval: jest.fn(),
  deleteApplicants: jest.fn(),
}));

const { getStaffList, getApplicants, joinRequestApproval, deleteApplicants } = jest.mocked(staffClient);
const applicant = { user_id: 7, user_name: '이서연', status: 1 } as staffClient.StaffListItem;
const webApplicant = { storeApplicantsId: 3, applicantName: '박지호' } as staffClient.WebApplicantRecord;

/**
 * The default role may decide; tests of other roles pass their own reply.
 */
async function showJoiningStaff(role = { data: 4 }) {
  jest.mocked(getRoleId).mockResolvedValue(role);
  const result = await renderSceneHook(useJoiningStaff);
  await waitFor(() => expect(result.current.isBusy).toBe(false));
  return result;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(getZorvelUserId).mockResolvedValue({ response: { storeStaffInfos: [] } });
  getStaffList.mockResolvedValue({ staffList: [applicant], service_type: 0 });
  getApplicants.mockResolvedValue({ data: [webApplicant] });
  joinRequestApproval.mockResolvedValue({});
  deleteApplicants.mockResolvedValue({});
});

test('applications from the web stand under the name of the site', async () => {
  const { sections } = (await showJoiningStaff()).current;
  expect(sections[1]).toMatchObject({ title: '입사지원(kelvo.example)', data: [webApplicant] });
});

test('two quick presses approve once; the list is loaded again after the message is read', async () => {
  const joining = await showJoiningStaff();
  await act(async () => {
    void joining.current.approve(applicant);
    void joining.current.approve(applicant);
  });
  // One request for two presses: the second came while the first was still being sent.
  expect(joinRequestApproval.mock.calls).toEqual([[{ action: 1, store_id: '', user_id: 7 }]]);
  // Still busy, because the approval waits for its message to be answered before the reload
  // starts.
  expect(joining.current.isBusy).toBe(true);

  // Set before the answer, since answering starts the reload that reads it.
  getStaffList.mockResolvedValue({ staffList: [], service_type: 0 });
  await alerts.answer(strings.confirm);
  await waitFor(() => expect(joining.current.isBusy).toBe(false));
  expect(joining.current.sections[0]!.data).toEqual([]);
});

test('a refusal is sent once it is confirmed, and a failed one leaves the list usable', async () => {
  const joining = await showJoiningStaff();
  await act(async () => void joining.current.reject(applicant));
  await alerts.answer(strings.cancel);
  // The cancelled question ends the decision before its request.
  expect(joinRequestApproval).not.toHaveBeenCalled();

  deleteApplicants.mockRejectedValue('refused');
  await act(async () => void joining.current.remove(webApplicant));
  await alerts.answer(strings.confirm);
  await waitFor(() => expect(joining.current.isBusy).toBe(false));
  // One load at the start and one after the failed removal; the cancelled refusal added none.
  expect(getStaffList).toHaveBeenCalledTimes(2);

  await act(async () => void joining.current.reject(applicant));
  await alerts.answer(strings.confirm);
  expect(joinRequestApproval).toHaveBeenCalledWith({ action: 2, store_id: '', user_id: 7 });
});

test.each([
  ['may only look', { data: 8 }, 8],
  ['has no role in the reply', {}, 0],
])('somebody who %s decides nothing, and the terms editor learns of it', async (_who, reply, roleId) => {
  const joining = await showJoiningStaff(reply as { data: number });
  for (const decide of [
    () => joining.current.approve(applicant),
    () => joining.current.reject(applicant),
    () => joining.current.remove(webApplicant),
  ]) {
    await act(decide);
    expect(alerts.open()?.message).toBe(strings.noPermission);
    await alerts.answer();
  }
  expect(joinRequestApproval).not.toHaveBeenCalled();
  expect(deleteApplicants).not.toHaveBeenCalled();
  // Unlike the decisions above, this opens without the role check and passes the role on; a reply
  // without data arrives as 0.
  joining.current.setTerms(applicant);
  expect(router.open).toHaveBeenCalledWith('staffInfoEdit', expect.objectContaining({ roleId }));
});

test('everybody stands in the section of their own state', () => {
  // Listed from 9 down to 1, so the expected rising order can come only from the sections, not
  // from the input.
  const people = [9, 7, 5, 4, 1].map((status) => ({ ...applicant, status }));
  const placed = joiningSections(people, []).flatMap(({ title, data }) =>
    data.map((person) => [title, (person as staffClient.StaffListItem).status]),
  );
  expect(placed).toEqual([
    ['입사지원(본트렐 앱)', 1],
    ['초대에 응한 직원', 4],
    ['근로계약 서명 대기(직원)', 5],
    ['근로계약 체결 필요', 7],
    ['직원 확인 대기중', 9],
  ]);
});
