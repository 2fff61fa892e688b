import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Palette, Typography } from '#/ui/theme';
import { weekdays } from '../../engine/cells';
import { nameWidth, ScheduleEditorStyles } from '../parts/ScheduleEditorStyles';
import { weekdayName } from '../weekdayName';

/** A contract knows weekdays, and no dates. */
export function ContractWeekdayHeader({ onPress }: { onPress: (weekday: number) => void }) {
  return (
    <View style={[ScheduleEditorStyles.headerRow, styles.header]}>
      {weekdays.map((weekday) => (
        <ContractWeekdayHeaderCell key={weekday} weekday={weekday} onPress={() => onPress(weekday)} />
      ))}
    </View>
  );
}

function ContractWeekdayHeaderCell({ weekday, onPress }: { weekday: number; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[ScheduleEditorStyles.centred, styles.cell]}>
      <Text style={styles.name}>{weekdayName(weekday)}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { paddingLeft: nameWidth },
  cell: { flex: 1 },
  name: { ...Typography['font-14-600'], color: Palette.dark },
});
