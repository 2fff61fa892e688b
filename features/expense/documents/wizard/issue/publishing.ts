/** Issuing a document, at once or on a later day. */
import { createOrder } from '#/api/order';
import { listOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { dateFormat } from '#/core/time';
import { dateText } from '#/ui/text/dateText';
import { getDocumentDetail } from '../../../service/documents';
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
const isIssuedAs = (state: Partial<IssueState>, other: Partial<IssueState>) =>
  !isDraft(state) &&
  !isDraft(other) &&
  dateText(state.issueDate, dateFormat) === dateText(other.issueDate, dateFormat) &&
  Boolean(state.isRoutine) === Boolean(other.isRoutine);

const recordOf = ({ storeId, documentId }: Pick<DocumentToIssue, 'storeId' | 'documentId'>) =>
  `${storeId}/${documentId}`;

/** An `open` document can be issued anew. What the tax portal has is final, and would stand there twice. */
type Issued = 'open' | 'final' | 'byOthers';

const place = createOrder<PublishOrder, Issued>({
  about: recordOf,
  async send({ documentId, choices }, body) {
    payloadOf(await postPublishDocument(documentId, Object.assign(body, choices)));
    return 'open';
  },
  async look({ documentId, choices, before }, { isSilent: isFirstTry }) {
    const now = required(payloadOf(await getDocumentDetail(documentId, isFirstTry)));
    if (isDraft(now)) return 'absent';
    if (isFirstTry) return now.approvalNum || isDraft(before) ? { arrived: 'byOthers' } : 'absent';
    const isMine = isIssuedAs(now, choices) && !isIssuedAs(before, choices);
    if (isMine) return { arrived: now.approvalNum ? 'final' : 'open' };
    // A repetition that goes on as before has not been ended.
    const goesOn = now.isRoutine && !choices.isRoutine && isIssuedAs(now, before) && !now.approvalNum;
    return goesOn ? 'absent' : 'unclear';
  },
  isShared: true,
});

/** With `issuedOtherwise` the document is out already, by somebody else or as it was before the user changed it. */
async function issue(order: PublishOrder): Promise<'issued' | 'issuedOtherwise' | 'unclear'> {
  const placed = await place(order);
  if (typeof placed === 'string') return 'unclear';
  const { arrived, contents: tried } = placed;
  const isAsWanted =
    tried.contents === order.contents && JSON.stringify(tried.choices) === JSON.stringify(order.choices);
  if (arrived !== 'byOthers' && isAsWanted) return 'issued';
  return arrived === 'open' ? issue({ ...order, before: tried.choices }) : 'issuedOtherwise';
}

function contentsOf({ documentItems, ...preview }: DocumentToIssue): string {
  const { issueType, taxType, purposeType, contractorCompanyName, totalAmount } = preview;
  const items = listOf(documentItems).map(({ documentItemId, quantity, note }) => [documentItemId, quantity, note]);
  return JSON.stringify([issueType, taxType, purposeType, contractorCompanyName, totalAmount, items]);
}

export function publish(document: DocumentToIssue, choices: PublishBody) {
  const { storeId, documentId } = document;
  return issue({ storeId, documentId, contents: contentsOf(document), choices, before: document });
}

/** The choices of a try without an answer. Its step begins again with them: others would issue it a second time. */
export const unansweredChoices = (document: DocumentToIssue) => place.unanswered(recordOf(document))?.choices;

/** For when a document is taken up again by somebody who has just been shown how it stands. */
export const forgetTry = async (documentId: number) =>
  place.forget(recordOf({ storeId: await currentStoreId(), documentId }));
