/** The scenes by which a document is written or revised, and what each hands to the next. */
import type { SceneKey } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { tell } from '#/ui/alerts';
import type { DocumentListItem, DocumentRecord } from '../../service/documents';
import type { DocumentDraft, DocumentPreview } from '../../service/drafts';
import { payloadOf, type ExpenseReply } from '../../service/storeCall';

/** All that a step needs to know of the draft; the rest is read from the server. */
export type DraftReference = Pick<DocumentListItem, 'documentId' | 'documentType'>;

/** As the detail that opened the wizard saw the document. */
export type DocumentStatus = 'writing' | 'in-progress' | 'complete';

export interface WizardProps<Info = DraftReference> {
  /** The scene to return to at the end. */
  route: SceneKey;
  documentInfo: Info;
  /** The opener's reload, called at the end. */
  onRefresh?: () => unknown;
  /** The document is to be issued again by itself, and the last step leaves no choice about that. */
  isRoutine?: boolean;
}

/** How a document has been issued or reserved so far. */
export type IssueState = Pick<DocumentRecord, 'issueDate' | 'firstIssueDate' | 'isRoutine' | 'processInfo'>;

export interface DocumentToIssue extends DocumentPreview, Partial<IssueState> {
  /** Its workplace. */
  storeId?: string;
}

declare module '#/core/scenes' {
  interface SceneProps {
    taxBillFirstProcess: WizardProps & { status?: DocumentStatus };
    taxBillSecondProcess: Omit<WizardProps, 'onRefresh'> & {
      /** Handed on as `onRefresh`. */
      onRefreshMain?: () => unknown;
      isFixedCost?: boolean;
      /** This pass chooses the trustee. */
      isConsignment?: boolean;
    };
    fixedCostProcess: Omit<WizardProps<DocumentDraft>, 'isRoutine'>;
    taxBillThirdProcess: WizardProps;
    taxBillFourthProcess: WizardProps;
    taxBillFifthProcess: WizardProps;
    taxBillSixthProcess: WizardProps<DocumentToIssue>;
    editTaxBillSecondProcess: Omit<WizardProps<DraftReference & Partial<DocumentListItem>>, 'isRoutine'> & {
      status?: DocumentStatus;
    };
  }
}

/** The draft that a reply brings. Without its id no further step could be taken. */
export function draftIn(reply: ExpenseReply<DocumentDraft>): DocumentDraft {
  const draft = required(payloadOf(reply));
  required(draft.documentId);
  return draft;
}

/** For when the server does not show whether an order has arrived. The opener then shows what the server has. */
export const tellUnclear = () =>
  void tell('앞서 보낸 요청이 처리되었는지 확인할 수 없습니다. 상세내역에서 서류를 확인한 뒤 다시 시도해주세요.');
