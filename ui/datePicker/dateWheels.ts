/** A date and time spread over wheels, one for each of its parts. */
import { strings } from '#/core/texts/strings';
import { dayjs, type Dayjs } from '#/core/time';
import { monthNamesShort } from '#/ui/calendar/CalendarLocale';
import { spokenName } from '#/ui/spokenNames';
import type { WheelPosition } from '#/ui/wheelPicker/wheelPositions';
import { twoDigits } from '../text/twoDigits';
import type { DateFactory } from './dateReading';
import type { PickerMode } from './systemPicker';

export interface PartWheel extends WheelPosition {
  part: 'year' | 'month' | 'date' | 'hour' | 'minute';
  /** What each entry stands for; months count from 0. */
  values: number[];
  label: string;
}

interface WheelLimits {
  firstYear?: number;
  lastYear?: number;
  minuteInterval?: number;
}

const range = (first: number, last: number, step = 1) =>
  Array.from({ length: Math.floor((last - first) / step) + 1 }, (_, place) => first + place * step);
const daysInMonth = (year: number, month: number) => new Date(Date.UTC(year, month + 1, 0)).getUTCDate();

export function wheelsOfDate(
  shown: Dayjs,
  mode: PickerMode,
  { firstYear = 1900, lastYear = 2100, minuteInterval = 1 }: WheelLimits = {},
): PartWheel[] {
  const wheel = (part: PartWheel['part'], label: string, values: number[], textOf: (value: number) => string) => {
    const index = Math.max(
      values.findLastIndex((value) => value <= shown.get(part)),
      0,
    );
    return { part, label, values, items: values.map(textOf), index };
  };
  const yearUnit = strings.calendarTitleYear;
  const numberFormat = yearUnit ? 'Do' : 'D';
  const dateWheels = () => [
    wheel('year', spokenName('year'), range(firstYear, lastYear), (year) => `${year}${yearUnit}`),
    wheel('month', spokenName('month'), range(0, 11), (month) => strings[monthNamesShort[month]!]),
    wheel('date', strings.daySimple, range(1, daysInMonth(shown.year(), shown.month())), (day) =>
      dayjs.utc(Date.UTC(2000, 0, day)).format(numberFormat),
    ),
  ];
  const timeWheels = () => [
    wheel('hour', strings.hour, range(0, 23), twoDigits),
    wheel('minute', strings.formatString(strings.minute, '').trim(), range(0, 59, minuteInterval), twoDigits),
  ];
  return [...(mode === 'time' ? [] : dateWheels()), ...(mode === 'date' ? [] : timeWheels())];
}

/** The instant at which the clock shows the same with one part changed; a day past the month's end becomes its last. */
export function changePart(shown: Dayjs, part: PartWheel['part'], value: number, clock: DateFactory): Date {
  // Where the clocks go back an hour comes twice. The minute wheel stays in the one that is shown.
  if (part === 'minute') return new Date((Math.floor(shown.valueOf() / 60_000) + value - shown.minute()) * 60_000);
  const parts = {
    year: shown.year(),
    month: shown.month(),
    date: shown.date(),
    hour: shown.hour(),
    minute: shown.minute(),
  };
  parts[part] = value;
  const { year, month, hour, minute } = parts;
  const date = Math.min(parts.date, daysInMonth(year, month));
  const day = [year, month + 1, date].map(twoDigits).join('-');
  return clock(`${day} ${twoDigits(hour)}:${twoDigits(minute)}`, 'YYYY-MM-DD HH:mm').toDate();
}
