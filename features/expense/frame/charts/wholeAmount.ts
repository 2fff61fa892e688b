import { numberOf } from '#/core/serverValues';
import { numberWithCommas } from '#/ui/text/formatText';

/** An amount or a count with commas between the thousands; one that is missing is 0. */
export const wholeAmount = (value: unknown) => numberWithCommas(Math.round(numberOf(value)));
