/** The wheel picker with a year and the months that this year offers. */
import { strings } from '#/core/texts/strings';
import { storeTime, type Dayjs } from '#/core/time';
import { spokenName } from '#/ui/spokenNames';
import { WheelPicker } from './WheelPicker';

interface MonthWheelOptions {
  /** Any moments, on the workplace's clock, in the first and the last month that are offered. */
  first: Dayjs;
  last: Dayjs;
  /** The wheels start on its month, or on the nearest that is offered. */
  selected: Dayjs;
  fontSize?: number;
  /** Called with the first instant of the month at the workplace. */
  onConfirm: (month: Dayjs) => void;
}

const numbersFrom = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, step) => `${from + step}`);

export function showMonthWheel({ first, last, selected, fontSize, onConfirm }: MonthWheelOptions): void {
  const earliest = first.isAfter(last) ? last : first;
  const start = selected.isBefore(earliest) ? earliest : selected.isAfter(last) ? last : selected;
  const monthsOf = (year: number) =>
    numbersFrom(year === earliest.year() ? earliest.month() + 1 : 1, year === last.year() ? last.month() + 1 : 12);
  WheelPicker.show({
    title: strings.selectMonth,
    columns: [numbersFrom(earliest.year(), last.year()), ([year]) => monthsOf(Number(year))],
    selected: [`${start.year()}`, `${start.month() + 1}`],
    labels: [spokenName('year'), spokenName('month')],
    fontSize,
    onConfirm: ({ texts: [year, month] }) => onConfirm(storeTime([Number(year), Number(month) - 1, 1])),
  });
}
