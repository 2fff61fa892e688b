/** The browser's own date fields look different in each browser: the kit's wheels take the part of the phone's. */
import { View } from 'react-native';
import { Wheels } from '#/ui/wheelPicker/Wheels';
import { changePart, wheelsOfDate } from './dateWheels';
import type { DateWheelProps, DialogOptions } from './systemPicker';

export type { DateWheelProps, DialogOptions, PickerMode } from './systemPicker';

/**
 * False makes the field mount its panel with the wheel below, so `askInDialog` is there for the
 * shared import and answers as if the user had left.
 */
export const hasDialogs = false;
export const askInDialog = async (_mode: 'date' | 'time', _options: DialogOptions): Promise<Date | undefined> =>
  undefined;

const look = { rowHeight: 40, visibleRows: 5, fontSize: 18 };

export function DateWheel({
  value,
  onTurn,
  mode,
  clock,
  minimumDate,
  maximumDate,
  minuteInterval,
  style,
}: DateWheelProps) {
  const shown = clock(value);
  // A bound narrows the year wheel only; the other wheels stay whole, and `turn` pulls the result
  // back.
  const wheels = wheelsOfDate(shown, mode, {
    firstYear: minimumDate && clock(minimumDate).year(),
    lastYear: maximumDate && clock(maximumDate).year(),
    minuteInterval,
  });
  const turn = (column: number, index: number) => {
    const { part, values } = wheels[column]!;
    const turned = changePart(shown, part, values[index]!, clock).getTime();
    // A missing bound is replaced by the turned instant itself and so has no effect. A turn to
    // before the earliest instant reports that instant, time of day included.
    const bounded = Math.min(Math.max(turned, minimumDate?.getTime() ?? turned), maximumDate?.getTime() ?? turned);
    onTurn(new Date(bounded));
  };
  return (
    <View style={style}>
      <Wheels
        wheels={wheels}
        onTurn={turn}
        labels={wheels.map(({ label }) => label)}
        widths={wheels.map(({ part }) => (part === 'year' ? 1.3 : 1))}
        look={look}
      />
    </View>
  );
}
