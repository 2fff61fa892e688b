/** What is to be filed and paid for a run, and how far that has come. */
import {
  getAdditTaxAmount,
  getTaxBankInfo,
  getTaxDDate,
  getTotalTaxAmount,
  type TaxAmounts,
} from '#/api/clients/payrollTax';
import { getCommonPayrollInfo } from '#/api/clients/payrollTransfer';
import type { Trace } from '#/api/order';
import { numberOf, required, textOf } from '#/core/serverValues';
import { dateFormat, storeTime } from '#/core/time';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { thisMonthsPeriod, type PayPeriod } from '../../frame/payTexts';
import { PAYROLL_STEP_STATUS } from '../../runs/runStatus';
import { readStepStatus, traceInStep } from '../../runs/stepStatus';
import { amountsBy, taxes, taxNames } from '../taxKinds';

const { NOT_STARTED, LOCAL_RETURN_DUE, TAX_TO_PAY, ERROR } = PAYROLL_STEP_STATUS;

export interface TaxBill {
  period: PayPeriod;
  status: number;
  /** The last try has failed. */
  hasError?: boolean;
  /** Without the penalties, which the total includes. */
  amounts: TaxAmounts;
  penalty: number;
  total: number;
  bankName: string;
  /** Empty while there is none. */
  account: string;
  isVirtualAccount: boolean;
  dueDate: string;
}

export async function loadTaxBill(payrollId: number, processValue: number): Promise<TaxBill> {
  const replies = await Promise.all([
    getCommonPayrollInfo(payrollId),
    getTotalTaxAmount(payrollId),
    getAdditTaxAmount(payrollId),
    getTaxDDate(payrollId),
    getTaxBankInfo(payrollId),
    readStepStatus(payrollId, processValue),
  ]);
  const all = required(replies[1].response);
  const penalties = required(replies[2].response);
  const bank = required(replies[4].data);
  const { yyyyMm, salaryPeriodStartDate, salaryPeriodEndDate } = required(replies[0].response);
  return {
    period: { yyyyMm: required(yyyyMm), salaryPeriodStartDate, salaryPeriodEndDate },
    status: required(replies[5]),
    amounts: amountsBy((tax) => numberOf(all[tax]) - numberOf(penalties[tax])),
    penalty: numberOf(penalties.withholdingSum),
    total: numberOf(required(all.withholdingSum)),
    bankName: textOf(bank.bankName),
    account: textOf(bank.account),
    isVirtualAccount: !bank.isFirmBanking,
    dueDate: textOf(required(replies[3].response)),
  };
}

export function sampleTaxBill(status: number): TaxBill {
  return {
    period: thisMonthsPeriod(),
    status,
    amounts: amountsBy((tax) => (tax === 'employeeAmount' ? 1000 : 0)),
    penalty: 1260,
    total: 2260,
    bankName: '신한은행',
    account: '110000000000',
    isVirtualAccount: false,
    dueDate: storeTime().endOf('month').add(5, 'day').format(dateFormat),
  };
}

export function breakdownLine({ amounts, penalty }: Pick<TaxBill, 'amounts' | 'penalty'>): string {
  const parts = [...taxes.map((tax) => [taxNames[tax], amounts[tax]] as const), ['가산세액', penalty] as const]
    .filter(([, amount]) => amount > 0)
    .map(([name, amount]) => `${name}:  ₩ ${wholeAmount(amount)}`);
  return parts.length > 0 ? `(${parts.join('  ')})` : '';
}

type Standing = Pick<TaxBill, 'status'> & Partial<Pick<TaxBill, 'account' | 'isVirtualAccount'>>;

/** The owner pays into the virtual account by their own bank: there is nothing more to order. */
export const awaitsDeposit = ({ status, isVirtualAccount, account }: Standing) =>
  status === TAX_TO_PAY && Boolean(isVirtualAccount && account);

/** The payment stands once the step is done, or has an account to pay into. */
export async function lookForPayment(payrollId: number, step: number, isSilent: boolean): Promise<Trace<unknown>> {
  const status = await readStepStatus(payrollId, step, isSilent);
  if (status !== TAX_TO_PAY) return traceInStep(status);
  const { isFirmBanking, account } = required((await getTaxBankInfo(payrollId, isSilent)).data);
  return account && !isFirmBanking ? { arrived: account } : 'absent';
}

export function buttonText({ status, isVirtualAccount, account }: Standing): string {
  if (status === NOT_STARTED) return '원천세 신고하기';
  if (status === LOCAL_RETURN_DUE) return '지방세 신고하기';
  if (status === ERROR) return '확인';
  const lacksAccount = status === TAX_TO_PAY && isVirtualAccount && !account;
  return lacksAccount ? '가상계좌 생성' : '본트렐로 입급하기';
}
