/*
 * Lets the user pick the day from which the commute policy applies, and repeats that day in a
 * sentence below. The section keeps no state: a picked date goes to onChange as a number and comes
 * back as applyDate. The picker, the sentence and the conversion all go through storeTime, so they
 * agree on the day to which a moment belongs.
 */
import { StyleSheet, Text } from 'react-native';
import { YYYY_MM_DD_ddd } from '#/core/configuration';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { DatePicker } from '#/ui/datePicker/DatePicker';
import { Palette, Typography } from '#/ui/theme';
import { RuleSection, ruleStyles } from './ruleParts';

interface ApplyDateSectionProps {
  /**
   * Milliseconds since the epoch, as valueOf gives them.
   */
  applyDate: number;
  /** With the moment at which the chosen day begins at the workplace. */
  onChange: (applyDate: number) => void;
}

export function ApplyDateSection({ applyDate, onChange }: ApplyDateSectionProps) {
  return (
    <RuleSection title={strings.applyStartDate}>
      <DatePicker
        date={applyDate}
        format={YYYY_MM_DD_ddd}
        dateFactory={storeTime}
        confirmBtnText={strings.confirm}
        cancelBtnText={strings.cancel}
        onDateChange={(_, date) => onChange(storeTime(date).startOf('day').valueOf())}
        style={styles.picker}
        customStyles={{
          dateTouchBody: ruleStyles.field,
          dateInput: styles.box,
          dateText: styles.text,
          dateIcon: styles.icon,
        }}
      />
      <Text style={ruleStyles.note}>
        {`${strings.applyFrom1} `}
        <Text style={styles.date}>{storeTime(applyDate).format(strings.YYYY_M_D)}</Text>
        {strings.applyFrom2}
      </Text>
    </RuleSection>
  );
}

/**
 * The box inside the picker loses its border and side padding, because ruleStyles.field already
 * frames the part that is pressed.
 */
const styles = StyleSheet.create({
  picker: { alignSelf: 'stretch' },
  box: { alignItems: 'flex-start', paddingHorizontal: 0, borderWidth: 0 },
  text: { ...Typography['font-15'], color: Palette.dark },
  icon: { marginHorizontal: 0 },
  date: { color: Palette.themeColor },
});
