/** Which payment belongs to which document. Both lists come in pages of ten; a shorter one is the last. */
import type { DocumentListItem, DocumentListQuery } from './documents';
import { storeCall } from './storeCall';

/** An entry of a bank account. */
export interface DepositWithdrawalRecord {
  depositWithdrawalHistoryId: number;
  type: 'DEPOSIT' | 'WITHDRAWAL';
  bankName?: string;
  accountNum?: string;
  transactionDate: string;
  transactionName: string;
  /** Without a sign. */
  transactionAmount: number;
}

export interface UnclassifiedDocumentQuery extends Omit<DocumentListQuery, 'documentType'> {
  documentTypes: DocumentListQuery['documentType'];
}

/** The bank entries that belong to no document yet. */
export const getUnclassifiedList = (query?: { indexId: number | null; keyword: string }) =>
  storeCall<DepositWithdrawalRecord[]>('get', '/verification/receivable-histories', query);

/** The documents that wait for their payment. */
export const getUnclassifiedDocumentList = (query: UnclassifiedDocumentQuery) =>
  storeCall<DocumentListItem[]>('get', '/verification/unclassified-deposit', query);

export const postMatchDocument = (body: {
  documentIds: readonly number[];
  depositWithdrawalHistoryIds: readonly number[];
}) => storeCall('post', '/documents/document-deposit-mapping', body);

/** Marks bank entries as dealt with, without a document. */
export const putUnclassifiedStatus = (body: { depositWithdrawalHistoryIds: readonly number[] }) =>
  storeCall('put', '/deposit-withdrawal-history/mapping-status', body);
