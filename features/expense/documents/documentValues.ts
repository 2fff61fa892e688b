/** The fixed values by which documents are told apart, and the words for them. These are Korean in every language. */

const kindLabels = {
  TaxInvoice: '전자세금계산서',
  ModifiedTaxInvoice: '수정세금계산서',
  SalesInvoice: '거래명세서',
  SimpleInvoice: '간이명세서',
  CashReceipt: '현금영수증',
  Estimate: '견적서',
  FixedCost: '고정비 지출내역',
};
const shortTitles = { ...kindLabels, TaxInvoice: '세금계산서' };
const firstStepTitles = { ...shortTitles, ModifiedTaxInvoice: '세금계산서', FixedCost: '고정비' };
const issueLabels = { REVENUE: '매출', PURCHASE: '매입', CONSIGNMENT: '위수탁' };
const taxLabels = { VAT: '과세', ZERO: '영세', FREE: '면세' };
const purposeLabels = { RECEIPT: '영수', CHARGE: '청구' };
const periodLabels = { MONTHLY: '매월', ANNUALLY: '매년', WEEKLY: '매주' };

export type DocumentKind = keyof typeof kindLabels;
/** Card approvals stand among the documents, but nobody writes one. */
export type ListedDocumentKind = DocumentKind | 'Card';
export type DocumentIssueType = keyof typeof issueLabels;
export type DocumentTaxType = keyof typeof taxLabels;
export type DocumentPurposeType = keyof typeof purposeLabels;
export type DocumentPeriodType = keyof typeof periodLabels;
export type TaxInvoiceEditReason = 'Mistake' | 'Duplicate' | 'Change' | 'Canceled' | 'Return' | 'AfterCreated';

/** Each is null until it has been chosen. */
export interface DocumentClassification {
  issueType: DocumentIssueType | null;
  taxType: DocumentTaxType | null;
  purposeType: DocumentPurposeType | null;
}

/** Gives the word for a value, and an empty text for what is not in the table. */
function labelsFrom(table: Record<string, string>) {
  const labels = new Map(Object.entries(table));
  return (value: string | null | undefined) => labels.get(value ?? '') ?? '';
}

export const expenseDocumentType = labelsFrom(kindLabels);
/** For the headers of the wizard's steps 2 to 4. */
export const documentShortTitle = labelsFrom(shortTitles);
export const documentFirstStepTitle = labelsFrom(firstStepTitles);
export const expenseIssueType = labelsFrom(issueLabels);
export const expenseTaxType = labelsFrom(taxLabels);
export const expensePurposeType = labelsFrom(purposeLabels);
export const expenseRoutineType = labelsFrom(periodLabels);

export interface Choice<Value> {
  value: Value;
  label: string;
  /** A second line under the label. */
  detail?: string;
}

// In the order in which they are offered; the first is chosen until the draft or the user says otherwise.

export const issueTypeChoices: readonly Choice<DocumentIssueType>[] = [
  { value: 'REVENUE', label: issueLabels.REVENUE },
  { value: 'PURCHASE', label: issueLabels.PURCHASE },
  { value: 'CONSIGNMENT', label: issueLabels.CONSIGNMENT },
];

export const taxTypeChoices: readonly Choice<DocumentTaxType>[] = [
  { value: 'VAT', label: taxLabels.VAT, detail: '(10%)' },
  { value: 'ZERO', label: taxLabels.ZERO, detail: '(0%)' },
  { value: 'FREE', label: taxLabels.FREE, detail: '(세액없음)' },
];

export const purposeTypeChoices: readonly Choice<DocumentPurposeType>[] = [
  { value: 'CHARGE', label: '청구발행' },
  { value: 'RECEIPT', label: '영수발행' },
];
