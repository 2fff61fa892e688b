import type { TaxPaymentSummary } from '#/api/clients/payrollTax';
import { breakdownLine, sampleTaxBill } from './filing/taxBill';
import { filedTotal, paymentLines, summaryText } from './result/filedTaxes';
import { amountsBy } from './taxKinds';

const entry = (amounts: Partial<TaxPaymentSummary>) =>
  ({ withHoldingTaxType: '근로', ...amounts }) as TaxPaymentSummary;

test('the breakdown names only what is above 0', () => {
  expect(breakdownLine(sampleTaxBill(0))).toBe('(근로소득세:  ₩ 1,000  가산세액:  ₩ 1,260)');
  expect(breakdownLine({ amounts: amountsBy(() => 0), penalty: 0 })).toBe('');
});

test('the result adds up all four amounts of every entry', () => {
  const late = entry({ withHoldingTaxAmount: 9000, withHoldingAdditionalTax: 270, localTaxAdditionalTax: 20 });
  const entries = [late, entry({}), entry({ localTaxAmount: 900 })];
  expect(summaryText(entries)).toBe('(근로 : ₩ 9,000 가산세액 : ₩ 270 가산세액 : ₩ 20 지방소득세 : ₩ 900)');
  expect([filedTotal(entries), summaryText([entry({})]), summaryText([])]).toEqual([10_190, '()', '']);
  expect(paymentLines(late, '2026-12-10').filter((line) => line.endsWith('원'))).toEqual([
    '국세(근로) 납부 금액 : 9,000원',
    '가산세액 : 270원',
    '지방세(지방소득세) 납부 금액 : 0원',
    '가산세액 : 20원',
  ]);
});
