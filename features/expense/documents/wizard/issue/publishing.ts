/** Issuing a document, at once or on a later day. */
import { createOrder } from '#/api/order';
import { listOf, required } from '#/core/serverValues';
import { dateFormat } from '#/core/time';
import { dateText } from '#/ui/text/dateText';
import { getDocumentDetail, type DocumentRecord } from '../../../service/documents';
import { postPublishDocument, type PublishBody } from '../../../service/drafts';
import { payloadOf } from '../../../service/storeCall';
import { writingProcess } from '../../listKit/processSteps';
import type { DocumentToIssue, IssueState } from '../wizardScenes';

interface PublishOrder extends Pick<DocumentToIssue, 'storeId' | 'documentId'> {
  /** What the document says. */
  contents: string;
  choices: PublishBody;
  /** How it was issued before. */
  before: Partial<IssueState>;
}

const isDraft = ({ processInfo }: Partial<IssueState>) => processInfo?.currentProcess === writingProcess;

/** Others issue documents too: only the day and the repetition tell whose order it was. */
const isIssuedAs = (state: Partial<IssueState>, { issueDate, isRoutine }: PublishBody) =>
  !isDraft(state) && dateText(state.issueDate, dateFormat) === issueDate && Boolean(state.isRoutine) === isRoutine;

const recordOf = ({ storeId, documentId }: Pick<DocumentToIssue, 'storeId' | 'documentId'>) =>
  `${storeId}/${documentId}`;

/** What the tax portal has carries its approval number. */
const place = createOrder<PublishOrder, Pick<DocumentRecord, 'approvalNum'>>({
  about: recordOf,
  async send({ documentId, choices }, body) {
    payloadOf(await postPublishDocument(documentId, Object.assign(body, choices)));
    return {};
  },
  async look({ documentId, choices, before }) {
    const now = required(payloadOf(await getDocumentDetail(documentId)));
    if (isDraft(now)) return 'absent';
    return isIssuedAs(now, choices) && !isIssuedAs(before, choices) ? { arrived: now } : 'unclear';
  },
});

function contentsOf({ documentItems, ...preview }: DocumentToIssue): string {
  const { issueType, taxType, purposeType, contractorCompanyName, totalAmount } = preview;
  const items = listOf(documentItems).map(({ documentItemId, quantity, note }) => [documentItemId, quantity, note]);
  return JSON.stringify([issueType, taxType, purposeType, contractorCompanyName, totalAmount, items]);
}

/**
 * With `issuedOtherwise` an earlier try has arrived, and the tax portal has the document as it was before the user changed
 * it or its day. It can only be revised.
 */
export async function publish(document: DocumentToIssue, choices: PublishBody) {
  const { storeId, documentId } = document;
  const order = { storeId, documentId, contents: contentsOf(document), choices, before: document };
  const placed = await place(order);
  if (typeof placed === 'string') return placed;
  const { contents, choices: issued } = placed.contents;
  if (contents === order.contents && JSON.stringify(issued) === JSON.stringify(choices)) return placed;
  return placed.arrived.approvalNum ? 'issuedOtherwise' : place({ ...order, before: issued });
}

/** The choices of a try without an answer. Its step begins again with them: others would issue it a second time. */
export const unansweredChoices = (document: DocumentToIssue) => place.unanswered(recordOf(document))?.choices;
