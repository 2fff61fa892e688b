/*
 * Drives the detail hook, and once the whole screen, against mocked server calls. `serve` sets
 * what the document read answers, `openDetail` mounts the hook, and the tests then call `modify`
 * or `remove` and look at what the router recorded. The hook reads as soon as it mounts, so an
 * answer that differs from the default must be served before opening. Only the test about coming
 * back from the wizard renders the screen, since it needs the scene to lose and regain the top.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { IsOnTopContext } from '#/core/ownScene';
import { alerts, renderScene, renderSceneHook, router, settle } from '#/testing/scene';
import { getDocumentPDF } from '../../service/documentFile';
import { getDocumentDetail } from '../../service/documents';
import { deleteWritingDocument } from '../../service/drafts';
import type { DocumentStatus } from '../wizard/wizardScenes';
import { ProcessDetailScreen } from './ProcessDetailScreen';
import { useDocumentDetail } from './useDocumentDetail';

// Jest lifts these calls above the imports, so the hook and the tests share the same mocked
// functions.
jest.mock('../../service/documentFile');
jest.mock('../../service/documents');
jest.mock('../../service/drafts');
jest.mock('#/ui/toast/showToast');

const call = (operation: unknown) => operation as jest.Mock;
/**
 * The action's promise is dropped on purpose. `remove` stays pending until its question is
 * answered, so waiting for it here would hang the test before `alerts.answer` is reached.
 */
const run = (action: () => unknown) => act(async () => void action());
const onRefreshMain = jest.fn();

/**
 * This replaces the standing answer for every later read, not just the next one. Rejections queued
 * with `mockRejectedValueOnce` still come first.
 */
function serve(approvalNum: string | null, currentProcess = 100, documentType = 'TaxInvoice') {
  const response = { documentId: 7, documentType, approvalNum, processInfo: { currentProcess, processes: [] } };
  call(getDocumentDetail).mockResolvedValue({ success: true, response });
}
const openDetail = (status?: DocumentStatus) =>
  renderSceneHook(() => useDocumentDetail({ documentId: 7, status, onRefreshMain }));

// The refused PDF is an object, not a string, so the preview fails in these tests and no page has
// to be converted.
beforeEach(() => {
  onRefreshMain.mockClear();
  call(getDocumentPDF).mockResolvedValue({ success: false });
  serve(null);
});

// The page and the record are loaded separately, so the failed page leaves `record` filled, and
// `isBusy` falls once both have settled.
test('a page that cannot be had costs only the preview', async () => {
  const { current } = await openDetail();
  expect(current).toMatchObject({ record: { documentId: 7 }, page: { file: undefined }, isBusy: false });
});

// The last column is the status handed to the wizard. An invoice listed as 'writing' but found at
// step 300 is passed on as 'in-progress', while one listed as 'in-progress' but found at step 100
// becomes 'writing'. The empty approval number counts as none, so step 200 still leads to the
// first process.
test.each([
  ['FixedCost', 'complete', 200, '2026', 'taxBillSecondProcess', undefined],
  ['TaxInvoice', undefined, 300, '2026', 'editTaxBillSecondProcess', undefined],
  ['TaxInvoice', 'writing', 300, '2026', 'editTaxBillSecondProcess', 'in-progress'],
  ['TaxInvoice', 'writing', 200, '', 'taxBillFirstProcess', 'in-progress'],
  ['TaxInvoice', 'in-progress', 100, null, 'taxBillFirstProcess', 'writing'],
] as const)(
  'a %s that was listed as %s, is at step %d and has the approval number "%s" is modified in %s',
  async (kind, listed, step, number, scene, status) => {
    serve(number, step, kind);
    (await openDetail(listed)).current.modify();
    expect(router.open).toHaveBeenCalledWith(scene, expect.objectContaining({ route: 'processDetail' }));
    // Reading the property gives undefined for a missing key too, which is the case for
    // 'FixedCost': its wizard is handed no status.
    expect(router.open.mock.lastCall[1].status).toBe(status);
  },
);

// Coming back to the top triggers a reload, and its failure alone must take the delete button
// away. The old record stays on display, so the button is still called '수정하기'.
test('a draft that was left to the wizard may be issued on the way back, also when it cannot be read again', async () => {
  const shown = (isOnTop: boolean) => (
    <IsOnTopContext value={isOnTop}>
      <ProcessDetailScreen documentId={7} status="writing" />
    </IsOnTopContext>
  );
  const press = (name: string) => run(() => fireEvent.press(screen.getByRole('button', { name })));
  await renderScene(shown(true));
  screen.getByRole('button', { name: '삭제' });
  await press('수정하기');
  screen.rerender(shown(false));
  serve('2026', 300);
  // Only the reload on return fails. The read after it gets the approval number '2026' and step
  // 300.
  call(getDocumentDetail).mockRejectedValueOnce('failed');
  screen.rerender(shown(true));
  await settle();
  expect(screen.queryByRole('button', { name: '삭제' })).toBeNull();

  // This press only reads the record again, which changes the button's name. The next press opens
  // the wizard, so three presses in all give two scenes.
  await press('수정하기');
  await press('수정 발행하기');
  expect(router.open.mock.calls.map(([scene]) => scene)).toEqual(['taxBillFirstProcess', 'editTaxBillSecondProcess']);
});

test.each([
  ['취소', true, 0],
  ['확인', false, 0],
  ['확인', true, 1],
])('deleting, answered with %s and the success %s', async (answer, success, times) => {
  call(deleteWritingDocument).mockResolvedValue({ success });
  await run((await openDetail('writing')).current.remove);
  await alerts.answer(answer);
  // `run` did not wait for the removal, so a timer turn lets its remaining promises finish before
  // the calls are counted.
  await act(() => new Promise((resolve) => setTimeout(resolve, 0)));
  expect(router.pop).toHaveBeenCalledTimes(times);
  expect(onRefreshMain).toHaveBeenCalledTimes(times);
});
