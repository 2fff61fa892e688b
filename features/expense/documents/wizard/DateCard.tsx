import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { dayjs } from '#/core/time';
import { DatePicker } from '#/ui/datePicker/DatePicker';
import { ImageAssets } from '#/ui/images';
import { Palette } from '#/ui/theme';
import { formStyles } from '../../partners/form/formStyles';
import { wizardStyles } from './wizardStyles';

interface DateCardProps {
  title: string;
  date: Date;
  /** Given the start of the picked day, on the device's clock. */
  onPick: (date: Date) => void;
  /** The options under the date. */
  children?: ReactNode;
}

/** The card over the bottom bar that asks for the day on which a document takes effect. */
export function DateCard({ title, date, onPick, children }: DateCardProps) {
  return (
    <View style={styles.card}>
      <Text style={wizardStyles.name}>{title}</Text>
      <DatePicker
        date={date}
        format={strings.YYYY_M_D}
        placeholder={strings.input}
        confirmBtnText={strings.confirm}
        cancelBtnText={strings.cancel}
        iconSource={ImageAssets.icEvent}
        onDateChange={(_text, picked) => onPick(dayjs(picked).startOf('day').toDate())}
        style={[formStyles.underline, styles.date]}
        customStyles={{ dateInput: styles.dateInput, dateText: wizardStyles.text }}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 20,
    paddingBottom: 14,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Palette.white,
    boxShadow: `0 -4px 8px ${Palette.black10}`,
  },
  date: { alignSelf: 'stretch', marginBottom: 4 },
  dateInput: { alignItems: 'flex-start', paddingHorizontal: 0, borderWidth: 0 },
});
