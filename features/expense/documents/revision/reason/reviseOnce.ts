/** A cancellation whose answer is lost looks like one that failed. Before another try the server is asked which it was. */
import { recordsOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { storeTime } from '#/core/time';
import { getDocumentDetail, getDocumentList, type DocumentListItem } from '../../../frame/service/documents';
import { postEditPublishedDocument, type DocumentDraft } from '../../../frame/service/drafts';
import { idsInPages } from '../../../frame/service/idsInPages';
import { payloadOf } from '../../../frame/service/storeCall';
import { writingProcess } from '../../listKit/processSteps';
import { draftIn } from '../../wizard/wizardScenes';
import type { RevisionReason } from './revisionReasons';

type Invoice = Pick<DocumentListItem, 'documentId'> & Partial<DocumentListItem>;

// The revisions that there were before each failed try. Outlasts the screen, since the user may leave and come again.
const failedTries = new Map<string, { startDate: string; older: number[] }>();

/** A cancellation bears the day of its invoice, or today's. A day more on each side allows for the server's zone. */
function earliestDayOf({ postedDate }: Invoice): string {
  const posted = storeTime(postedDate ?? null);
  return (posted.isBefore(storeTime()) ? posted : storeTime()).subtract(1, 'day').format('YYYY-MM-DD');
}

async function revisionsSince(startDate: string): Promise<number[]> {
  const endDate = storeTime().add(1, 'day').format('YYYY-MM-DD');
  const query = { startDate, endDate, documentType: 'ModifiedTaxInvoice', keyword: null } as const;
  const listed = (status: 'in-progress' | 'complete') =>
    idsInPages(async (after) => {
      const page = required(payloadOf(await getDocumentList({ ...query, status, indexId: after ?? null })));
      const rows = recordsOf(page.content).map(({ documentId }) => documentId);
      return { rows, next: page.last ? undefined : rows.at(-1) };
    });
  // In the order in which a document passes them, so that none slips through between the two.
  return [...(await listed('in-progress')), ...(await listed('complete'))];
}

async function hasArrived(invoice: Invoice, { startDate, older }: { startDate: string; older: number[] }) {
  for (const id of await revisionsSince(startDate)) {
    if (older.includes(id)) continue;
    const { originApprovalNum, processInfo } = required(payloadOf(await getDocumentDetail(id)));
    const isIssued = processInfo?.currentProcess !== writingProcess;
    if (isIssued && originApprovalNum && originApprovalNum === invoice.approvalNum) return true;
  }
  return false;
}

/** Gives the draft that is still to be written, or nothing when the invoice has been cancelled, now or by the last try. */
export async function reviseOnce(
  invoice: Invoice,
  { editReason, goesOnAt }: RevisionReason,
): Promise<DocumentDraft | undefined> {
  const key = `${await currentStoreId()}/${invoice.documentId}`;
  const failed = failedTries.get(key);
  const isCancelled = failed !== undefined && (await hasArrived(invoice, failed));
  failedTries.delete(key);
  if (isCancelled) return undefined;

  const post = () => postEditPublishedDocument(invoice.documentId, { editReason });
  if (goesOnAt) return draftIn(await post());

  const startDate = earliestDayOf(invoice);
  failedTries.set(key, failed ?? { startDate, older: await revisionsSince(startDate) });
  payloadOf(await post());
  failedTries.delete(key);
  return undefined;
}
