export interface AmountForm {
  prefix?: string;
  suffix?: string;
  allowsNegative?: boolean;
}

/** More digits than this a number cannot hold exactly. */
const mostDigits = 15;

/**
 * What stands in the field without its signs and commas, such as "-0030.5". It is kept as typed: the zeros that are left
 * when the first digit of 10,030 is deleted must still be there for the digit that takes its place.
 */
export type Figure = string;

export const figureOf = (amount: number | undefined): Figure => (amount === undefined ? '' : String(amount));

/** The whole amount that a figure stands for; nothing without a digit. */
export function amountOf(figure: Figure): number | undefined {
  return /\d/.test(figure) ? Math.trunc(Number(figure)) || 0 : undefined;
}

export function showFigure(figure: Figure, { prefix = '', suffix = '' }: AmountForm): string {
  if (!/\d/.test(figure)) return figure && prefix + figure;
  return prefix + figure.replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ',')) + suffix;
}

/** The figure after an edit of the field. Deleting from the end meets the suffix first: then the last digit is meant. */
export function readFigure(typed: string, before: Figure, form: AmountForm): Figure {
  const isNegative = /^[^\d]*[-−]/.test(typed);
  if (isNegative && !form.allowsNegative) return before;
  const parts = typed.replace(/[^\d.]/g, '').split('.');
  // Several points stand between thousands.
  const [whole = '', fraction] = parts.length > 2 ? [parts.join('')] : parts;
  if (whole.length > mostDigits) return before;
  const figure = `${isNegative ? '-' : ''}${whole}${fraction === undefined ? '' : `.${fraction}`}`;
  const wasSuffixDeleted =
    figure === before && !typed.endsWith(form.suffix ?? '') && typed.length < showFigure(before, form).length;
  return wasSuffixDeleted ? figure.slice(0, -1) : figure;
}
