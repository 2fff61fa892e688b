/** Business registration numbers, ten digits written 123-45-67890. */
import { digitsOf } from './digitsOf';

const lengthWithDashes = 12;

/** Writes the first ten digits in a row as such a number; the rest stays as it is. */
export function bizNoFormatter<Value>(value: Value): Value | string {
  return typeof value === 'string' ? value.replace(/(\d{3})(\d{2})(\d{5})/, '$1-$2-$3') : value;
}

/** Puts the dashes into a number while it is typed, however long it gets. */
export function inputFormatCertificateNo(typed?: string | null): string {
  const digits = digitsOf(typed ?? '');
  return [digits.slice(0, 3), digits.slice(3, 5), digits.slice(5)].filter(Boolean).join('-');
}

/** The same for a field that takes no more than a whole number. */
export const formatBusinessNumber = (typed: string) => inputFormatCertificateNo(typed).slice(0, lengthWithDashes);

/** Whether nothing is missing from what `formatBusinessNumber` gave. */
export const isWholeBusinessNumber = (formatted: string): boolean => formatted.length === lengthWithDashes;
