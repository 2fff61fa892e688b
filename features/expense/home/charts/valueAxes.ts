/** The value axis of a chart of days: five labels, from the top down, and the unit that they count in. */
import { numberOf } from '#/core/serverValues';
import type { DailyHistoryStats } from '../../service/home';

export interface AxisLabel {
  value: number;
  text: string;
}

export interface AmountAxis {
  /** The middle one is the base line. */
  labels: AxisLabel[];
  base: number;
  /** The unit is 10 to the power of this. With 4, the label "12" means 120,000. */
  exponent: number;
}

type Range = Pick<DailyHistoryStats, 'maxValue' | 'minValue' | 'statisticsMedianValue'>;

export const baseLineOf = (month: Range) => Math.round(numberOf(month.statisticsMedianValue));

/** Of the base line's label. More would not fit beside the plot. */
const mostDigits = 7;

/**
 * Puts the base line in the middle, and rounds all labels so that the base line's keeps its first `digits` digits.
 * Where two labels would read alike, they get one digit more.
 */
function axisAround(current: Range, previous: Range, digits: number): AmountAxis {
  const base = baseLineOf(current);
  const highest = Math.max(numberOf(current.maxValue), numberOf(previous.maxValue));
  const lowest = Math.min(numberOf(current.minValue), numberOf(previous.minValue));
  const reach = Math.max(highest - base, base - lowest);
  const exponent = String(base).length - digits;
  const unit = 10 ** Math.max(0, exponent);
  const roundDown = (value: number) => Math.floor(value / unit) * unit;
  const top = roundDown(base + reach);
  const upper = roundDown((top + base) / 2);
  const values = [top, upper, base, roundDown(base - (upper - base)), roundDown(base - reach)];
  const labels = values.map((value) => ({ value, text: String(Math.floor(value / unit)) }));
  const areAlike = new Set(labels.map(({ text }) => text)).size < labels.length;
  const canBeFiner = reach > 0 && exponent > 0 && digits < mostDigits;
  return areAlike && canBeFiner ? axisAround(current, previous, digits + 1) : { base, exponent, labels };
}

export const cardSalesAxis = (current: Range, previous: Range) => axisAround(current, previous, 1);

export function cashFlowAxis(current: Range, previous: Range): AmountAxis {
  const axis = axisAround(current, previous, 3);
  if (axis.exponent >= 0) return axis;
  // A base line of one or two digits gives no unit to count in. The labels then show their first three digits.
  const labels = axis.labels.map(({ value, text }) => ({ value, text: text.slice(0, value < 0 ? 4 : 3) }));
  return { ...axis, labels };
}

export function countLabels(largest: number): AxisLabel[] {
  const quarters = [0.75, 0.5, 0.25].map((share) => Math.floor(share * largest));
  return [
    { value: largest, text: String(largest) },
    ...quarters.map((value) => ({ value, text: value === 0 ? '' : String(value) })),
    { value: 0, text: '0' },
  ];
}

/** Leaves out each label that would run into an earlier one. */
export function keptApart<Label>(labels: readonly Label[], placeOf: (label: Label) => number, room: number): Label[] {
  const kept: Label[] = [];
  for (const label of labels) {
    if (kept.every((other) => Math.abs(placeOf(other) - placeOf(label)) >= room)) kept.push(label);
  }
  return kept;
}
