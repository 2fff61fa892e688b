/** The money that has to reach the service before it pays the staff. */
import {
  getCommonPayrollInfo,
  getSalaryWithDraw,
  getValidationError,
  type PayrollRunHeader,
  type PayrollValidationItem,
  type SalaryWithdrawInfo,
} from '#/api/clients/payrollTransfer';
import { ignoreFailure } from '#/core/failures';
import { recordsOf, required, textOf } from '#/core/serverValues';
import { dateFormat, storeTime } from '#/core/time';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { thisMonthsPeriod } from '../frame/payTexts';
import { PAYROLL_STEP_VALUE } from '../runs/runStatus';
import { readStepStatus } from '../runs/stepStatus';

export interface Deposit {
  run: PayrollRunHeader;
  withdrawal: Partial<SalaryWithdrawInfo>;
  findings: PayrollValidationItem[];
  /** The status of the deposit step, if the service tells it. */
  status?: number;
}

export async function loadDeposit(payrollId: number, processValue: number): Promise<Deposit> {
  const [header, withdrawal, findings, status] = await Promise.all([
    getCommonPayrollInfo(payrollId),
    getSalaryWithDraw(payrollId),
    getValidationError(payrollId, processValue),
    readStepStatus(payrollId, processValue, true).catch(ignoreFailure),
  ]);
  // An order is never placed for a total that the owner has not seen.
  required(withdrawal.response?.view_trd_amt);
  const run = required(header.response);
  return { run, withdrawal: withdrawal.response, findings: recordsOf(findings.response), status };
}

/** What stands there until the deposit is loaded. */
export function emptyDeposit(): Deposit {
  const today = storeTime().format(dateFormat);
  const period = { ...thisMonthsPeriod(), salaryPeriodStartDate: today, salaryPeriodEndDate: today };
  return {
    run: { ...period, firstStaffName: '', staffCount: 0 },
    withdrawal: { salary_withdraw_dday: today },
    findings: [],
  };
}

export function sampleDeposit(): Deposit {
  const period = thisMonthsPeriod();
  const [pay, tax] = [1_749_123, 15_710];
  return {
    run: { ...period, firstStaffName: '김하늘', staffCount: 45 },
    withdrawal: {
      store_id: 0,
      payroll_id: 1092,
      payroll_status: 0,
      register_status: 1,
      withdraw_status: 0,
      rollback_register_enabled: false,
      process_value: PAYROLL_STEP_VALUE.DEPOSIT,
      withdraw_type: 'VIRTUAL_ACCOUNT',
      tax_declare_enabled: true,
      pay_sum: pay,
      withholding_sum: tax,
      view_trd_amt: pay + tax,
      bank_code: '088',
      vact_bank_code: '088',
      vact_bank_name: '신한은행',
      vact_acct_no: '00000000000000',
      vact_account_holder: '샘플상점',
      salary_withdraw_dday: period.salaryPeriodEndDate,
      withholding_dday: period.salaryPeriodEndDate,
    },
    findings: [
      {
        code: '106',
        risk: 'ERROR',
        title: '직원 설정에서 주휴수당이 미지급으로 되어 있습니다.',
        data: ['- sample01(시급직, 재직)'],
      },
      { code: '004', risk: 'ERROR', title: '프로젝트의 진행 기한이 지났습니다.', data: null },
    ],
  };
}

type Withdrawal = Deposit['withdrawal'];

export const isVirtualAccount = ({ withdraw_type }: Withdrawal) => withdraw_type === 'VIRTUAL_ACCOUNT';

export function accountLine(withdrawal: Withdrawal): string {
  const { bank_name, bank_acct_no, vact_bank_name, vact_acct_no, vact_account_holder } = withdrawal;
  return isVirtualAccount(withdrawal)
    ? `입금 가상계좌 : ${textOf(vact_bank_name)} ${textOf(vact_acct_no)}(${textOf(vact_account_holder)})`
    : `출금계좌 : ${textOf(bank_name)} ${textOf(bank_acct_no)}`;
}

export function splitLine({ pay_sum, withholding_sum, tax_declare_enabled }: Withdrawal): string {
  return `(세후급여 : ₩ ${wholeAmount(pay_sum)}${tax_declare_enabled ? `  원천세 : ₩ ${wholeAmount(withholding_sum)}` : ''})`;
}
