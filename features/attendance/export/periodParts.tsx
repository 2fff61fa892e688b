/*
 * Draws the two controls of a period: a row of preset buttons and a labelled day field. Neither
 * keeps the chosen value; both draw what they are given and report a new choice through a
 * callback. Days travel as timestamps in milliseconds and are shown on the workplace's clock.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { chosenState } from '#/ui/buttons/chosenState';
import { DatePicker } from '#/ui/datePicker/DatePicker';
import { Palette, Typography } from '#/ui/theme';
import type { Preset } from './useExcelExport';

/**
 * Pairs a number of days with the key of its text. The const assertion keeps 7, 30 and 90 as
 * literals, without which onChoose would not accept them as a Preset.
 */
const presets = [
  [7, 'last1Week'],
  [30, 'last1Month'],
  [90, 'last3Months'],
] as const;

/**
 * The number of days is at once the key, the value reported and the test for the chosen button, so
 * two presets must not share a number. With 30 chosen, the second button alone gets the filled
 * pill.
 */
export function PresetButtons({ chosen, onChoose }: { chosen: Preset; onChoose: (preset: Preset) => void }) {
  return (
    <View style={styles.row}>
      {presets.map(([days, label]) => (
        <TouchableOpacity
          key={days}
          accessibilityRole="button"
          {...chosenState(days === chosen)}
          onPress={() => onChoose(days)}
          style={[styles.pill, days === chosen && styles.chosenPill]}
        >
          <Text style={[styles.pillText, days === chosen && styles.chosenText]}>{strings[label]}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The picker's formatted text is dropped and its Date turned into milliseconds, the form in which
 * day comes in. The spoken label already joins the date and the label, so the visible label is
 * hidden from screen readers to keep it from being read twice.
 */
export function DayField({ label, day, onChange }: { label: string; day: number; onChange: (day: number) => void }) {
  return (
    <View style={styles.row}>
      <DatePicker
        mode="date"
        date={day}
        format={strings.YYYY_MM_DD_ddd}
        dateFactory={storeTime}
        confirmBtnText={strings.confirm}
        cancelBtnText={strings.cancel}
        accessibilityLabel={`${storeTime(day).format(strings.YYYY_MM_DD_ddd)} ${label}`}
        onDateChange={(_text, picked) => onChange(picked.getTime())}
        style={styles.picker}
        customStyles={{ dateInput: styles.field, dateText: Typography['font-16'] }}
      />
      <Text aria-hidden style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pill: {
    flex: 1,
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 20,
  },
  chosenPill: { borderColor: Palette.deepSkyBlue, backgroundColor: Palette.deepSkyBlue },
  pillText: { ...Typography['font-14'], textAlign: 'center', color: '#3a4d61' },
  chosenText: { color: Palette.white },
  picker: { flex: 1, borderBottomWidth: 1, borderBottomColor: Palette.lightPeriwinkle },
  field: { alignItems: 'flex-start', paddingHorizontal: 0, borderWidth: 0 },
  label: { ...Typography.body2, minWidth: 40, textAlign: 'right', color: Palette.metallicBlue },
});
