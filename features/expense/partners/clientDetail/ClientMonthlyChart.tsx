import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { listOf } from '#/core/serverValues';
import { storeTime } from '#/core/time';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';
import { useLoad } from '#/ui/loading/useLoad';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { nanumSquare, Palette } from '#/ui/theme';
import { MonthBarChart } from '../../home/charts/MonthBarChart';
import {
  amountIn,
  incomeChange,
  lastPosition,
  monthLabel,
  monthSeries,
  operatingIncome,
} from '../../home/charts/monthBars';
import { getClientChartData } from '../../service/clients';
import { payloadOf } from '../../service/storeCall';

const monthCount = lastPosition + 1;

async function loadMonths(companyId: number) {
  const reply = await getClientChartData(companyId, storeTime().format('YYYY-MM'));
  return listOf(payloadOf(reply)?.monthlyStats).slice(-monthCount);
}

/** Sales, purchases and open claims of the last four months; a tap on one shows its figures. */
export function ClientMonthlyChart({ companyId, clientName }: { companyId: number; clientName: string }) {
  const { width } = useWindowDimensions();
  const { value: months = [], isLoading } = useLoad(() => loadMonths(companyId), companyId);
  const [position, select] = useState(lastPosition);
  if (months.length < monthCount)
    return <View style={isLoading && styles.card}>{isLoading && <LoadingSpinner />}</View>;

  const month = months[position];
  const profit = operatingIncome(month);
  const change = incomeChange(operatingIncome(months[position - 1]), profit);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.summary}>
          <Text style={styles.name}>{`거래처명 : ${clientName}`}</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.profit}>
            {`₩ ${wholeAmount(profit)}`}
          </Text>
          <Text style={[styles.small, styles.comparison]}>
            {change && `${monthLabel(month)} 영업이익 : 전월대비 ${change}`}
          </Text>
        </View>
        <View style={styles.legend}>
          {monthSeries.map(({ key, word, color }) => (
            <View key={key} style={styles.legendRow}>
              <View style={[styles.square, { backgroundColor: color }]} />
              <Text style={styles.small}>{`${word} : ₩ ${wholeAmount(amountIn(month, key))}`}</Text>
            </View>
          ))}
        </View>
      </View>
      <MonthBarChart months={months} position={position} onSelect={select} width={width} firstGrowth={2000} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 320, paddingVertical: 20, borderBottomWidth: 1, borderBottomColor: Palette.whiteGrey },
  head: { flexDirection: 'row', gap: 8, paddingHorizontal: 20 },
  summary: { flex: 1, gap: 6 },
  name: { fontFamily: nanumSquare.regular, fontSize: 14, lineHeight: 20, color: Palette.black },
  profit: { fontFamily: nanumSquare.bold, fontSize: 22, lineHeight: 30, color: Palette.black },
  small: { fontFamily: nanumSquare.regular, fontSize: 12, lineHeight: 18, color: Palette.battleshipGrey },
  comparison: { minHeight: 18 },
  legend: { gap: 6 },
  legendRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  square: { width: 10, height: 10 },
});
