import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { DatePicker } from '#/ui/datePicker/DatePicker';
import { Palette, Typography } from '#/ui/theme';

interface RecordTimeFieldProps {
  label: string;
  time: number | null;
  /** Where the picker starts while there is no time; now when there is none either. */
  opensOn: number | Date | null;
  /** Stands in the place of a time that cannot be picked. */
  fixedText?: string;
  onChange: (time: number) => void;
  /** At the right of the field. */
  children?: ReactNode;
}

/** A clock-in or a clock-out, shown and picked on the workplace's clock. */
export function RecordTimeField({ label, time, opensOn, fixedText, onChange, children }: RecordTimeFieldProps) {
  const format = strings.YYYY_MM_DD_dd_HH_mm;
  const placeholder = fixedText ?? strings.input;
  return (
    <View style={styles.field}>
      <View style={styles.labelled}>
        <Text aria-hidden style={styles.label}>
          {label}
        </Text>
        <DatePicker
          mode="datetime"
          date={time}
          defaultDate={opensOn}
          format={format}
          dateFactory={storeTime}
          placeholder={placeholder}
          disabled={fixedText !== undefined}
          showIcon={false}
          confirmBtnText={strings.confirm}
          cancelBtnText={strings.cancel}
          accessibilityLabel={`${label} ${time ? storeTime(time).format(format) : placeholder}`}
          // The instant, not its text: when the clocks are put back, one text stands for two.
          onDateChange={(_text, picked) => onChange(picked.getTime())}
          style={styles.picker}
          customStyles={{
            dateInput: styles.box,
            disabled: styles.disabled,
            dateText: styles.value,
            placeholderText: fixedText ? styles.value : Typography['font-16'],
          }}
        />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 16,
    paddingBottom: 4,
    borderBottomWidth: 1,
    borderBottomColor: Palette.lightPeriwinkle,
  },
  labelled: { flex: 1 },
  label: { ...Typography.body2, color: Palette.metallicBlue },
  picker: { alignSelf: 'stretch' },
  box: { alignItems: 'flex-start', paddingHorizontal: 0, borderWidth: 0 },
  disabled: { backgroundColor: Palette.white },
  value: { ...Typography['font-16'], color: Palette.midnight },
});
