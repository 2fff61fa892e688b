/*
 * Draws the card-sales card from what useCardSales returns and keeps no state itself. The chosen
 * view picks the summary, the unit text and the chart, so these three change together. Two covers
 * are nested: the outer one is on while the card loads or is not linked, the inner one lies over
 * the chart alone while the base line is edited. The editor is a sibling of the inner cover, and
 * the link button and the spinner are siblings of the outer one.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { chosenState } from '#/ui/buttons/chosenState';
import { CoverableView } from '#/ui/layers/CoverableView';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';
import { nanumSquare, Palette } from '#/ui/theme';
import { CashFlowLegend } from '../charts/CashFlowLegend';
import { chartStyles } from '../charts/chartStyles';
import { baseLineDepth, DailyChart } from '../charts/DailyChart';
import { BaseLineEditor } from '../cards/BaseLineEditor';
import { CardTitle, LinkCover } from '../cards/cardParts';
import { cardWidth, ExpenseHomeCardStyles as cardStyles } from '../cards/ExpenseHomeCardStyles';
import { useCardSales, type CardSalesChartCardProps } from './useCardSales';

/**
 * Each entry is spread into DailyChart as its props, and the keys match those of the summaries and
 * charts. The amount's plotTop also goes into baseLineDepth, so the editor's band follows the
 * chart's base line when this number changes.
 */
const views = {
  amount: { name: '결제액', unit: '원', plotTop: 51 },
  count: { name: '결제건수', unit: '건', plotTop: 48 },
} as const;

/** What the payment gateway has taken day by day, as amounts or as numbers of payments. */
export function CardSalesChartCard(properties: CardSalesChartCardProps) {
  // The base line belongs to the amounts only. The chart gets editBaseLine as its press handler
  // just when the gateway is linked and the amounts are shown, and isEditing is false in the count
  // view, so the editor can rely on the amount's plotTop.
  const { figures, view, unitText, baseLine, isEditing, isLoading, chooseView, editBaseLine, linkGateway } =
    useCardSales(properties);
  const { figure, comparison } = figures.summaries[view];
  return (
    <View style={[cardStyles.cardSalesContainer, isEditing && styles.editing]}>
      <CoverableView isCovered={isLoading || !figures.isLinked} style={styles.fill}>
        <View style={cardStyles.summary}>
          <CardTitle title="신용카드 매출 분석" referenceTime={figures.referenceTime} />
          <View style={styles.views}>
            <ViewButton name={views.amount.name} isChosen={view === 'amount'} onPress={() => chooseView('amount')} />
            <ViewButton name={views.count.name} isChosen={view === 'count'} onPress={() => chooseView('count')} />
          </View>
          <Text style={cardStyles.resultPrice}>{figure}</Text>
          <Text style={cardStyles.comparison}>{comparison}</Text>
          <Text numberOfLines={1} style={cardStyles.note}>
            데이터 소스 : 포트원(아임포트) 연동데이터
          </Text>
          <Text style={chartStyles.unit}>{unitText}</Text>
        </View>
        <View style={[styles.fill, styles.chart]}>
          <CoverableView isCovered={isEditing}>
            <DailyChart
              {...views[view]}
              chart={figures.charts?.[view]}
              width={cardWidth}
              onPressBase={figures.isLinked && view === 'amount' ? editBaseLine : undefined}
            />
            <CashFlowLegend />
          </CoverableView>
          {isEditing && (
            <BaseLineEditor
              baseLine={baseLine}
              subject="카드 매출 기준액"
              depth={baseLineDepth(views.amount.plotTop)}
            />
          )}
        </View>
      </CoverableView>
      {!figures.isLinked && <LinkCover label="포트원(아임포트) 연결하기" width={172} onPress={linkGateway} />}
      {isLoading && <LoadingSpinner />}
    </View>
  );
}

/**
 * The chosen state is given twice, through chosenState's props and through the colours.
 */
function ViewButton({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      {...chosenState(isChosen)}
      onPress={onPress}
      style={[styles.view, isChosen && styles.chosenView]}
    >
      <Text style={[styles.viewName, isChosen && styles.chosenName]}>{name}</Text>
    </Pressable>
  );
}

/**
 * While editing, the minimum height of 484 overrides the card's usual 384, since it comes later in
 * the style array. The extra 100 makes room for the editor's input and button. The negative margin
 * draws the chart up by 14, under the unit text.
 */
const styles = StyleSheet.create({
  editing: { minHeight: 484 },
  fill: { flexGrow: 1 },
  chart: { marginTop: -14, paddingBottom: 16 },
  views: { flexDirection: 'row', marginVertical: 8, borderWidth: 1, borderColor: Palette.lightPeriwinkle },
  view: { flex: 1, height: 42, alignItems: 'center', justifyContent: 'center', backgroundColor: Palette.white },
  chosenView: { backgroundColor: Palette.deepSkyBlue },
  viewName: { fontFamily: nanumSquare.bold, fontSize: 14, color: Palette.black },
  chosenName: { color: Palette.white },
});
