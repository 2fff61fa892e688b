/** The lines of a recurring document's row. Each is empty when the record lacks what it tells. */
import { deviceClock } from '#/ui/datePicker/dateReading';
import type { RecurringDocumentRecord } from '../../frame/service/documents';
import { expenseRoutineType } from '../documentValues';
import { dateText } from '../listKit/processSteps';
import { amountText } from '../wizard/rowTexts';

const monthOf = (date: string | null | undefined) => dateText(date, 'YYYY년 MM월', deviceClock);

export function recurringTexts(record: Partial<RecurringDocumentRecord>) {
  const { registrationNumber, relatedPublishDocument, periodType, periodValue } = record;
  const { totalAmount, totalSupplyAmount, totalTaxAmount } = record;
  const start = monthOf(record.periodStartDate);
  const amounts = [
    totalSupplyAmount && `공급가액 : ${amountText(totalSupplyAmount)}원`,
    totalTaxAmount && `부가세 : ${amountText(totalTaxAmount)}원`,
  ].filter(Boolean);
  return {
    registration: registrationNumber ? `사업자등록번호: ${registrationNumber}` : '',
    period: start ? `기간 : ${start} ~ ${monthOf(record.periodEndDate) || '종료기한 없음'}` : '',
    companion: relatedPublishDocument ? `같은 내역으로 ${relatedPublishDocument} 자동 발행` : '',
    cycle: periodType && periodValue ? `자동 발행주기 : ${expenseRoutineType(periodType)}, ${periodValue}` : '',
    total: totalAmount ? `₩ ${amountText(totalAmount)}` : '',
    amounts: amounts.length > 0 ? `(${amounts.join(', ')})` : '',
  };
}
