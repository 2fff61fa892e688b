/*
 * Dresses the shared DatePicker as a bordered box for the overtime form. Mode, limits and the
 * change callback pass straight through, while the clock, texts, icon and styles are set here. A
 * disabled box stays white but loses its arrow, and its value turns grey.
 */
import { StyleSheet } from 'react-native';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { DatePicker, type DatePickerProps } from '#/ui/datePicker/DatePicker';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';

/**
 * The types are picked from DatePickerProps, so they follow the picker; a property not named here
 * is not accepted from a caller.
 */
interface DateTimeRowProps extends Pick<
  DatePickerProps,
  'mode' | 'disabled' | 'onDateChange' | 'minDate' | 'defaultDate'
> {
  /** What screen readers say before the value. */
  label: string;
  /**
   * Null, undefined and 0 all count as no date in the spoken label, which then says the input
   * text.
   */
  date: number | null | undefined;
  format: string;
}

/** A date or a time on the workplace's clock, in a box. */
export function DateTimeRow({ label, date, format, disabled, ...picker }: DateTimeRowProps) {
  // The passed properties are spread first, so what is set after them wins. The same storeTime
  // serves the picker and the spoken label, which keeps both on one clock.
  return (
    <DatePicker
      {...picker}
      date={date}
      format={format}
      disabled={disabled}
      dateFactory={storeTime}
      placeholder={strings.input}
      confirmBtnText={strings.confirm}
      cancelBtnText={strings.cancel}
      showIcon={!disabled}
      iconSource={ImageAssets.btn_arrow_down}
      accessibilityLabel={`${label} ${date ? storeTime(date).format(format) : strings.input}`}
      style={styles.box}
      customStyles={{
        dateInput: styles.field,
        disabled: styles.white,
        dateText: [styles.value, disabled && styles.fixed],
        placeholderText: Typography['font-16'],
        dateIcon: styles.arrow,
        btnTextConfirm: styles.confirm,
        btnTextCancel: styles.cancel,
      }}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 5,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
  },
  field: { alignItems: 'flex-start', borderWidth: 0 },
  white: { backgroundColor: Palette.white },
  value: { ...Typography['font-16'], color: '#486079' },
  fixed: { color: '#9ea5ad' },
  arrow: { width: 16, height: 16 },
  confirm: { color: Palette.deepSkyBlue },
  cancel: { color: Palette.black },
});
