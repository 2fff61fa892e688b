/** The phone's own date pickers: the wheel of iOS and the dialogs of Android, in the zone of the field's clock. */
import RNDateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useState, type ComponentProps } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { zoneOf } from '#/core/zonedTime';
import type { DateFactory } from './dateReading';

export type PickerMode = 'date' | 'datetime' | 'time';

export interface DateWheelProps {
  value: Date;
  onTurn: (value: Date) => void;
  mode: PickerMode;
  clock: DateFactory;
  minimumDate?: Date;
  maximumDate?: Date;
  minuteInterval?: number;
  locale?: string;
  /** For a clock without a zone of its own. */
  timeZoneOffsetInMinutes?: number;
  style?: StyleProp<ViewStyle>;
}

type WheelProps = Extract<ComponentProps<typeof RNDateTimePicker>, { minuteInterval?: 1 | 2 }>;

/** How long a wheel takes no touches after it was turned, in milliseconds. */
const restAfterTurn = 200;

export function DateWheel({ onTurn, clock, timeZoneOffsetInMinutes, minuteInterval, style, ...wheel }: DateWheelProps) {
  const [turned, setTurned] = useState<Date>();
  useEffect(() => {
    if (!turned) return;
    const timer = setTimeout(() => setTurned(undefined), restAfterTurn);
    return () => clearTimeout(timer);
  }, [turned]);

  const allowPointerEvents = !turned;
  const timeZoneName = zoneOf(clock(wheel.value));
  return (
    <View style={[styles.place, { pointerEvents: allowPointerEvents ? 'auto' : 'none' }, style]}>
      <RNDateTimePicker
        {...wheel}
        display="spinner"
        // The panel is white also where the host follows the phone's dark mode.
        themeVariant="light"
        minuteInterval={minuteInterval as WheelProps['minuteInterval']}
        {...(timeZoneName ? { timeZoneName } : { timeZoneOffsetInMinutes })}
        onValueChange={(_event, value) => {
          setTurned(value);
          onTurn(value);
        }}
      />
    </View>
  );
}

// The wheel is as wide as it wants to be, and would stand at the left.
const styles = StyleSheet.create({ place: { alignItems: 'center' } });

/** Where it is true the field asks in dialogs, and shows no wheel. */
export const hasDialogs = Platform.OS === 'android';

export interface DialogOptions {
  value: Date;
  clock: DateFactory;
  minimumDate?: Date;
  maximumDate?: Date;
}

/** Asks in the system's dialog. Nothing when the user leaves it. */
export function askInDialog(mode: 'date' | 'time', { clock, ...options }: DialogOptions): Promise<Date | undefined> {
  return new Promise((resolve) => {
    DateTimePickerAndroid.open({
      ...options,
      mode,
      timeZoneName: zoneOf(clock(options.value)),
      onValueChange: (_event, value) => resolve(value),
      onDismiss: () => resolve(undefined),
      onError: () => resolve(undefined),
    });
  });
}
