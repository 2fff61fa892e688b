/*
 * Checks that a contract is neither lost nor posted twice when an answer goes missing. The mocked
 * posting fails in different ways, and the employment history then shows or does not show a new
 * contract, which decides whether the next press only confirms, posts again or asks the user. The
 * drafts are all for employee 7, and what is still unconfirmed is kept outside the hook, so it
 * reaches from one preview to the next. Each test ends with a successful confirmation, which
 * clears that entry again.
 */
import { act } from '@testing-library/react-native';
import { postContract } from '#/api/clients/contracts';
import { confirmSalary, getEmployments } from '#/api/clients/staff';
import { noteRefusal } from '#/api/refusals';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { useContractSigning } from './useContractSigning';

jest.mock('#/api/clients/contracts');
jest.mock('#/api/clients/staff');

const post = jest.mocked(postContract);
/**
 * Sets what the history holds from now on; a contract counts as new if its id was not there before
 * the posting.
 */
const showContracts = (...ids: number[]) =>
  (getEmployments as jest.Mock).mockResolvedValue({ employments: ids.map((contract_id) => ({ contract_id })) });

/** The preview of these saved terms, and its seal. */
async function openPreview(salaryId = 1) {
  // Only the id of the saved terms varies, which stands for the user saving the terms once more
  // for the same employee.
  const draft = { companyName: '한빛', ownerName: '김가온', salaryId, contractUserId: 7 };
  const screen = await renderSceneHook(() => useContractSigning(draft));
  return () => act(async () => screen.current.signWithSeal());
}

/** The first posting gets no answer, or a refusal. */
async function signUnheard(isRefused = false) {
  const sign = await openPreview();
  // A noted refusal tells the hook that the contract did not arrive; the bare throw leaves that
  // open.
  post.mockImplementationOnce(async (_store, contract) => {
    if (isRefused) noteRefusal(contract);
    throw 'told already';
  });
  await sign();
  expect(confirmSalary).not.toHaveBeenCalled();
  return sign;
}

// Clears the recorded calls but keeps the set answers, so the history is put back to one contract
// explicitly.
beforeEach(() => {
  jest.clearAllMocks();
  showContracts(1);
});

// In the first row contract 2 is new, so the one posting is taken as arrived. In the second the
// refusal is known, and the contract goes out a second time without a question.
test.each([
  ['has arrived', false, [1, 2], 1],
  ['was refused', true, [1], 2],
])('a contract that %s is there once after the next press', async (_case, isRefused, contracts, posts) => {
  const sign = await signUnheard(isRefused);
  showContracts(...contracts);
  await sign();
  expect(alerts.told()).toEqual([]);
  expect(post).toHaveBeenCalledTimes(posts);
  expect(confirmSalary).toHaveBeenCalledTimes(1);
  expect(router.popTo).toHaveBeenCalledWith('staffInfoEdit');
});

// The history still shows only contract 1, which proves nothing. After a no the contract is not
// posted again, yet its terms are confirmed; after a yes there are two postings.
test.each([
  ['아니오', 1],
  ['네', 2],
])('where nobody can tell, the user decides whether it goes out again: %s', async (answer, posts) => {
  const sign = await signUnheard();
  await sign();
  expect(alerts.open()?.message).toContain('다시 전송하시겠습니까?');
  expect(confirmSalary).not.toHaveBeenCalled();
  await alerts.answer(answer);
  expect(post).toHaveBeenCalledTimes(posts);
  expect(confirmSalary).toHaveBeenCalledTimes(1);
});

// Without a history from before the posting there is nothing to compare with, so this ends in the
// question as well.
test('a history that may not be read keeps nobody from signing after a lost answer', async () => {
  (getEmployments as jest.Mock).mockRejectedValue('권한이 없습니다.');
  const sign = await signUnheard();
  await sign();
  await alerts.answer('네');
  expect(post).toHaveBeenCalledTimes(2);
  expect(confirmSalary).toHaveBeenCalledTimes(1);
});

// The two rows leave a contract behind in different ways: one is found through the new id 2 in the
// history, the other was answered and is remembered as unconfirmed.
test.each([
  ['got no answer', () => post.mockRejectedValueOnce('lost')],
  ['could not be confirmed', () => jest.mocked(confirmSalary).mockRejectedValueOnce('lost')],
])(
  'a contract that %s is not followed by a second unasked, also when the terms were saved once more',
  async (_case, fail) => {
    fail();
    const sign = await openPreview(1);
    await sign();
    showContracts(1, 2);
    // Terms 2 meet a standing contract of terms 1. These differ, so the hook has to ask before it
    // posts.
    const signAgain = await openPreview(2);
    await signAgain();
    expect(alerts.open()?.message).toContain('다시 전송하시겠습니까?');
    await alerts.answer('아니오');
    expect(post).toHaveBeenCalledTimes(1);
    expect(confirmSalary).toHaveBeenLastCalledWith({ store_id: 0, staff_id: 7 });
  },
);

test('a contract that the user wants to go out again does so, however many answers are lost', async () => {
  jest.mocked(confirmSalary).mockRejectedValueOnce('lost');
  await (
    await openPreview(1)
  )();
  const sign = await openPreview(2);
  post.mockRejectedValueOnce('lost');
  // The posting of the first round is lost, so the second round asks again instead of taking it as
  // done. With the one from the first preview that makes three.
  for (const posts of [2, 3]) {
    await sign();
    await alerts.answer('네');
    expect(post).toHaveBeenCalledTimes(posts);
  }
  expect(confirmSalary).toHaveBeenCalledTimes(2);
});
