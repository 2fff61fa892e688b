/** The transfers of a run's wages, and where each of them stands. */
import {
  getCommonPayrollInfo,
  getSalaryWithDraw,
  getTransferInfo,
  type PayrollRunHeader,
  type TransferStaffItem,
} from '#/api/clients/payrollTransfer';
import { recordsOf, required, textOf } from '#/core/serverValues';
import { dateFormat, storeTime } from '#/core/time';
import { payrollStoreIdText } from '#/domain/payroll/payrollIds';
import { payBasisNames } from '#/domain/staff/employmentNames';
import type { Tone } from '../frame/payrollColors';
import { thisMonthsPeriod } from '../frame/payTexts';

export interface Transfer {
  run: PayrollRunHeader;
  total: number;
  /**
   * Display text in both cases: the server's date, or a locally formatted one in the empty and
   * sample transfers.
   */
  plannedDate: string;
  staff: TransferStaffItem[];
}

export async function loadTransfer(payrollId: number): Promise<Transfer> {
  const storeId = await payrollStoreIdText();
  // The store id had to come first because getTransferInfo needs it. The three requests then run
  // together, and if one fails the whole load rejects, so a Transfer is never half filled.
  const [header, transfers, withdrawal] = await Promise.all([
    getCommonPayrollInfo(payrollId),
    getTransferInfo(storeId, payrollId),
    getSalaryWithDraw(payrollId),
  ]);
  // The total is the server's pay_sum for the run, not a sum over the staff rows.
  const { pay_sum, salary_withdraw_dday } = required(withdrawal.response);
  return {
    run: required(header.response),
    total: pay_sum,
    plannedDate: textOf(salary_withdraw_dday),
    staff: recordsOf(transfers.data),
  };
}

/** What stands there until the transfers are loaded. */
export const emptyTransfer = (): Transfer => ({
  run: { ...thisMonthsPeriod(), firstStaffName: '', staffCount: 0 },
  total: 0,
  plannedDate: storeTime().endOf('month').add(5, 'day').format(dateFormat),
  staff: [],
});

export function sampleTransfer(): Transfer {
  // Fields that both sample people share. send_status is false, so each chip shows the state of
  // the account: 3 reads as expired and 0 as not registered.
  const unpaid = {
    retire_date: null,
    department: null,
    position: null,
    send_status: false,
    payment_account: null,
    payment_salary: 100_000,
    profile_img_url: null,
  };
  // The total and staffCount are fixed figures, not derived from the two rows, whose wages add up
  // to 2,668,750. plannedDate comes from emptyTransfer, five days after the month's end: in
  // December 2026 that is 5 January 2027.
  return {
    ...emptyTransfer(),
    run: { ...thisMonthsPeriod(), firstStaffName: '김하늘', staffCount: 5 },
    total: 15_000_000,
    staff: [
      {
        ...unpaid,
        staff_name: '김하늘',
        staff_num: '1',
        join_date: '2022-01-03',
        income_type: 1,
        salary_type: 2,
        pay_sum: 2_568_750,
        zorvel_account_regist_status: 3,
      },
      {
        ...unpaid,
        staff_name: '이바다',
        staff_num: '31221',
        join_date: '2021-01-01',
        income_type: 4,
        salary_type: 3,
        pay_sum: 100_000,
        zorvel_account_regist_status: 0,
      },
    ],
  };
}

/**
 * An unknown pay basis gives a single space instead of undefined.
 */
export const payTypeLabel = (salaryType: number) => payBasisNames[salaryType] ?? ' ';

interface TransferState {
  text: string;
  tone: Tone;
}

/**
 * Keyed by zorvel_account_regist_status. A state added here needs a tone as well, since the chip
 * takes both.
 */
const accountStates: Record<number, TransferState> = {
  0: { text: '미등록', tone: 'red' },
  1: { text: '발송중', tone: 'red' },
  2: { text: '초대완료', tone: 'green' },
  3: { text: '만료', tone: 'red' },
  4: { text: '발송실패', tone: 'red' },
  5: { text: '등록대기', tone: 'green' },
  6: { text: '지급대기', tone: 'green' },
  7: { text: '연동실패', tone: 'red' },
  8: { text: '연동해제', tone: 'red' },
};

/** Until the wage has been sent, what counts is the state of the account that it goes to. */
export function transferState(person: TransferStaffItem): TransferState {
  // Must come before the lookup: a sent wage whose account state is 7 reads as transferred, not as
  // a failed link.
  if (person.send_status) return { text: '이체완료', tone: 'blue' };
  // A state outside the table, such as 9, reads as not yet paid.
  return accountStates[person.zorvel_account_regist_status] ?? { text: '지급전', tone: 'green' };
}
