/*
 * Names the taxes of a withholding return and derives the key lists from those names.
 */
import type { TaxAmounts } from '#/api/clients/payrollTax';

/** The seven national taxes, in the order in which the screens list them. */
const nationalTaxNames = {
  employeeAmount: '근로소득세',
  businessAmount: '사업소득세',
  dailyAmount: '일용소득세',
  etcAmount: '기타소득세',
  etcInterestAmount: '이자소득세',
  etcAllocationAmount: '배당소득세',
  retireAmount: '퇴직소득세',
};

export const taxNames = { ...nationalTaxNames, localIncomeAmount: '지방소득세' };

export type NationalTax = keyof typeof nationalTaxNames;
export type Tax = keyof TaxAmounts;

/**
 * Object.keys returns plain strings, hence the cast. It keeps the order of insertion, so the table
 * above sets the order of the list.
 */
export const nationalTaxes = Object.keys(nationalTaxNames) as NationalTax[];
export const taxes = Object.keys(taxNames) as Tax[];

/**
 * Asks once for each name in taxes, the local tax last; amountsBy(() => 0) gives a record of
 * zeros.
 */
export function amountsBy(amountOf: (tax: Tax) => number): TaxAmounts {
  return Object.fromEntries(taxes.map((tax) => [tax, amountOf(tax)])) as Record<Tax, number>;
}
