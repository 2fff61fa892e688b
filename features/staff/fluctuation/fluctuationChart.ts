/** Where everything in the head-count chart lies: points inside its canvas, y growing downwards. */
import type { StaffFluctuationStat } from '#/api/clients/staff';
import { textOf } from '#/core/serverValues';
import { storeTime } from '#/core/time';
import { Palette } from '#/ui/theme';

export const canvas = { width: 260, height: 220 };
export const plot = { left: 10, right: 250, top: 30, bottom: 170 };
/** The months stand on a line of their own, below the plot. */
export const monthAxisY = 190;

const monthsShown = 4;
const barWidth = 30;
const plotHeight = plot.bottom - plot.top;
const monthWidth = (plot.right - plot.left) / monthsShown;

/** A value's usual place: its middle this far beyond the end of its segment. */
const labelGap = 5;
/** Segments lower than this share of the plot have their value outside, a little further off. */
const smallShare = 0.16;
const smallLabelGap = labelGap + 3;

interface Segment {
  key: string;
  x: number;
  y: number;
  width: number;
  height: number;
  colour: string;
  /** Nothing for a value of 0. */
  label?: { text: string; x: number; middle: number; colour: string };
}

export interface FluctuationChart {
  months: { x: number; name: string }[];
  segments: Segment[];
}

/** The server's number of people; 0 where it sent none. */
const countOf = (value: unknown) => Math.max(0, Number(value) || 0);

/** The short name of a month written YYYY-MM. */
function monthName(month: unknown): string {
  const time = storeTime(textOf(month), 'YYYY-MM', true);
  return time.isValid() ? time.format('MMM') : '';
}

/** Stacks each month's people: those who left hang below the zero line, those who were there and who came stand on it. */
export function layOutFluctuation(stats: readonly StaffFluctuationStat[]): FluctuationChart {
  const counts = stats.map((month) => ({
    resigned: -countOf(month.staff_resign_count),
    employed: countOf(month.staff_total_count),
    joined: countOf(month.staff_join_count),
  }));
  const lowest = Math.min(0, ...counts.map(({ resigned }) => resigned));
  const highest = Math.max(0, ...counts.map(({ employed, joined }) => employed + joined));
  const range = highest - lowest || 1;
  const pointsPerPerson = plotHeight / range;
  const yOf = (value: number) => plot.top + (highest - value) * pointsPerPerson;
  const xOf = (index: number) => plot.left + (index + 0.5) * monthWidth;

  function segment(key: string, index: number, from: number, value: number, colour: string, mayStandOutside: boolean) {
    const end = yOf(from + value);
    const height = Math.abs(value) * pointsPerPerson;
    const isOutside = mayStandOutside && Math.abs(value) / range < smallShare;
    const away = value < 0 ? 1 : -1;
    const middle = isOutside ? end + away * smallLabelGap : end - (away * height) / 2;
    const label = { text: String(value), x: xOf(index), middle, colour: isOutside ? Palette.black : Palette.white };
    return {
      key: `${key}-${index}`,
      x: xOf(index) - barWidth / 2,
      y: Math.min(end, yOf(from)),
      width: barWidth,
      height,
      colour,
      label: value === 0 ? undefined : label,
    };
  }

  return {
    months: stats
      .slice(0, monthsShown)
      .map((month, index) => ({ x: xOf(index), name: monthName(month.index_datename) })),
    segments: counts
      .slice(0, monthsShown)
      .flatMap(({ resigned, employed, joined }, index) => [
        segment('resigned', index, 0, resigned, Palette.macaroniAndCheese, true),
        segment('employed', index, 0, employed, Palette.turquoiseBlue, false),
        segment('joined', index, employed, joined, Palette.deepSkyBlue, true),
      ]),
  };
}
