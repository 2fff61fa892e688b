import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { storeTime } from '#/core/time';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';
import { useLoad } from '#/ui/loading/useLoad';
import { nanumSquare, Palette } from '#/ui/theme';
import { amountText } from '../../documents/wizard/rowTexts';
import { getClientChartData } from '../../frame/service/clients';
import { payloadOf } from '../../frame/service/storeCall';
import { MonthBars, series } from './MonthBars';
import { comparisonLine, monthsOf, profitOf } from './monthlyFigures';

async function loadMonths(companyId: number) {
  return monthsOf(payloadOf(await getClientChartData(companyId, storeTime().format('YYYY-MM')))?.monthlyStats);
}

/** Sales, purchases and open claims of the last four months; a tap on one shows its figures. */
export function ClientMonthlyChart({ companyId, clientName }: { companyId: number; clientName: string }) {
  const { value: months = [], isLoading } = useLoad(() => loadMonths(companyId), companyId);
  const [index, select] = useState(4);
  const [month, monthBefore] = [months[index], months[index - 1]];
  if (!month || !monthBefore) return <View style={isLoading && styles.card}>{isLoading && <LoadingSpinner />}</View>;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.summary}>
          <Text style={styles.name}>{`거래처명 : ${clientName}`}</Text>
          <Text style={styles.profit}>{`₩ ${amountText(profitOf(month))}`}</Text>
          <Text style={[styles.small, styles.comparison]}>{comparisonLine(month, monthBefore)}</Text>
        </View>
        <View style={styles.legend}>
          {series.map(({ figure, name, color }) => (
            <View key={figure} style={styles.legendRow}>
              <View style={[styles.square, { backgroundColor: color }]} />
              <Text style={styles.small}>{`${name} : ₩ ${amountText(month[figure])}`}</Text>
            </View>
          ))}
        </View>
      </View>
      <MonthBars months={months} selected={month} onSelect={select} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 360, gap: 28, padding: 20, borderBottomWidth: 1, borderBottomColor: Palette.whiteGrey },
  head: { flexDirection: 'row', gap: 8 },
  summary: { flex: 1, gap: 6 },
  name: { fontFamily: nanumSquare.regular, fontSize: 14, lineHeight: 20, color: Palette.black },
  profit: { fontFamily: nanumSquare.bold, fontSize: 22, lineHeight: 30, color: Palette.black },
  small: { fontFamily: nanumSquare.regular, fontSize: 12, lineHeight: 18, color: Palette.battleshipGrey },
  comparison: { minHeight: 18 },
  legend: { gap: 6 },
  legendRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  square: { width: 10, height: 10 },
});
