import { numberOf, textOf } from '#/core/serverValues';
import { numberWithCommas } from '#/ui/text/formatText';

/** Whole won with commas between the thousands. The amount may be a text, also one that has its commas already. */
export const amountText = (amount: unknown): string =>
  numberWithCommas(Math.round(numberOf(textOf(amount).replaceAll(',', ''))));
