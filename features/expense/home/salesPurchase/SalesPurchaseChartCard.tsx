/*
 * Shows the operating income of the chosen month, its change from the month before, a bar chart to
 * choose the month with, and a tally for each series. The hook supplies the months and the
 * position, a tap on the chart goes back to it through `select`, and the figures follow from the
 * new position. Until the tax portal is synced the chart is covered by a link to it, and the
 * figures show zeros.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { CardProps } from '#/domain/home/useCardLoad';
import { CoverableView } from '#/ui/layers/CoverableView';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { MonthBarChart } from '../charts/MonthBarChart';
import { incomeChange, monthLabel, monthSeries, operatingIncome } from '../charts/monthBars';
import { CardTitle, LinkCover, Tag } from '../cards/cardParts';
import { cardWidth, ExpenseHomeCardStyles as cardStyles } from '../cards/ExpenseHomeCardStyles';
import { TallyBlock } from './TallyBlock';
import { useSalesPurchase } from './useSalesPurchase';

/** Four months of sales, purchases and receivables, and the chosen month in figures. */
export function SalesPurchaseChartCard({ refreshing }: CardProps) {
  const { analysis, position, isLoading, select, linkTaxPortal } = useSalesPurchase(refreshing);
  // Without an analysis the card takes no room, and its spinner does not show either. This has to
  // come after the hook, which must run on every render.
  if (!analysis) return null;

  const { months, isSynced, isSample } = analysis;
  // This may be undefined when the list is short. The income then counts as 0 and the label is
  // empty.
  const month = months[position];
  // The first month in the list is not drawn, so the earliest bar, at position 1, still has one
  // before it. An empty change, after an income of 0, hides the whole comparison line along with
  // the month's name.
  const change = incomeChange(operatingIncome(months[position - 1]), operatingIncome(month));
  return (
    <View style={cardStyles.costChartContainer}>
      <View style={cardStyles.summary}>
        <View style={styles.titleRow}>
          <CardTitle title="매출/매입 분석" />
          {/* Nothing covers the sample here, and its figures must not be taken for the owner's. */}
          {isSynced && isSample && <Tag text="예시 데이터" isRed />}
        </View>
        <Text style={cardStyles.resultPrice}>{isSynced ? `₩ ${wholeAmount(operatingIncome(month))}` : '₩0'}</Text>
        <Text style={cardStyles.comparison}>
          {change && `${monthLabel(month)} 영업이익 : 전월대비 ${isSynced ? change : '0% 증가'}`}
        </Text>
      </View>
      <View>
        <CoverableView isCovered={!isSynced}>
          <MonthBarChart
            months={months}
            position={position}
            onSelect={isSynced ? select : undefined}
            width={cardWidth}
          />
        </CoverableView>
        {!isSynced && <LinkCover label="홈택스 연결하기" width={142} onPress={linkTaxPortal} />}
      </View>
      {monthSeries.map(({ key, word, color }, index) => (
        <TallyBlock
          key={key}
          word={word}
          color={color}
          tally={isSynced ? month?.[key] : undefined}
          hasRule={index > 0}
        />
      ))}
      {isLoading && <LoadingSpinner />}
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
