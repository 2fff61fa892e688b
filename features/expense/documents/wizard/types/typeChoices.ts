/** What the first step asks for each kind of document, and what it takes for granted. */
import type { DocumentDraft } from '../../../service/drafts';
import { storedChoice } from '../../../frame/storedChoice';
import {
  issueTypeChoices,
  purposeTypeChoices,
  taxTypeChoices,
  type DocumentClassification,
  type ListedDocumentKind,
} from '../../documentValues';

const firstChoices: DocumentClassification = { issueType: 'REVENUE', taxType: 'VAT', purposeType: 'CHARGE' };

const presets: Partial<Record<ListedDocumentKind, Partial<DocumentClassification>>> = {
  CashReceipt: { purposeType: 'RECEIPT' },
  SalesInvoice: { purposeType: null },
  Estimate: { purposeType: null },
  FixedCost: { issueType: 'PURCHASE', purposeType: null },
};

/** What the draft has stored wins over the presets of its kind. */
export function choicesOf(draft: DocumentDraft | undefined): DocumentClassification {
  if (!draft) return firstChoices;
  const preset = { ...firstChoices, ...presets[draft.documentType] };
  return {
    issueType: storedChoice(issueTypeChoices, draft.issueType) ?? preset.issueType,
    taxType: storedChoice(taxTypeChoices, draft.taxType) ?? preset.taxType,
    purposeType: storedChoice(purposeTypeChoices, draft.purposeType) ?? preset.purposeType,
  };
}

export function questionsOf(kind: ListedDocumentKind) {
  const asksIssue = kind !== 'SalesInvoice' && kind !== 'Estimate' && kind !== 'FixedCost';
  const isReceipt = kind === 'CashReceipt';
  return { asksIssue, offersConsignment: !isReceipt, asksPurpose: asksIssue && !isReceipt };
}

export const tips = {
  issue: ['- 매출 : 회사에서 매출이 발생한 경우 고객에게 발행', '- 매입 : 회사에서 구입한 비용에 대해 공급자가 발행'],
  consignment: [
    '- 위수탁 : 제3자(수탁자)가 회사의 권한을 위임받아, 고객',
    '   에게 대신 발행. 예를 들어, 쇼핑몰이나 마트에서 제조사를',
    '   대신해 고객에게 제품을 판매하는 경우 사용',
  ],
  tax: [
    '- 과세 : 일반적인 형태로 VAT 10%',
    '- 영세 : 특정 재화나 용역에 대해 0%의 세율 적용되는',
    '   경우. 주로 수출하는 재화에 적용.',
    '- 면세 : 부가세 납부의무를 면제. 미가공 농산물, 축산물',
    '   수산물이 해당.',
  ],
  purpose: ['- 청구 : 거래대금을 요청하는 세금계산서', '- 영수 : 거래대금을 이미 받았음을 확인하는 세금계산서'],
};
