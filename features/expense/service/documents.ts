/** The documents of a workplace: their lists, their details, and those that are issued again by themselves. */
import type { Id } from '#/api/clients/endpoint';
import { expenseAPI } from '#/api/request';
import type {
  DocumentClassification,
  DocumentKind,
  DocumentPeriodType,
  ListedDocumentKind,
} from '../documents/documentValues';
import type { DocumentTotals, ProductLine } from './drafts';
import { storeCall, storePath, type ExpenseReply, type Page } from './storeCall';

export interface DocumentProcessStep {
  processSeq: number;
  title: string;
  completeDate: string | null;
}

export interface DocumentProcessInfo {
  /** The `processSeq` of the step that the document is at. */
  currentProcess: number;
  processes: DocumentProcessStep[];
}

/** What lists and the detail both say of a document. Its dates are for `storeTime`. */
export interface DocumentSummary extends DocumentClassification {
  documentId: number;
  documentType: ListedDocumentKind;
  /** The period of repetition in the server's words. */
  periodInfo: string | null;
  isRoutine: boolean;
  issueDate: string | null;
  postedDate: string;
  processInfo: DocumentProcessInfo;
  serialNum?: string | null;
  /** Given by the tax portal once it has the document. */
  approvalNum?: string | null;
}

export interface DocumentListItem extends DocumentSummary {
  contractorCompanyName: string;
  totalAmount: number;
  periodType?: DocumentPeriodType | null;
}

export interface DocumentListQuery {
  status: 'in-progress' | 'complete';
  /** YYYY-MM-DD */
  startDate: string;
  endDate: string;
  /** Null for every kind. */
  documentType: ListedDocumentKind | null;
  /** The last row received; null for the first page. */
  indexId: number | null;
  keyword: string | null;
}

export type Party = 'contractor' | 'supplier' | 'trustee';
/** "Contract" is the server's word for the office line. */
export type PartyContactField = `Manager${'Name' | 'Email' | 'Contract' | 'Phone' | 'Dept'}`;
export type PartyField =
  | 'RegistrationNumber'
  | 'DependentBusinessNumber'
  | 'CompanyName'
  | 'OwnerName'
  | 'Address'
  | 'BusinessType'
  | 'BusinessItem'
  | PartyContactField;

/** The buyer (contractor), the supplier and the trustee of a consignment; only the buyer has a second contact. */
export type DocumentCompanyInfo = Partial<
  Record<`${Party}${PartyField}` | `contractor${PartyContactField}2`, string | null>
>;

export interface DocumentProductInfo extends ProductLine {
  /** The supply amount. */
  price: number;
  quantity: number;
  note: string | null;
}

export interface DocumentRecord extends DocumentSummary {
  /** Of the invoice that this one revises. */
  originApprovalNum: string | null;
  firstIssueDate: string | null;
  companyInfo: DocumentCompanyInfo | null;
  productInfos: DocumentProductInfo[];
}

export interface RecurringDocumentRecord extends Partial<DocumentClassification>, Partial<DocumentTotals> {
  recurringDocumentId: number;
  documentId: number;
  documentType?: DocumentKind;
  companyName?: string;
  registrationNumber?: string;
  /** In words: the document that is issued along with each run. */
  relatedPublishDocument?: string | null;
  periodType?: DocumentPeriodType;
  periodValue?: string | number;
  periodStartDate?: string;
  periodEndDate?: string | null;
  pause?: boolean;
}

export const getDocumentList = (query: DocumentListQuery) =>
  storeCall<Page<DocumentListItem>>('get', '/documents', query);
/** A silent call shows no alert when it fails. */
export const getDocumentDetail = async (documentId: Id, isSilent = false) =>
  expenseAPI<ExpenseReply<DocumentRecord>>(
    await storePath(`/documents/${documentId}/detail`),
    'get',
    undefined,
    false,
    !isSilent,
  );

/** The sales invoices that the tax portal has, which are those that can be revised. */
export const getPublishedDocument = (keyword = '', indexId: Id | null = null) =>
  storeCall<Page<DocumentListItem>>('get', '/documents?hometaxSend=true&purposeType=REVENUE', { keyword, indexId });

/** The page after the row `recurringDocumentId`. */
export const getRecurringDocumentList = (query: { recurringDocumentId: number | null; size: number }) =>
  storeCall<Page<RecurringDocumentRecord>>('get', '/recurring-documents', query);
export const deleteRecurringDocument = (recurringDocumentId: Id) =>
  storeCall('delete', `/recurring-documents/${recurringDocumentId}`);
/** Resumes with `play`, and pauses without. */
export const postRecurringDocumentPause = (recurringDocumentId: Id, play: boolean) =>
  storeCall('post', `/recurring-documents/${recurringDocumentId}/play?play=${play}`);
