/** How the filed taxes are added up and put into words. */
import type { TaxPaymentSummary } from '#/api/clients/payrollTax';
import { numberOf, textOf } from '#/core/serverValues';
import { wholeAmount } from '#/ui/text/wholeAmount';

/**
 * Splits an entry into four pairs: the national tax, its penalty, the local tax, its penalty. Both
 * penalties carry the same name, so only their place tells them apart. The total and the summary
 * both start from these pairs, which keeps them in agreement.
 */
function partsOf(entry: TaxPaymentSummary): [name: string, amount: number][] {
  return [
    [textOf(entry.withHoldingTaxType), numberOf(entry.withHoldingTaxAmount)],
    ['가산세액', numberOf(entry.withHoldingAdditionalTax)],
    ['지방소득세', numberOf(entry.localTaxAmount)],
    ['가산세액', numberOf(entry.localTaxAdditionalTax)],
  ];
}

/**
 * Penalties count too: 9,000 with penalties of 270 and 20, and a second entry with 900 of local
 * tax, make 10,190. An empty list gives 0.
 */
export function filedTotal(entries: readonly TaxPaymentSummary[]): number {
  return entries.flatMap(partsOf).reduce((sum, [, amount]) => sum + amount, 0);
}

/**
 * Amounts of 0 are dropped, but the brackets depend on the entries: none at all gives '', while
 * entries with nothing above 0 give '()'.
 */
export function summaryText(entries: readonly TaxPaymentSummary[]): string {
  const parts = entries.flatMap(partsOf).filter(([, amount]) => amount > 0);
  return entries.length > 0 ? `(${parts.map(([name, amount]) => `${name} : ₩ ${wholeAmount(amount)}`).join(' ')})` : '';
}

/** When, where and how much is paid: first of the national tax, then of the local one. */
export function paymentLines(entry: TaxPaymentSummary, paymentDate: string): string[] {
  // The amount is listed even at 0. A penalty gets its line only above 0, so a tax takes three
  // lines or four.
  const lines = (tax: string, bank: string, account: string, amount: number, penalty: number) => [
    `${tax} 납부일 : ${textOf(paymentDate)}`,
    `${tax} 납부계좌 : ${textOf(bank)} ${textOf(account)}`,
    `${tax} 납부 금액 : ${wholeAmount(amount)}원`,
    ...(penalty > 0 ? [`가산세액 : ${wholeAmount(penalty)}원`] : []),
  ];
  return [
    ...lines(
      `국세(${textOf(entry.withHoldingTaxType)})`,
      entry.withHoldingBankName,
      entry.withHoldingAccount,
      entry.withHoldingTaxAmount,
      entry.withHoldingAdditionalTax,
    ),
    ...lines(
      '지방세(지방소득세)',
      entry.localTaxBankName,
      entry.localTaxAccount,
      entry.localTaxAmount,
      entry.localTaxAdditionalTax,
    ),
  ];
}
