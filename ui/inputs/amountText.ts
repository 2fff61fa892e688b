import { numberWithCommas } from '#/ui/text/formatText';

interface Signs {
  prefix?: string;
  suffix?: string;
}

/** More digits than this a number cannot hold exactly. */
const mostDigits = 15;

/** An amount as its field shows it; empty without one. */
export function showAmount(amount: number | undefined, { prefix = '', suffix = '' }: Signs): string {
  return amount === undefined ? '' : `${prefix}${numberWithCommas(amount)}${suffix}`;
}

/**
 * The amount in what has been typed into the field. Deleting from the end meets the suffix first: then the last digit
 * is meant.
 */
export function readAmount(typed: string, before: number | undefined, signs: Signs): number | undefined {
  const digits = typed.replace(/\D/g, '').slice(0, mostDigits);
  const wasSuffixDeleted =
    Boolean(signs.suffix) &&
    !typed.endsWith(signs.suffix!) &&
    typed.length < showAmount(before, signs).length &&
    digits === String(before);
  const meant = wasSuffixDeleted ? digits.slice(0, -1) : digits;
  return meant ? Number(meant) : undefined;
}
