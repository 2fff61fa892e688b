/*
 * Shows the total labour cost with its change, a chart of the months, and a title row with the
 * button for the period. It holds no state: the figures, the chosen month and the handlers come
 * from the salary tab.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Backdrop } from '#/ui/layout/Backdrop';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { Palette, Typography } from '#/ui/theme';
import { periodOf } from '../runs/periods';
import { CostChart } from './CostChart';
import { changeText } from './runTexts';
import type { SalaryTab } from './useSalaryTab';

export function CostHeader(header: SalaryTab['header']) {
  // The chart needs at least 5 months and takes the first 6: with 4 it is left out, with 8 the
  // last two are dropped. As the cut starts at 0, a pressed column's index is also its index in
  // predictList. An unknown period index shows the label for a year, periodOf's fallback. The
  // backdrop passes 0 where a run's card passes its payrollId to show the menu.
  return (
    <Backdrop onPress={() => header.onPressShowDelete(0)}>
      <LinearGradient colors={['#007dffa3', Palette.deepSkyBlue]}>
        <View style={styles.figures}>
          <Text style={styles.line}>총 인건비(급여 + 원천세)</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
            {wholeAmount(header.predictAmount)}원
          </Text>
          <Text style={styles.line}>{changeText(header.predictPercentage)}</Text>
        </View>
        {header.predictList.length >= 5 && (
          <CostChart
            months={header.predictList.slice(0, 6)}
            mean={header.predictMean}
            chosenIndex={header.clickIndex}
            onChoose={header.chartClick}
          />
        )}
      </LinearGradient>
      <View style={styles.titleRow}>
        <Text accessibilityRole="header" style={styles.title}>
          프로젝트
        </Text>
        <TouchableOpacity accessibilityRole="button" onPress={() => header.monthChangeClick()} style={styles.period}>
          <Text style={styles.periodLabel}>{periodOf(header.periodIndex).label}</Text>
          <LineIcon name="down" size={14} color={Palette.gray6} />
        </TouchableOpacity>
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  figures: { gap: 4, paddingHorizontal: 24, paddingTop: 24, paddingBottom: 16 },
  line: { ...Typography.body2, color: Palette.white },
  amount: { ...Typography.h1, color: Palette.white },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  title: { ...Typography.subtitle1, color: Palette.black },
  period: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 6,
  },
  periodLabel: { ...Typography.body2, color: Palette.dark },
});
