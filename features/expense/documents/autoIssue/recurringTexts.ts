/** The lines of a recurring document's row. Each is empty when the record lacks what it tells. */
import { deviceClock } from '#/ui/datePicker/dateReading';
import { dateText } from '#/ui/text/dateText';
import { wholeAmount } from '#/ui/text/wholeAmount';
import type { RecurringDocumentRecord } from '../../service/documents';
import { expenseRoutineType } from '../documentValues';

const monthOf = (date: string | null | undefined) => dateText(date, 'YYYY년 MM월', deviceClock);

export function recurringTexts(record: Partial<RecurringDocumentRecord>) {
  const { registrationNumber, relatedPublishDocument, periodType, periodValue } = record;
  const { totalAmount, totalSupplyAmount, totalTaxAmount } = record;
  const start = monthOf(record.periodStartDate);
  const amounts = [
    totalSupplyAmount && `공급가액 : ${wholeAmount(totalSupplyAmount)}원`,
    totalTaxAmount && `부가세 : ${wholeAmount(totalTaxAmount)}원`,
  ].filter(Boolean);
  return {
    registration: registrationNumber ? `사업자등록번호: ${registrationNumber}` : '',
    period: start ? `기간 : ${start} ~ ${monthOf(record.periodEndDate) || '종료기한 없음'}` : '',
    companion: relatedPublishDocument ? `같은 내역으로 ${relatedPublishDocument} 자동 발행` : '',
    cycle: periodType && periodValue ? `자동 발행주기 : ${expenseRoutineType(periodType)}, ${periodValue}` : '',
    total: totalAmount ? `₩ ${wholeAmount(totalAmount)}` : '',
    amounts: amounts.length > 0 ? `(${amounts.join(', ')})` : '',
  };
}
