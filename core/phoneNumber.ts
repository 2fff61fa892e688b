/** Telephone numbers: Korean ones with their hyphens, and those from abroad with their calling codes. */
import { digitsOf } from './digitsOf';
import { textOf } from './serverValues';

function areaCodeLength(digits: string): number {
  if (digits.startsWith('02')) return 2;
  // Nationwide service numbers, such as 1588-0000, have no area.
  return digits.startsWith('1') ? 0 : 3;
}

/** Puts the hyphens into a number while it is typed. */
export function makePhoneNumberFormat(typed?: string | null): string {
  const digits = digitsOf(typed ?? '');
  const area = digits.slice(0, areaCodeLength(digits));
  const rest = digits.slice(area.length);
  const cut = rest.length === 7 ? 3 : 4;
  return [area, rest.slice(0, cut), rest.slice(cut)].filter(Boolean).join('-');
}

/** Writes a stored number of 11, 10 or 8 bare digits; anything else stays as it is. */
export function phoneNumberFormat(stored?: string | null): string {
  return (stored ?? '').replace(/^(\d{3})(\d{3,4})(\d{4})$/, '$1-$2-$3').replace(/^(\d{4})(\d{4})$/, '$1-$2');
}

/** A stored number begins with Korea's calling code; at home it is dialled with a 0 instead. */
export const domesticPhoneNumber = (stored: string) => stored.replace(/^82/, '0');

/** The digits of a stored number from abroad: those of its calling code, then the national ones. */
const storedDigits = (stored: string) => digitsOf(stored.replaceAll('-', '').replace(/^0/, ''));

/** A country may have several calling codes, as in "1-809,1-829": the one that the stored number has, else the first. */
export function callingCodeOf(codes: string | null, stored = ''): string {
  const all = textOf(codes)
    .split(',')
    .map((code) => code.trim());
  return all.find((code) => storedDigits(stored).startsWith(digitsOf(code))) ?? all[0] ?? '';
}

/** What follows the calling code in a number that is sent: all digits that were typed, without leading zeros. */
export const dialledDigits = (typed: string) => digitsOf(typed).replace(/^0+/, '');
