import { getDocumentDetail, getDocumentList } from '../../../frame/service/documents';
import { postEditPublishedDocument } from '../../../frame/service/drafts';
import { reviseOnce } from './reviseOnce';
import { revisionReasons } from './revisionReasons';

jest.mock('../../../frame/service/documents');
jest.mock('../../../frame/service/drafts');

const call = (operation: unknown) => operation as jest.Mock;
const ok = (response?: unknown) => ({ success: true, response });
const reason = (name: string) => revisionReasons.find(({ editReason }) => editReason === name)!;
const invoice = { documentId: 7, approvalNum: 'A', postedDate: '2020-03-05' };
const revision = (documentId: number, originApprovalNum: string, currentProcess = 400) => ({
  documentId,
  originApprovalNum,
  processInfo: { currentProcess },
});

test.each([
  ['has arrived', [revision(9, 'A')], 'Canceled', 1],
  ['has arrived, and another reason is chosen', [revision(9, 'A')], 'Mistake', 1],
  ['left only the revision from before', [], 'Canceled', 2],
  ["is followed by another invoice's revision", [revision(9, 'B')], 'Canceled', 2],
  ['is followed by a draft', [revision(9, 'A', 100)], 'Canceled', 2],
])('a cancellation is sent again only if needed, when the failed try %s', async (_case, added, nextReason, sent) => {
  const content = [revision(8, 'A')];
  call(getDocumentList).mockImplementation(async () => ok({ content, last: true }));
  call(getDocumentDetail).mockImplementation(async (id) => ok(content.find(({ documentId }) => documentId === id)));
  call(postEditPublishedDocument).mockReset().mockRejectedValueOnce('lost').mockResolvedValue(ok());
  await expect(reviseOnce(invoice, reason('Canceled'))).rejects.toBe('lost');
  content.push(...added);

  call(getDocumentList).mockRejectedValueOnce('failed');
  await expect(reviseOnce(invoice, reason(nextReason))).rejects.toBe('failed');
  await expect(reviseOnce(invoice, reason(nextReason))).resolves.toBeUndefined();
  expect(postEditPublishedDocument).toHaveBeenCalledTimes(sent);
});
