/** What the three statistics have in common, as a card of the home and as a screen. */
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import type { StaffStatisticRowProps } from '#/domain/statistics/StaffStatisticRow';
import { Palette } from '#/ui/theme';
import type { StaffStat } from './statisticsClient';

export interface ChartBar {
  title: string;
  /** A fraction of the longer bar. */
  value: number;
  color: string;
  unitString: string;
}

/** Who stands out, and for what. */
export interface NamesLine {
  label: string;
  names: string;
  /** Follows the names, in plain type. */
  others?: string;
  /** The names stand under the label. */
  isBlock?: boolean;
}

export interface Statistic<Staff extends StaffStat> {
  sentence: string;
  /** The part of the sentence that is emphasised. */
  highlight?: string;
  periodLine?: string;
  chartList?: ChartBar[];
  /** Only a card shows them. */
  names: NamesLine[];
  hasLegend?: boolean;
  staffList: Staff[];
  /** Asked for the rows on screen only: a workplace may have thousands. */
  figuresOf: (staff: Staff) => Partial<StaffStatisticRowProps>;
  /** What a search is sorted by. */
  rankOf: (staff: Staff) => number;
}

export const times = (count: number | string) => strings.formatString(strings.timesUnit, count);

type Measure = Omit<ChartBar, 'color'>;

/** The larger of the two fills its bar. */
export function compared(first: Measure, second: Measure): ChartBar[] {
  const larger = Math.max(first.value, second.value);
  const share = ({ value }: Measure) => (larger > 0 ? value / larger : 0);
  return [
    { ...first, value: share(first), color: Palette.deepSkyBlue },
    { ...second, value: share(second), color: '#99adc2' },
  ];
}

/** A line for each label that has a name. */
export function namesLines(...lines: [label: string, name: unknown][]): NamesLine[] {
  return lines.map(([label, name]) => ({ label, names: textOf(name) })).filter(({ names }) => names);
}

/** Those whose name holds the text, the highest figure first; without a text everybody, as the server sent them. */
export function searchStaff<Staff extends StaffStat>({ staffList, rankOf }: Statistic<Staff>, text: string): Staff[] {
  if (!text) return staffList;
  const wanted = text.toLowerCase();
  return staffList
    .filter(({ username }) => textOf(username).toLowerCase().includes(wanted))
    .sort((one, other) => rankOf(other) - rankOf(one));
}
