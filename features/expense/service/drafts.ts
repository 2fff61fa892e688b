/** Writing a document: the server keeps the draft, and each step of the wizard changes its own part of it. */
import type { Id } from '#/api/clients/endpoint';
import type {
  DocumentClassification,
  DocumentKind,
  DocumentPeriodType,
  DocumentTaxType,
  TaxInvoiceEditReason,
} from '../documents/documentValues';
import { slashlessCall, storeCall } from './storeCall';

export interface DocumentDraft extends DocumentClassification {
  documentId: number;
  documentType: DocumentKind;
  periodType: DocumentPeriodType | null;
}

export type DraftChange =
  DocumentClassification | { contractorId: number } | { trusteeId: number } | { productIds: readonly number[] };

export interface DocumentClientItem {
  companyId: number;
  companyRegNum: string;
  companyInfo: {
    companyName: string;
    registrationNumber: string;
    ownerName: string;
    managerInfo: { managerName: string }[];
  } | null;
}

export interface DocumentClientPage {
  findCompanies: DocumentClientItem[];
  selectedCompany?: DocumentClientItem | null;
}

/** What every row of a product shows. */
export interface ProductLine {
  productName: string;
  description: string;
  unit: string;
  manufacturer: string;
  /** For `expenseImageAddress`. */
  productImage: string | null;
}

export interface DocumentProductChoice extends ProductLine {
  productId: number;
  price: number;
  isRecurring: boolean;
}

export interface DocumentProductPage {
  findProducts: DocumentProductChoice[];
  selectedProducts?: DocumentProductChoice[] | null;
}

export interface DocumentItem extends ProductLine {
  documentItemId: number;
  unitPrice: number;
  /** 0 until it is set. */
  quantity: number;
  taxAmount: number;
  note: string | null;
}

export interface DocumentTotals {
  totalSupplyAmount: number;
  totalTaxAmount: number;
  totalAmount: number;
}

export interface DocumentItems extends DocumentTotals {
  documentItems: DocumentItem[];
}

export type DocumentItemChange = Pick<DocumentItem, 'documentItemId'> &
  Partial<Pick<DocumentItem, 'quantity' | 'note'>>;

export interface DocumentPreview extends DocumentDraft, Omit<DocumentItems, 'totalSupplyAmount'> {
  supplierCompanyName: string;
  contractorCompanyName: string;
  createdDate: string;
  recurringInfo?: { planName: string } | null;
}

export interface PublishBody {
  /** YYYY-MM-DD */
  issueDate: string;
  /** YYYY-MM-DD HH:mm */
  firstIssueDate: string;
  isRoutine: boolean;
  /** A document to send along with the same contents. */
  sameIssueType: 'SalesInvoice' | null;
}

export interface FixedCostBody {
  itemName: string;
  /** A text of digits. */
  amount: string;
  periodType: DocumentPeriodType | null;
  /** ISO 8601, in UTC. */
  chargeDate: string;
}

/** With a bank entry the document is issued for that payment. */
export const postWriteDocument = (body: { documentType: DocumentKind; depositWithdrawalHistoryId?: number }) =>
  storeCall<DocumentDraft>('post', '/documents', body);
export const getDocumentInfo = (documentId: Id) => storeCall<DocumentDraft>('get', `/documents/${documentId}`);
export const patchDocumentInfo = (documentId: Id, body: DraftChange) =>
  storeCall<DocumentDraft>('patch', `/documents/${documentId}`, body);
export const deleteWritingDocument = (documentId: Id) => storeCall('delete', `/documents/${documentId}`);

/** Pages of ten, after the client `indexId`. */
export const writeDocumentClientList = (documentId: Id, keyword = '', indexId: Id | null = null) =>
  slashlessCall<DocumentClientPage>('get', `/documents/${documentId}/companies`, { keyword, indexId });

/** Pages of ten, after the product `indexId`. */
export const writeDocumentProductList = (
  documentId: Id,
  taxType: DocumentTaxType | null,
  keyword = '',
  indexId: Id | null = null,
) => storeCall<DocumentProductPage>('get', `/documents/${documentId}/products`, { taxType, keyword, indexId });

export const getSelectedProductList = (documentId: Id, storeId?: string) =>
  storeCall<DocumentItems>('get', `/documents/${documentId}/items`, undefined, storeId);
export const patchProductInfo = (documentId: Id, body: { documentItems: DocumentItemChange[] }, storeId?: string) =>
  storeCall<DocumentItems>('patch', `/documents/${documentId}/items`, body, storeId);

/** The reply does not say what kind of document it is. */
export const getDocumentPreViewInfo = (documentId: Id) =>
  storeCall<Omit<DocumentPreview, 'documentType'>>('get', `/documents/${documentId}/preview`);

export const postPublishDocument = (documentId: Id, body: PublishBody) =>
  storeCall('post', `/documents/${documentId}/publish`, body);
/** Ends a fixed cost, which is never published. */
export const postFixedCost = (documentId: Id, body: FixedCostBody) =>
  storeCall('post', `/documents/${documentId}/fixed-cost`, body);

/** Begins the revision of an issued invoice; for "Duplicate" and "Canceled" it is issued at once. */
export const postEditPublishedDocument = (documentId: Id, body: { editReason: TaxInvoiceEditReason }) =>
  slashlessCall<DocumentDraft>('post', `/documents/${documentId}/publish-revision`, body);
