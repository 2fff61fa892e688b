/*
 * Pins down what the expense service hands to the request layer: path, method, body and further
 * arguments, compared exactly. Request and download are mocked, so nothing reaches a network,
 * while the chosen store comes from the real `AuthService` and is set before each test.
 */
import { expenseAPI } from '#/api/request';
import { AuthService } from '#/core/storage/AuthService';
import { downloadFile } from '#/platform/download';
import { ExpenseService as service } from './ExpenseService';

jest.mock('#/api/request');
jest.mock('#/platform/download');
// Given by a factory because the download test needs a known folder to find at the start of the
// path.
jest.mock('#/platform/files', () => ({ documentsFolder: () => '/documents' }));

/**
 * A function, not a stored array: clearing the mocks replaces the list of calls, and a kept
 * reference would go stale.
 */
const sent = () => jest.mocked(expenseAPI).mock.calls;

beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(expenseAPI).mockResolvedValue({ success: true });
  // The expected paths contain store 7, and one test switches to 8, so the choice is made afresh
  // each time.
  await AuthService.getInstance().setStoreId(7);
});

// The signature covers the path as it is written, so a slash more or less is a refused call.
test.each<[string, () => Promise<unknown>, unknown[]]>([
  ['clients', () => service.getClientList(), ['v1/expense/stores/7/companies', 'get', { keyword: '', indexId: null }]],
  ['banks', () => service.getBankList(), ['v1/expense/finance/banks', 'get', undefined]],
  ['a product', () => service.deleteProduct(3), ['v1/expense/stores/7/products/3', 'delete', {}]],
  ['a draft', () => service.deleteWritingDocument(42), ['/v1/expense/stores/7/documents/42', 'delete', undefined]],
  ['the sync', () => service.syncHometaxClient(), ['/v1/expense/stores/7/sync/invoice', 'post', null]],
  ['a page', () => service.getDocumentPDF(4, true), ['/v1/expense/stores/7/documents/4/html', 'get', {}, true]],
  [
    'a pause',
    () => service.postRecurringDocumentPause(5, false),
    ['/v1/expense/stores/7/recurring-documents/5/play?play=false', 'post', undefined],
  ],
])('the call for %s', async (_name, call, expected) => {
  await call();
  // Compares the whole list of calls, so a second request fails the test just as a wrong argument
  // does.
  expect(sent()).toEqual([expected]);
});

test('each call goes to the workplace that is chosen when it starts', async () => {
  await service.getBusinessStoreInfo();
  await AuthService.getInstance().setStoreId(8);
  await service.getBusinessStoreInfo();
  // The first path keeps 7 and the second has 8, which shows that the store is read per call and
  // not once at loading.
  expect(sent().map(([path]) => path)).toEqual(['/v1/expense/stores/7', '/v1/expense/stores/8']);
});

test("the server's own PDF is downloaded under the day's name, and a failure gives an empty text", async () => {
  // Echoes folder and name as the saved path, which lets the result reveal what the service passed
  // in.
  jest.mocked(downloadFile).mockImplementationOnce(async ({ folder, name }) => `${folder}/${name}`);
  expect(await service.getDocumentPDF(4)).toEqual({
    fileName: expect.stringMatching(/^Vontrel_REPORT_\d{4}-\d\d-\d\d\.pdf$/),
    path: expect.stringMatching(/^\/documents\/Vontrel/),
  });
  // Holds for one call only, so the default mock is untouched; the rejection must come back as a
  // value and not as a throw.
  jest.mocked(downloadFile).mockRejectedValueOnce(new Error('refused'));
  expect(await service.getDocumentPDF(4)).toBe('');
});
