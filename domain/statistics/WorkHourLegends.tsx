/*
 * Shows a row of colour swatches with their translated names, aligned to the right. The colours
 * are written here a second time: they have to match progressColor in workHourFigures and the two
 * extra colours in barSegments.
 */
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { fontFamily, Palette } from '#/ui/theme';

/**
 * The labels are keys of the string table, and "as const" keeps them literal so that
 * strings[label] is type-checked.
 */
const items = [
  { label: 'regularTimeWork', color: '#486079' },
  { label: 'paidVacation', color: Palette.deepSkyBlue },
  { label: 'overTimeWork', color: Palette.tealishGreen },
] as const;

/** What the colours of the work-hour bars mean. */
export function WorkHourLegends({ dashboard = false }: { dashboard?: boolean }) {
  return (
    <View style={[styles.row, { marginRight: dashboard ? 0 : 20 }]}>
      {items.map(({ label, color }) => (
        <View key={label} style={styles.item}>
          <View style={[styles.bar, { backgroundColor: color }]} />
          <Text style={styles.label}>{strings[label]}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-end', flexDirection: 'row', gap: 13 },
  item: { flexDirection: 'row', alignItems: 'center' },
  bar: { width: 10, height: 4, marginVertical: 5, marginRight: 6 },
  label: { fontFamily, fontSize: 12, fontWeight: '300', color: '#486079' },
});
