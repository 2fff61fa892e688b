import { numberOf, textOf } from '#/core/serverValues';
import { numberWithCommas } from './formatText';

/** An amount or a count, rounded, with commas between the thousands. A text may have its commas already; nothing is 0. */
export const wholeAmount = (value: unknown): string =>
  numberWithCommas(Math.round(numberOf(textOf(value).replaceAll(',', ''))));
