/*
 * Checks the Korean words for document kinds in their three places, and that unknown values give
 * an empty text.
 */
import { documentFirstStepTitle, documentShortTitle, expenseDocumentType, expenseTaxType } from './documentValues';

test.each([
  ['TaxInvoice', '전자세금계산서', '세금계산서', '세금계산서'],
  ['ModifiedTaxInvoice', '수정세금계산서', '수정세금계산서', '세금계산서'],
  ['FixedCost', '고정비 지출내역', '고정비 지출내역', '고정비'],
  ['Estimate', '견적서', '견적서', '견적서'],
  ['Card', '', '', ''],
])('%s is named after the place where it stands', (kind, ...names) => {
  expect([expenseDocumentType(kind), documentShortTitle(kind), documentFirstStepTitle(kind)]).toEqual(names);
});

// Keys are case-sensitive, hence 'vat'. 'constructor' would find an inherited member if the table
// were a plain object lookup.
test.each([null, undefined, '', 'vat', 'constructor'])('%p has no label', (value) => {
  expect(expenseTaxType(value)).toBe('');
});
