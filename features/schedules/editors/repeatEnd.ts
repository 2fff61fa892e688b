/** The last day of a repetition, and the wheels on which it is picked. */
import { strings } from '#/core/texts/strings';
import { storeTime, type Dayjs, type TimeValue } from '#/core/time';
import { spokenName } from '#/ui/spokenNames';
import { WheelPicker, type Picked, type WheelPickerOptions } from '#/ui/wheelPicker/WheelPicker';
import { sundayOf } from '../engine/scheduleTime';

/**
 * A calendar day without time or zone.
 */
export interface RepeatEnd {
  year: number;
  /** From 1. */
  month: number;
  day: number;
}

export const repeatEndOn = (date: Dayjs): RepeatEnd => ({
  year: date.year(),
  month: date.month() + 1,
  day: date.date(),
});
export const repeatEndText = ({ year, month, day }: RepeatEnd) => `${year}.${month}.${day}`;
/**
 * Undoes the shift of the month, since the time library counts from 0.
 */
const dateOf = ({ year, month, day }: RepeatEnd) => storeTime([year, month - 1, day]);

/** A repetition reaches at least into the following week. */
const earliestEnd = (editorDate: TimeValue) => repeatEndOn(sundayOf(storeTime(editorDate)).add(7, 'day'));

/** The nearest day that exists and is allowed. */
export function allowedEnd(picked: RepeatEnd, earliest: RepeatEnd): { end: RepeatEnd; isTooEarly: boolean } {
  // Asks the first of the month for its length, because a day such as 30 February would roll over
  // into March. In 2028 February has 29 days, so 30 becomes 29.
  const end = { ...picked, day: Math.min(picked.day, dateOf({ ...picked, day: 1 }).daysInMonth()) };
  // Compared after the day was cut to the month's length. The earliest day itself is allowed.
  const isTooEarly = dateOf(end).isBefore(dateOf(earliest));
  return { end: isTooEarly ? earliest : end, isTooEarly };
}

const yearText = (year: number) => `${year}${strings.year}`;
const monthText = (month: number) => `${month}${strings.month}`;
const dayText = (day: number) => strings.formatString(strings.day, day);

/**
 * One text for each wheel, in the order of the columns below. The wheels are set by text, so both
 * must be written by the same functions.
 */
export const wheelTexts = ({ year, month, day }: RepeatEnd) => [
  strings.specifyRepeatEndDate,
  yearText(year),
  monthText(month),
  dayText(day),
];

/**
 * The year is read from its text, as its wheel starts at a year that depends on today; parseInt
 * drops the unit behind the digits. Month and day wheels start at 1, so index 3 on the month wheel
 * is April.
 */
function pickedEnd({ texts: [, year = ''], indexes: [, , month = 0, day = 0] }: Picked): RepeatEnd {
  return { year: parseInt(year, 10), month: month + 1, day: day + 1 };
}

const numbers = (first: number, length: number) => Array.from({ length }, (_, step) => first + step);

/**
 * The years run from last year over 51 entries: in 2024 from 2023 to 2073. The day wheel has 31
 * entries for every month, so a pick has to pass through allowedEnd.
 */
export const repeatEndWheels = (start: RepeatEnd) =>
  ({
    columns: [
      [strings.specifyRepeatEndDate],
      numbers(new Date().getFullYear() - 1, 51).map(yearText),
      numbers(1, 12).map(monthText),
      numbers(1, 31).map(dayText),
    ],
    selected: wheelTexts(start),
    labels: ['', spokenName('year'), spokenName('month'), spokenName('day')],
    widths: [3, 1, 1, 1],
    rowHeight: 70,
  }) satisfies Partial<WheelPickerOptions>;

interface RepeatEndPickerOptions extends Pick<WheelPickerOptions, 'confirmText' | 'onCancel'> {
  /** A day of the week in which the repetition begins. */
  editorDate: TimeValue;
  /**
   * Where the wheels start; without it they start on the earliest day.
   */
  selected?: RepeatEnd;
  /** Says that a day is too early; settles once that has been read. */
  warn: (text: string) => Promise<void>;
  onChange?: (end: RepeatEnd) => void;
  onConfirm: (end: RepeatEnd) => void;
}

/**
 * Works out the earliest end once, on opening: for a week beginning on 10 March it is 17 March.
 * Each pick is measured against that day.
 */
export function showRepeatEndPicker(options: RepeatEndPickerOptions): void {
  const { editorDate, selected, warn, onChange, onConfirm, confirmText, onCancel } = options;
  const earliest = earliestEnd(editorDate);
  // A wheel that spins on would pile up the same warning.
  let isWarning = false;

  // Returns the day to use at once and does not wait for the warning. The text names the earliest
  // day, which has by then replaced the pick.
  function correct(picked: Picked): RepeatEnd {
    const { end, isTooEarly } = allowedEnd(pickedEnd(picked), earliest);
    if (isTooEarly && !isWarning) {
      isWarning = true;
      const text = strings.formatString(strings.repeatScheduleSelectedFromYYYY_MM_DD, end.year, end.month, end.day);
      void warn(text).then(() => (isWarning = false));
    }
    return end;
  }

  WheelPicker.show({
    ...repeatEndWheels(selected ?? earliest),
    hasDimLayer: true,
    confirmText,
    onCancel,
    // Turns the wheels to the corrected day before the caller hears of it, so what is shown and
    // what is reported agree.
    onChange(picked) {
      const end = correct(picked);
      WheelPicker.select(wheelTexts(end));
      onChange?.(end);
    },
    // Corrects once more, so the caller gets an existing and allowed day even if the wheels were
    // confirmed on another.
    onConfirm: (picked) => onConfirm(correct(picked)),
  });
}
