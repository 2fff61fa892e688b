/** What the expense back end knows of one workplace. Every list and figure that it gives is worked out from this. */
import type {
  DocumentClassification,
  DocumentPeriodType,
  ListedDocumentKind,
  TaxInvoiceEditReason,
} from '#/features/expense/documents/documentValues';
import type { ExpenseBusinessInfo, SignatureImageRecord } from '#/features/expense/service/business';
import type { ClientCompanyRecord } from '#/features/expense/service/clients';
import type { DocumentItem } from '#/features/expense/service/drafts';
import type { DailyHistoryKind, TaxPortalSyncProgress } from '#/features/expense/service/home';
import type { DepositWithdrawalRecord } from '#/features/expense/service/matching';
import type { ProductRecord, RecurringPlanRecord } from '#/features/expense/service/products';
import type { LinkedAccount, TaxPortalAuthInfo } from '#/features/expense/service/sources';

export interface Client extends ClientCompanyRecord {
  /** The business has been given up. */
  isClosed?: boolean;
}

export interface Item extends Omit<DocumentItem, 'taxAmount'> {
  /** None for the one line of a fixed cost or a card approval. */
  productId: number | null;
  plan: RecurringPlanRecord | null;
}

export interface Document extends DocumentClassification {
  documentId: number;
  documentType: ListedDocumentKind;
  /** A planned document waits for its day. */
  state: 'writing' | 'planned' | 'issued';
  /** Copies: what has been issued stays as it was when the client changes or is deleted. */
  client: Client | null;
  trustee: Client | null;
  items: Item[];
  createdDate: string;
  postedDate: string;
  issueDate: string | null;
  firstIssueDate: string | null;
  /** When its payment was seen on a bank account. */
  paidDate: string | null;
  isRoutine: boolean;
  periodType: DocumentPeriodType | null;
  serialNum: string | null;
  approvalNum: string | null;
  revises?: { documentId: number; approvalNum: string | null; reason: TaxInvoiceEditReason };
  /** Taken back by a revision, or the revision that takes one back: it counts nowhere. */
  isVoid?: boolean;
  /** The bank entry that it is written for. */
  bankEntryId?: number;
  /** The HR workplace whose wages this fixed cost is. */
  payrollStoreId?: number;
}

export interface Recurrence {
  recurringDocumentId: number;
  documentId: number;
  withSalesInvoice: boolean;
  periodEndDate: string | null;
  pause: boolean;
}

export interface Account extends LinkedAccount {
  financeId: number;
}

export interface BankEntry extends DepositWithdrawalRecord {
  isClassified: boolean;
}

type IdKind = 'client' | 'product' | 'document' | 'recurrence' | 'bankEntry' | 'account' | 'other';

export interface Books {
  storeId: number;
  business: ExpenseBusinessInfo | null;
  signatures: SignatureImageRecord[];
  taxPortal: TaxPortalAuthInfo | null;
  /** The fetching of invoices, which goes a step further each time it is asked for. */
  sync: TaxPortalSyncProgress | null;
  hasFetchedInvoices: boolean;
  hasCertificate: boolean;
  hasGateway: boolean;
  /** The `financeId` of each card company that has taken the owner's login. */
  cardLogins: number[];
  accounts: Account[];
  baseLines: Record<DailyHistoryKind, number>;
  clients: Client[];
  products: ProductRecord[];
  documents: Document[];
  recurrences: Recurrence[];
  bankEntries: BankEntry[];
  lastIds: Partial<Record<IdKind, number>>;
}

export function emptyBooks(storeId: number): Books {
  return {
    storeId,
    business: null,
    signatures: [],
    taxPortal: null,
    sync: null,
    hasFetchedInvoices: false,
    hasCertificate: false,
    hasGateway: false,
    cardLogins: [],
    accounts: [],
    baseLines: { CASH: 0, CARD: 0 },
    clients: [],
    products: [],
    documents: [],
    recurrences: [],
    bankEntries: [],
    lastIds: {},
  };
}

/** Each kind of record counts from 1, and no id is given twice. */
export function nextId(books: Books, kind: IdKind): number {
  return (books.lastIds[kind] = (books.lastIds[kind] ?? 0) + 1);
}
