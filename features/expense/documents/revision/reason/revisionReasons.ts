/** Why an issued invoice is revised, and what follows from each reason. */
import { textOf } from '#/core/serverValues';
import { numberWithCommas } from '#/ui/text/formatText';
import type { DocumentListItem } from '../../../service/documents';
import { expenseIssueType, expensePurposeType, expenseTaxType, type TaxInvoiceEditReason } from '../../documentValues';

export interface RevisionReason {
  editReason: TaxInvoiceEditReason;
  label: string;
  /** Where it differs from the label. */
  tipSubject?: string;
  tip: readonly string[];
  highlights: readonly string[];
  /** The step at which the new document is written on. Without one the server issues it at once. */
  goesOnAt?: 'types' | 'products';
}

const sameDay = '기존 발급한 세금계산서 작성일자와 같은날';

function tipOf(situation: string[], whatIsIssued: string, day: string, highlightedDay = day) {
  return { tip: [...situation, `- ${whatIsIssued}`, `- ${day}로 발급`], highlights: [whatIsIssued, highlightedDay] };
}

export const revisionReasons: readonly [RevisionReason, ...RevisionReason[]] = [
  {
    editReason: 'Mistake',
    label: '기재사항 착오 정정',
    ...tipOf(
      ['- 공급가액, 작성일자, 공급받는자 등록번호 등 필요적', '   기재사항 수정.'],
      '2장 발급 [기존 발급분 취소 1장(자동발급) + 수정분 1장]',
      sameDay,
      `${sameDay}로 발급`,
    ),
    goesOnAt: 'types',
  },
  {
    editReason: 'Duplicate',
    label: '착오에 의한 이중발급',
    ...tipOf(
      ['- 착오에 의한 이중(중복) 발행했거나, 면세분등 발급대상이', '   아닌 세금계산서 취소'],
      '1장 발급 [기존 발급분 취소 1장]',
      sameDay,
    ),
  },
  {
    editReason: 'Change',
    label: '공급가액 변동',
    ...tipOf(
      ['- 기존 발급분에 대해 공급가액이 증가/감소 사유 발생시'],
      '1장 발급 [기존 발급분에 증액 또는 감액한 금액만큼 1장]',
      '변동 사유발생일',
    ),
    goesOnAt: 'products',
  },
  {
    editReason: 'Canceled',
    label: '계약의 해제',
    ...tipOf(['- 계약의 해제(취소)로 재화/용역이 공급되지 않은 경우'], '1장 발급 [기존 발급분 취소]', '계약 해제일'),
  },
  {
    editReason: 'Return',
    label: '환입(반품)',
    tipSubject: '환입',
    ...tipOf(
      ['- 기존 공급한 재화가 환입(반품)되어 공급가액이 감소한 경우'],
      '1장 발급 [기존 발급분 감액(반품할 금액)할 금액 (-)로 작성]',
      '환입(반품)된 날',
    ),
    goesOnAt: 'products',
  },
  {
    editReason: 'AfterCreated',
    label: '내국신용장(Local L/C) 사후개설(전체금액)',
    tipSubject: '내국신용장',
    ...tipOf(
      ['- 내국신용장 등이 사후 개설되어 영세율 세금계산서를 발급'],
      '2장 발급 [개설된 금액만큼 취소 1장 + 영세율 발급 1장]',
      sameDay,
    ),
    goesOnAt: 'types',
  },
];

export function summaryLines(reason: RevisionReason, invoice: Partial<DocumentListItem>): string[] {
  const kinds = [
    invoice.documentType === 'TaxInvoice' && '세금계산서',
    expenseIssueType(invoice.issueType),
    expenseTaxType(invoice.taxType),
    expensePurposeType(invoice.purposeType),
  ];
  return [
    `- 사유 : ${reason.label}`,
    `- 구분 : ${kinds.filter(Boolean).join(', ')}`,
    `- 거래처 : ${textOf(invoice.contractorCompanyName)}`,
    `- 공급가액 : ${invoice.totalAmount ? `${numberWithCommas(invoice.totalAmount)}원` : ''}`,
    `- 발행일 : ${textOf(invoice.issueDate)}`,
    `- 일련번호 : ${textOf(invoice.serialNum)}`,
    `- 승인번호 : ${textOf(invoice.approvalNum)}`,
  ];
}
