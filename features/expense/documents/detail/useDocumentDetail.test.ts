/*
 * Checks the detail hook without a screen: what it loads, which scene `modify` opens and when
 * `remove` leaves. Each test sets the server's answers, opens document 7 through `openDetail` and
 * acts on the returned functions. Opening a scene and leaving are judged by the calls the router
 * recorded.
 */
import { act } from '@testing-library/react-native';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { getDocumentPDF } from '../../frame/service/documentFile';
import { getDocumentDetail } from '../../frame/service/documents';
import { deleteWritingDocument } from '../../frame/service/drafts';
import type { DocumentStatus } from '../wizard/wizardScenes';
import { useDocumentDetail } from './useDocumentDetail';

// Each path must lead to the same module as the import above it, or `call` would be given a real
// function that has no `mockResolvedValue`.
jest.mock('../../frame/service/documentFile');
jest.mock('../../frame/service/documents');
jest.mock('../../frame/service/drafts');
jest.mock('#/ui/toast/showToast');

const call = (operation: unknown) => operation as jest.Mock;
/**
 * Whatever the action returns is dropped, so a removal that waits for its question does not block
 * the test.
 */
const run = (action: () => unknown) => act(async () => void action());
const onRefreshMain = jest.fn();

/**
 * The record carries no `processInfo`, so nothing in it tells which step the document has reached.
 */
function serve(approvalNum: string | null, documentType = 'TaxInvoice') {
  call(getDocumentDetail).mockResolvedValue({ success: true, response: { documentId: 7, documentType, approvalNum } });
}
const openDetail = (status?: DocumentStatus) =>
  renderSceneHook(() => useDocumentDetail({ documentId: 7, status, onRefreshMain }));

// `onRefreshMain` is shared by all tests, and its calls would otherwise add up from one to the
// next.
beforeEach(() => {
  onRefreshMain.mockClear();
  call(getDocumentPDF).mockResolvedValue({ success: false });
  serve(null);
});

test('a page that cannot be had costs only the preview', async () => {
  const { current } = await openDetail();
  expect(current).toMatchObject({ record: { documentId: 7 }, page: { file: undefined }, isBusy: false });
});

// `as const` keeps the statuses as literals. Widened to string they would not fit the parameter of
// `openDetail`.
test.each([
  ['FixedCost', 'complete', '2026', 'taxBillSecondProcess'],
  ['TaxInvoice', undefined, '2026', 'editTaxBillSecondProcess'],
  ['TaxInvoice', 'writing', '2026', 'taxBillFirstProcess'],
  ['TaxInvoice', 'in-progress', '', 'taxBillFirstProcess'],
] as const)('a %s that is %s with the approval number "%s" is modified in %s', async (kind, status, number, scene) => {
  serve(number, kind);
  (await openDetail(status)).current.modify();
  // Only the scene and the `route` are compared; the other properties handed over are left open.
  expect(router.open).toHaveBeenCalledWith(scene, expect.objectContaining({ route: 'processDetail' }));
});

test('a draft that was published from here is revised next time, even when the reload failed', async () => {
  const detail = await openDetail('writing');
  detail.current.modify();
  serve('2026');
  // The single rejection is used up before the standing answer '2026', so the first read after
  // this line fails and the second succeeds.
  call(getDocumentDetail).mockRejectedValueOnce('failed');
  // The callback is taken from the recorded router call and run by hand, in place of the wizard.
  await run(router.open.mock.lastCall[1].onRefresh);
  expect(detail.current.status).toBe('in-progress');
  expect(onRefreshMain).toHaveBeenCalledTimes(1);

  await run(detail.current.modify);
  await run(detail.current.modify);
  // `modify` is called three times but two scenes are expected, so one of the last two calls must
  // open nothing.
  expect(router.open.mock.calls.map(([scene]) => scene)).toEqual(['taxBillFirstProcess', 'editTaxBillSecondProcess']);
});

// Leaving and refreshing are expected together or not at all, and only after a confirmed deletion
// that succeeded.
test.each([
  ['취소', true, 0],
  ['확인', false, 0],
  ['확인', true, 1],
])('deleting, answered with %s and the success %s', async (answer, success, times) => {
  call(deleteWritingDocument).mockResolvedValue({ success });
  await run((await openDetail('writing')).current.remove);
  await alerts.answer(answer);
  expect(router.pop).toHaveBeenCalledTimes(times);
  expect(onRefreshMain).toHaveBeenCalledTimes(times);
});
