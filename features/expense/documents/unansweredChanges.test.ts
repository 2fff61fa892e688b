import { act } from '@testing-library/react-native';
import { popScene } from '#/core/scenes';
import { alerts, renderSceneHook, router, settle } from '#/testing/scene';
import { deleteRecurringDocument, getDocumentDetail, getRecurringDocumentList } from '../service/documents';
import * as drafts from '../service/drafts';
import { getUnclassifiedList, postMatchDocument, putUnclassifiedStatus } from '../service/matching';
import { useAutoIssueDocuments } from './autoIssue/useAutoIssueDocuments';
import { useDocumentDetail } from './detail/useDocumentDetail';
import { useFixedCost } from './fixedCost/useFixedCost';
import { useDocumentMatching } from './matching/useDocumentMatching';
import { revisionReasons } from './revision/reason/revisionReasons';
import { useRevision } from './revision/reason/useRevision';
import { useUnclassifiedHistory } from './unclassified/useUnclassifiedHistory';
import { useIssuing } from './wizard/issue/useIssuing';

jest.mock('../service/documentFile');
jest.mock('../service/documents');
jest.mock('../service/drafts');
jest.mock('../service/matching');

const call = (operation: unknown) => operation as jest.Mock;
const ok = (response: unknown) => ({ success: true, response });
const run = (action: () => unknown) => act(async () => void action());

const onRefresh = jest.fn();
const documentInfo = { documentId: 7, documentType: 'TaxInvoice' } as drafts.DocumentPreview;
const wizard = { route: 'processDetail', documentInfo, onRefresh } as const;
const entry = { depositWithdrawalHistoryId: 3 };
const cancellation = revisionReasons.find(({ editReason }) => editReason === 'Canceled')!;

beforeEach(() => {
  onRefresh.mockReset();
  call(getDocumentDetail).mockResolvedValue(ok({ productInfos: [] }));
  call(getUnclassifiedList).mockResolvedValue(ok([entry]));
  for (const change of [...Object.values(drafts), postMatchDocument, putUnclassifiedStatus])
    if (jest.isMockFunction(change)) call(change).mockRejectedValue('offline');
});

const screens = {
  async 'an issued invoice'() {
    const step = await renderSceneHook(() => useIssuing(wizard));
    await run(step.current.publish);
  },
  async 'a cancelled invoice'() {
    const step = await renderSceneHook(() => useRevision(wizard));
    await run(() => step.current.setReason(cancellation));
    await run(step.current.revise);
  },
  async 'a fixed cost'() {
    const cost = await renderSceneHook(() => useFixedCost(wizard));
    await run(cost.current.save);
  },
  async 'a deleted draft'() {
    const detail = await renderSceneHook(() => useDocumentDetail({ documentId: 7, onRefreshMain: onRefresh }));
    await run(detail.current.remove);
    await alerts.answer('확인');
  },
  async 'a bank entry marked as done'() {
    const history = await renderSceneHook(() => useUnclassifiedHistory({ onRefreshMain: onRefresh }));
    await run(history.current.ways.markDone);
  },
};

test.each(Object.entries(screens))('the scene below hears of %s, though no answer has come', async (_what, change) => {
  await change();
  expect(onRefresh).not.toHaveBeenCalled();
  await act(async () => popScene());
  await act(() => new Promise((resolve) => setTimeout(resolve, 0)));
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test.each([
  [
    'documents with a bank entry',
    async () => {
      const props = { depositWithdrawal: entry as never, onRefreshMain: onRefresh };
      const { current } = await renderSceneHook(() => useDocumentMatching(props));
      return current.matchWithEntry;
    },
  ],
  [
    'bank entries with a document',
    async () => {
      const props = { documentIds: [7], modifyItem: onRefresh };
      const { current } = await renderSceneHook(() => useUnclassifiedHistory(props));
      return current.matchWithDocuments;
    },
  ],
])('after a match of %s without an answer the lists tell, and it is not made twice', async (_what, open) => {
  call(postMatchDocument).mockClear();
  const match = await open();
  await run(match);
  await run(match);
  await act(() => new Promise((resolve) => setTimeout(resolve, 0)));
  expect([postMatchDocument, router.pop, onRefresh].map((one) => call(one).mock.calls.length)).toEqual([1, 1, 1]);
});

test('a recurring document that was deleted without an answer leaves its list', async () => {
  const page = (content: object[]) => ok({ content, last: true });
  call(getRecurringDocumentList).mockResolvedValueOnce(page([{ recurringDocumentId: 1 }]));
  const tab = await renderSceneHook(useAutoIssueDocuments);
  call(getRecurringDocumentList).mockResolvedValue(page([]));
  call(deleteRecurringDocument).mockRejectedValue('offline');
  await run(() => tab.current.rowActions.remove(tab.current.list.rows[0]!));
  await settle();
  expect(tab.current.list.rows).toEqual([]);
});
