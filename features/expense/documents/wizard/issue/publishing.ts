/** Issuing a document, at once or on a later day. */
import { createOrder } from '#/api/order';
import { isRefused } from '#/api/refusals';
import { listOf, required } from '#/core/serverValues';
import { getDocumentDetail } from '../../../service/documents';
import { postPublishDocument, type DocumentPreview, type PublishBody } from '../../../service/drafts';
import { payloadOf } from '../../../service/storeCall';
import { writingProcess } from '../../listKit/processSteps';

interface PublishOrder {
  documentId: number;
  /** What the document says. */
  contents: string;
  choices: PublishBody;
}

/** The newest try that was not accepted. Its step can be left and opened again. */
let tried: (PublishOrder & { body: object }) | undefined;
const unanswered = () => (tried && !isRefused(tried.body) ? tried : undefined);

/**
 * The document that had been issued before the wizard took it up, or may have been by an order without an answer. That
 * it stands as issued then proves no later order.
 */
let reissuedId: number | undefined;

/** For when the wizard takes up a document whose state has just been shown to the user. */
export function takeUp(documentId: number, isDraft: boolean): void {
  tried = undefined;
  reissuedId = isDraft ? undefined : documentId;
}

const place = createOrder<PublishOrder, void>({
  async send(order, body) {
    const { documentId, choices } = order;
    if (documentId === unanswered()?.documentId) reissuedId = documentId;
    tried = { ...order, body };
    payloadOf(await postPublishDocument(documentId, Object.assign(body, choices)));
    tried = undefined;
  },
  async look({ documentId }) {
    const { processInfo } = required(payloadOf(await getDocumentDetail(documentId)));
    const wasDraft = documentId !== reissuedId;
    const isDraft = processInfo?.currentProcess === writingProcess;
    takeUp(documentId, isDraft);
    if (isDraft) return 'absent';
    return wasDraft && processInfo ? { arrived: undefined } : 'unclear';
  },
});

function contentsOf({ documentId, documentItems, ...preview }: DocumentPreview): string {
  const { issueType, taxType, purposeType, contractorCompanyName, totalAmount } = preview;
  const items = listOf(documentItems).map(({ documentItemId, quantity, note }) => [documentItemId, quantity, note]);
  return JSON.stringify([documentId, issueType, taxType, purposeType, contractorCompanyName, totalAmount, items]);
}

export const publish = (preview: DocumentPreview, choices: PublishBody) =>
  place({ documentId: preview.documentId, contents: contentsOf(preview), choices });

/** The choices of a try without an answer. Its step begins again with them: others would issue it a second time. */
export const unansweredChoices = (preview: DocumentPreview) =>
  unanswered()?.contents === contentsOf(preview) ? unanswered()?.choices : undefined;
