export interface AmountForm {
  prefix?: string;
  suffix?: string;
  allowsNegative?: boolean;
  /**
   * How many decimals the field takes. Any number here, also 0, makes it a count, without commas between the thousands.
   */
  decimals?: number;
}

/** More digits than this a number cannot hold exactly. */
const mostDigits = 15;

/**
 * What stands in the field without its signs and commas, such as "-0030.5". It is kept as typed: the zeros that are left
 * when the first digit of 10,030 is deleted must still be there for the digit that takes its place.
 */
export type Figure = string;

export function figureOf(amount: number | undefined, { decimals }: AmountForm): Figure {
  return amount === undefined ? '' : String(decimals ? amount : Math.round(amount));
}

/** The number that a figure stands for; nothing without a digit. */
export function amountOf(figure: Figure, { decimals }: AmountForm): number | undefined {
  if (!/\d/.test(figure)) return undefined;
  const number = Number(figure.replace(',', '.'));
  return (decimals ? number : Math.trunc(number)) || 0;
}

export function showFigure(figure: Figure, { prefix = '', suffix = '', decimals }: AmountForm): string {
  if (!/\d/.test(figure)) return figure && prefix + figure;
  const isCount = decimals !== undefined;
  return (
    prefix + (isCount ? figure : figure.replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','))) + suffix
  );
}

/** Digits in threes, with points or commas between them. */
const thousands = /(^|\D)(\d{1,3}(?:[.,]\d{3})+)(?!\d)/g;
const centsBehindPoints = /(\.\d{3}),.*/;

/**
 * Keeps the digits and the decimal point. Points between the thousands, which many people type or paste, are dropped.
 */
function digitsAndPoint(typed: string, { decimals }: AmountForm): string {
  // Some keyboards have a comma in place of the point, which stays as it is while it is typed.
  if (decimals) return typed.replace(/[^\d.,]/g, '');
  return typed
    .replace(centsBehindPoints, '$1')
    .replace(thousands, (_, before: string, group: string) => before + group.replace(/\D/g, ''))
    .replace(/[^\d.]/g, '');
}

/** The figure after an edit of the field. Deleting from the end meets the suffix first: then the last digit is meant. */
export function readFigure(typed: string, before: Figure, form: AmountForm): Figure {
  const isNegative = /^[^\d]*[-−]/.test(typed);
  // A stored amount may be below 0 where none can be typed.
  if (isNegative && !form.allowsNegative && !before.startsWith('-')) return before;
  const text = digitsAndPoint(typed, form);
  const [whole = '', ...rest] = text.split(/[.,]/);
  if (whole.length > mostDigits) return before;
  const point = text.charAt(whole.length);
  const figure = (isNegative ? '-' : '') + whole + point + rest.join('').slice(0, form.decimals || undefined);
  // Any other text with the same digits is the same amount, pasted.
  const wasSuffixDeleted = figure === before && typed === showFigure(before, form).slice(0, -1);
  return wasSuffixDeleted ? figure.slice(0, -1) : figure;
}
