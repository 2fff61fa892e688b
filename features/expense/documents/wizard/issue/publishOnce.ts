/** A publish whose answer is lost looks like one that failed. Before another try the server is asked which it was. */
import { required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { getDocumentDetail } from '../../../frame/service/documents';
import { postPublishDocument, type PublishBody } from '../../../frame/service/drafts';
import { payloadOf } from '../../../frame/service/storeCall';
import { writingProcess } from '../../listKit/processSteps';

interface Standing {
  isDraft: boolean;
  /** The tax portal has it. */
  isApproved: boolean;
}

// Outlasts the screen, since the user may go a step back and come again.
const failedTries = new Map<string, { before: Standing; order: string }>();

async function standingOf(documentId: number): Promise<Standing> {
  const { processInfo, approvalNum } = required(payloadOf(await getDocumentDetail(documentId)));
  return { isDraft: !processInfo || processInfo.currentProcess === writingProcess, isApproved: Boolean(approvalNum) };
}

/** `isNew` says that the document was begun for this run of the wizard, and so is known to be a draft. */
export async function publishOnce(documentId: number, body: PublishBody, isNew: boolean): Promise<void> {
  const key = `${await currentStoreId()}/${documentId}`;
  const order = JSON.stringify([body.issueDate, body.isRoutine, body.sameIssueType]);
  const failed = failedTries.get(key);
  const now = isNew && !failed ? { isDraft: true, isApproved: false } : await standingOf(documentId);

  // Until the tax portal has it, a document can be published again with other choices.
  const hasArrived =
    failed !== undefined &&
    ((now.isApproved && !failed.before.isApproved) ||
      (failed.before.isDraft && !now.isDraft && failed.order === order));
  if (!hasArrived) {
    failedTries.set(key, { before: now, order });
    payloadOf(await postPublishDocument(documentId, body));
  }
  failedTries.delete(key);
}
