/*
 * Runs one change after another against a server that answers the sending with `success: false`,
 * and checks that the user is not told it worked. `changes` maps the name of a case to the steps
 * that lead a hook or a screen up to its sending. The test sets the answers of `expenseAPI` first,
 * since the hooks may load as soon as they are rendered, then runs the steps, and last looks at
 * the paths sent, the router and the toast.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { expenseAPI } from '#/api/request';
import { alerts, renderScene, renderSceneHook, router } from '#/testing/scene';
import { showToast } from '#/ui/toast/showToast';
import { useFixedCost } from '../documents/fixedCost/useFixedCost';
import { revisionReasons } from '../documents/revision/reason/revisionReasons';
import { useRevision } from '../documents/revision/reason/useRevision';
import { useUnclassifiedHistory } from '../documents/unclassified/useUnclassifiedHistory';
import { useIssuing } from '../documents/wizard/issue/useIssuing';
import { ClientPaymentDirectInputScreen } from '../partners/addClient/payment/ClientPaymentDirectInputScreen';
import { useClientEdit } from '../partners/clientEdit/useClientEdit';
import { useRecordDetail } from '../partners/detail/useRecordDetail';
import { useOwnBusiness } from '../settings/ownBusiness/useOwnBusiness';
import { useAccountPick } from '../sources/accountPick/useAccountPick';
import { useGatewayLink } from '../sources/paymentGateway/useGatewayLink';
import { deleteClientDetail, getClientDetail, type ClientCompanyRecord } from './clients';
import type { DocumentPreview } from './drafts';
import type { DepositWithdrawalRecord } from './matching';

// Only the lowest call is replaced here, so the refusal passes through the real `expenseCall` and
// `storeCall`, which resolve with it instead of throwing.
jest.mock('#/api/request');
jest.mock('#/ui/toast/showToast');

/**
 * `void` drops what the action returns, so `act` does not wait for the action's own promise; it
 * lets the queued updates run before the next step reads `current`.
 */
const run = (action: () => unknown) => act(async () => void action());
const route = 'costHome';
const documentInfo = { documentId: 7 } as DocumentPreview;
const client = { companyId: 3 } as ClientCompanyRecord;

/**
 * The answer to a `get` holds one empty candidate, so index 0 is the one that can be chosen.
 * `register` is read from `current` after the toggle has settled, so that it comes from the render
 * that knows the choice.
 */
async function link(kindType: number): Promise<void> {
  const pick = await renderSceneHook(() => useAccountPick({ route, kindType, financeId: 9 }));
  await run(() => pick.current.choice.toggle(0));
  await run(pick.current.register);
}

/**
 * Both ways start from the same choice, the bank entry 2 beside the document 7, and part only at
 * the button.
 */
async function settle(way: 'markDone' | 'matchWithDocuments'): Promise<void> {
  const history = await renderSceneHook(() => useUnclassifiedHistory({ documentIds: [7] }));
  await run(() => history.current.choose({ depositWithdrawalHistoryId: 2 } as DepositWithdrawalRecord));
  await run(way === 'markDone' ? history.current.ways.markDone : history.current.matchWithDocuments);
}

/** Each opens its screen and presses its button. */
const changes: Record<string, () => Promise<unknown>> = {
  'the link of a bank account': () => link(0),
  'the link of a card': () => link(1),
  // No dialog is rendered with the hook, so the step itself reports the two events of one: the
  // confirmation, then that it has gone from view.
  async 'the link of the gateway'() {
    const gateway = await renderSceneHook(() => useGatewayLink({ route }));
    await run(() => gateway.current.question.onPressConfirm());
    await run(() => gateway.current.question.onModalHide());
  },
  async 'the record of the business'() {
    const form = await renderSceneHook(() => useOwnBusiness({ route }));
    await run(form.current.save);
  },
  async 'an edited client'() {
    const edit = await renderSceneHook(() => useClientEdit({ clientDetailInfo: client }));
    await run(edit.current.save);
  },
  // This one renders the whole screen, and so finds the button by the name that a screen reader
  // would say.
  async 'the payment terms of a new client'() {
    await renderScene(<ClientPaymentDirectInputScreen route={route} companyId={3} />);
    await run(() => fireEvent.press(screen.getByRole('button', { name: '저장하기' })));
  },
  async 'the removal of a client'() {
    // `useRecordDetail` is given its operations, so the real client calls are passed in, and the
    // refusal reaches it by the usual way.
    const operations = { noun: '거래처', load: () => getClientDetail(3), remove: () => deleteClientDetail(3) };
    const detail = await renderSceneHook(() => useRecordDetail({ ...operations, openEditor: () => {} }));
    await run(detail.current.frame.onRemove);
    await alerts.answer('확인');
  },
  async 'a fixed cost'() {
    const cost = await renderSceneHook(() => useFixedCost({ route, documentInfo }));
    await run(cost.current.save);
  },
  async 'an invoice'() {
    const issue = await renderSceneHook(() => useIssuing({ route, documentInfo }));
    await run(issue.current.publish);
  },
  async 'the cancellation of an invoice'() {
    const revision = await renderSceneHook(() => useRevision({ route, documentInfo }));
    // Takes the first reason without `goesOnAt`; the `!` relies on the list having one.
    await run(() => revision.current.setReason(revisionReasons.find(({ goesOnAt }) => !goesOnAt)!));
    await run(revision.current.revise);
  },
  'the mark on a bank entry': () => settle('markDone'),
  'the match of a bank entry': () => settle('matchWithDocuments'),
};

test.each(Object.keys(changes))('%s is not taken for done when the server says no', async (name) => {
  const sent: string[] = [];
  // Reads succeed, so that each case gets as far as its button; whatever is not a `get` is noted
  // and refused.
  jest.mocked(expenseAPI as jest.Mock).mockImplementation(async (path: string, method: string) => {
    if (method === 'get') return { success: true, response: { accountList: [{}] } };
    sent.push(path);
    // With the code 200.
    return { success: false };
  });
  // Toasts counted in an earlier case would otherwise fail this one.
  jest.mocked(showToast).mockClear();
  await changes[name]!();
  // Without this check a case whose steps send nothing would pass the next line for the wrong
  // reason.
  expect(sent).toHaveLength(1);
  // Puts the calls of the three mocks into one list. Even a bare `pop()` shows up there, as
  // `[[]]`, which does not equal `[]`.
  expect([router.pop, router.popTo, jest.mocked(showToast)].flatMap(({ mock }) => mock.calls)).toEqual([]);
});
