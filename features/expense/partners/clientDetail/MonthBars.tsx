import { Pressable, StyleSheet, Text, View } from 'react-native';
import { chosenState } from '#/ui/buttons/chosenState';
import { Growing } from '#/ui/charts/Growing';
import { fontFamily, Palette } from '#/ui/theme';
import { scaleOf, type MonthFigures } from './monthlyFigures';

export const series = [
  { figure: 'revenue', name: '매출', color: Palette.deepSkyBlue },
  { figure: 'purchase', name: '매입', color: '#f12752' },
  { figure: 'uncollected', name: '미수', color: '#7a7a7a' },
] as const;

interface MonthBarsProps {
  /** The first has no bars, but counts for the scale. */
  months: readonly MonthFigures[];
  selected: MonthFigures;
  onSelect: (index: number) => void;
}

const plotHeight = 160;
const tickHeight = 16;

export function MonthBars({ months, selected, onSelect }: MonthBarsProps) {
  const { largest, ticks, unitLine } = scaleOf(months);
  const heightOf = (amount: number) => (largest > 0 ? (Math.max(amount, 0) / largest) * plotHeight : 0);
  return (
    <View>
      {ticks.map(({ value, label }) => (
        <View key={label} aria-hidden style={[styles.tick, { top: plotHeight - heightOf(value) - tickHeight / 2 }]}>
          <Text style={[styles.small, styles.tickLabel]}>{label}</Text>
          <View style={styles.tickLine} />
        </View>
      ))}
      <View style={styles.months}>
        {months.slice(1).map((month, index) => (
          <Pressable
            key={index}
            accessibilityRole="button"
            accessibilityLabel={month.label || '-'}
            {...chosenState(month === selected)}
            onPress={() => onSelect(index + 1)}
            style={styles.month}
          >
            <Growing direction="up" duration={2000} style={styles.bars}>
              {series.map(({ figure, color }) => (
                <View key={figure} style={[styles.bar, { height: heightOf(month[figure]), backgroundColor: color }]} />
              ))}
            </Growing>
            <Text style={[styles.monthLabel, month === selected && styles.selected]}>{month.label}</Text>
          </Pressable>
        ))}
      </View>
      <Text style={[styles.small, styles.unit]}>{unitLine}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  small: { fontFamily, fontSize: 12, lineHeight: tickHeight, color: Palette.battleshipGrey },
  tick: { position: 'absolute', right: 0, left: 0, height: tickHeight, flexDirection: 'row', alignItems: 'center' },
  tickLabel: { width: 20 },
  tickLine: { flex: 1, height: 1, backgroundColor: Palette.whiteGrey },
  months: { flexDirection: 'row', marginLeft: 20 },
  month: { flex: 1, alignItems: 'center', gap: 8 },
  bars: { height: plotHeight, flexDirection: 'row', alignItems: 'flex-end', gap: 3 },
  bar: { width: 11, borderTopLeftRadius: 5.5, borderTopRightRadius: 5.5 },
  monthLabel: { fontFamily, fontSize: 14, lineHeight: 20, fontWeight: '300', color: Palette.black },
  selected: { fontWeight: '600' },
  unit: { minHeight: tickHeight, marginTop: 8, textAlign: 'right' },
});
