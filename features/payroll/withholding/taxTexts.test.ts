/*
 * Pins the sums and the wording of the tax bill before filing and of the result after it. The
 * first test loads a whole bill from mocked replies, while the others pass small entries straight
 * to the functions that write the texts.
 */
import * as client from '#/api/clients/payrollTax';
import type { PayrollSum, TaxPaymentSummary } from '#/api/clients/payrollTax';
import { getCommonPayrollInfo, getPageInfo, type PayrollRunHeader } from '#/api/clients/payrollTransfer';
import { breakdownLine, loadTaxBill, sampleTaxBill } from './filing/taxBill';
import { filedTotal, paymentLines, summaryText } from './result/filedTaxes';
import { amountsBy } from './taxKinds';

jest.mock('#/api/clients/payrollTax');
jest.mock('#/api/clients/payrollTransfer');

test('a bill names each tax without its penalty, and the penalties in one sum', async () => {
  const tax = jest.mocked(client);
  // Taxes that are not named are filled with 0, so the expected line also shows that they are left
  // out.
  const sum = (withholdingSum: number, amounts: Partial<PayrollSum>) => ({
    response: { ...amountsBy(() => 0), ...amounts, withholdingSum },
  });
  const period = { yyyyMm: '2026-10', salaryPeriodStartDate: '2026-09-26', salaryPeriodEndDate: '2026-10-25' };
  jest.mocked(getCommonPayrollInfo).mockResolvedValue({ response: period as PayrollRunHeader });
  jest.mocked(getPageInfo).mockResolvedValue({
    response: { presentProcess: { status: 3 }, presentProcessConfirmors: [], authorisedUser: true },
  });
  // These amounts include their penalties, which the bill takes off again: 103,000 less 3,000 is
  // 100,000, 5,150 less 150 is 5,000, and 11,100 less 320 is 10,780. The penalties add up to
  // 3,470, and the three amounts to the total of 119,250.
  const all = { employeeAmount: 103_000, dailyAmount: 5150, localIncomeAmount: 11_100 };
  tax.getTotalTaxAmount.mockResolvedValue(sum(119_250, all));
  const penalties = { employeeAmount: 3000, dailyAmount: 150, localIncomeAmount: 320 };
  tax.getAdditTaxAmount.mockResolvedValue(sum(3470, penalties));
  tax.getTaxDDate.mockResolvedValue({ response: '2026-11-10' });
  tax.getTaxBankInfo.mockResolvedValue({ data: { bankName: '신한은행', account: '5629', isFirmBanking: false } });

  const bill = await loadTaxBill(7, 5);
  expect(breakdownLine(bill)).toBe(
    '(근로소득세:  ₩ 100,000  일용소득세:  ₩ 5,000  지방소득세:  ₩ 10,780  가산세액:  ₩ 3,470)',
  );
  // A reply with isFirmBanking false is expected to come out as isVirtualAccount true.
  const account = { bankName: '신한은행', account: '5629', isVirtualAccount: true };
  expect(bill).toMatchObject({ period, status: 3, total: 119_250, penalty: 3470, dueDate: '2026-11-10', ...account });
});

/**
 * The cast lets an entry leave out its amounts, so the tests also cover fields that are undefined.
 */
const entry = (amounts: Partial<TaxPaymentSummary>) =>
  ({ withHoldingTaxType: '근로', ...amounts }) as TaxPaymentSummary;

test('the breakdown names only what is above 0', () => {
  expect(breakdownLine(sampleTaxBill(0))).toBe('(근로소득세:  ₩ 1,000  가산세액:  ₩ 1,260)');
  // A bill with nothing above 0 has no breakdown at all, unlike summaryText, which keeps its
  // brackets for an entry without amounts.
  expect(breakdownLine({ amounts: amountsBy(() => 0), penalty: 0 })).toBe('');
});

test('the result adds up all four amounts of every entry', () => {
  // The sum is 9,000 + 270 + 20 + 900 = 10,190. The two penalties of this entry stay apart in the
  // summary, and the empty entry adds neither words nor money.
  const late = entry({ withHoldingTaxAmount: 9000, withHoldingAdditionalTax: 270, localTaxAdditionalTax: 20 });
  const entries = [late, entry({}), entry({ localTaxAmount: 900 })];
  expect(summaryText(entries)).toBe('(근로 : ₩ 9,000 가산세액 : ₩ 270 가산세액 : ₩ 20 지방소득세 : ₩ 900)');
  expect([filedTotal(entries), summaryText([entry({})]), summaryText([])]).toEqual([10_190, '()', '']);
  // Only the lines with amounts end in 원, so the filter drops dates and accounts. The local tax is
  // still listed at 0, before its penalty of 20.
  expect(paymentLines(late, '2026-12-10').filter((line) => line.endsWith('원'))).toEqual([
    '국세(근로) 납부 금액 : 9,000원',
    '가산세액 : 270원',
    '지방세(지방소득세) 납부 금액 : 0원',
    '가산세액 : 20원',
  ]);
});

test('each tax is paid into its own account', () => {
  const accounts = {
    withHoldingBankName: '신한은행',
    withHoldingAccount: '1',
    localTaxBankName: '농협',
    localTaxAccount: '2',
  };
  // Different banks and numbers on the two sides would reveal an account listed under the wrong
  // tax.
  expect(paymentLines(entry(accounts), '2026-12-10').filter((line) => line.includes('납부계좌'))).toEqual([
    '국세(근로) 납부계좌 : 신한은행 1',
    '지방세(지방소득세) 납부계좌 : 농협 2',
  ]);
});
