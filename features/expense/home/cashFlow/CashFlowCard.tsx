/*
 * Draws the cash-flow card: a summary, the chart of days with its legend, and the carousel of
 * planned withdrawals. The useCashFlow hook supplies the figures and the actions, and the only
 * state kept here is the measured top of the chart. While no bank is linked, a cover with a link
 * button lies over the chart. The base line editor and the spinner come after the coverable
 * content and outside it, so they are drawn over it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CoverableView } from '#/ui/layers/CoverableView';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';
import { CashFlowLegend } from '../charts/CashFlowLegend';
import { chartStyles } from '../charts/chartStyles';
import { baseLineDepth, DailyChart } from '../charts/DailyChart';
import { BaseLineEditor } from '../cards/BaseLineEditor';
import { CardTitle, LinkCover } from '../cards/cardParts';
import { cardWidth, ExpenseHomeCardStyles as cardStyles } from '../cards/ExpenseHomeCardStyles';
import { useCashFlow, type CashFlowCardProps } from './useCashFlow';
import { WithdrawalCarousel } from './WithdrawalCarousel';

/**
 * Goes both to DailyChart and to baseLineDepth. With two different values the editor's band would
 * miss the base line.
 */
const plotTop = 48;

/** The balance of the linked bank accounts day by day, and what is to be paid today. */
export function CashFlowCard(properties: CashFlowCardProps) {
  // Until a load has succeeded the figures are those of an unlinked card, so the overlay with the
  // link button is rendered then too.
  const { figures, unitText, withdrawals, baseLine, isLoading, linkBank, linkPayroll } = useCashFlow(properties);
  // Larger type moves the chart down, and the editor's band with it.
  const [chartTop, setChartTop] = useState(118);
  // Pressing the base line's label opens the editor, but only with a linked bank. Its depth is the
  // chart's top plus the depth of the line within the chart: 118 + (48 + 141) / 2 = 212.5 before
  // the first layout is measured.
  return (
    <View style={cardStyles.todayChartContainer}>
      <CoverableView isCovered={isLoading || baseLine.isOpen}>
        <View style={cardStyles.summary}>
          <CardTitle title="현금흐름" referenceTime={figures.referenceTime} />
          <Text style={cardStyles.resultPrice}>{figures.balance}</Text>
          <Text style={cardStyles.comparison}>{figures.comparison}</Text>
          <Text numberOfLines={1} style={cardStyles.note}>
            등록계좌: {figures.accountLine}
          </Text>
          <Text style={chartStyles.unit}>{unitText}</Text>
        </View>
        <View onLayout={({ nativeEvent }) => setChartTop(nativeEvent.layout.y)} style={styles.chart}>
          <CoverableView isCovered={!figures.isLinked}>
            <DailyChart
              name="현금흐름"
              unit="원"
              chart={figures.chart}
              width={cardWidth}
              plotTop={plotTop}
              onPressBase={figures.isLinked ? baseLine.open : undefined}
            />
          </CoverableView>
          {!figures.isLinked && <BankLinkOverlay onPress={linkBank} />}
        </View>
        <CashFlowLegend />
        <WithdrawalCarousel items={withdrawals} onPressPayroll={() => void linkPayroll()} />
      </CoverableView>
      {baseLine.isOpen && (
        <BaseLineEditor baseLine={baseLine} subject="현금 최저 기준액" depth={chartTop + baseLineDepth(plotTop)} />
      )}
      {isLoading && <LoadingSpinner />}
    </View>
  );
}

/**
 * LinkCover fills its parent, so this view decides what is covered. It starts 17 below the chart's
 * top because the chart is pulled up by 12 under the summary, and the lines there should stay
 * readable.
 */
function BankLinkOverlay({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.overlay}>
      <LinkCover label="은행계좌 연결하기" width={142} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The room above and below the plot is shared with the lines around it.
  chart: { marginTop: -12, marginBottom: -14 },
  overlay: { position: 'absolute', top: 17, right: 0, bottom: 0, left: 0 },
});
