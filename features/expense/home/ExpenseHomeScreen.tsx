/*
 * Lays out the home page as one scrolling column under the frame of tab 0. useExpenseHome holds
 * the page's state and press handlers, and the screen passes them down. The cards are given the
 * same refreshing flag and otherwise get only the few values and handlers they need. The page
 * keeps the ref of the scroll view itself, because its last card asks to be scrolled into sight
 * when it grows.
 */
import { useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { BlogCarousel } from '#/domain/blog/BlogCarousel';
import { getBlogItemList } from '#/domain/blog/blogPosts';
import { useCardLoad, type CardProps } from '#/domain/home/useCardLoad';
import { KeyboardAwareScrollView } from '#/platform/KeyboardAwareScrollView';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { Palette } from '#/ui/theme';
import { ExpenseTabScreen } from '../frame/ExpenseTabScreen';
import { SyncProgressBar } from '../frame/SyncProgressBar';
import { ExpenseHomeCardStyles as cardStyles, pageMargin } from './cards/ExpenseHomeCardStyles';
import { CardSalesChartCard } from './cardSales/CardSalesChartCard';
import { CashFlowCard } from './cashFlow/CashFlowCard';
import { ExpenseAlertCards } from './ExpenseAlertCards';
import { SalesPurchaseChartCard } from './salesPurchase/SalesPurchaseChartCard';
import { SetupProgressCard } from './SetupProgressCard';
import { useExpenseHome } from './useExpenseHome';

/** The first screen of an expense workplace: its money at a glance, and the ways to link what is missing. */
export function ExpenseHomeScreen() {
  const home = useExpenseHome();
  // There are two flags: refreshing goes to the cards, while home.isPulled only drives the spinner
  // of the pull gesture.
  const { refreshing } = home;
  // Read when the timer fires and not when it is set, so a page that has gone by then is null and
  // the scroll is skipped.
  const page = useRef<ScrollView>(null);
  // The last card has to grow first.
  const onScrollToEnd = () => void setTimeout(() => page.current?.scrollToEnd({ animated: true }), 100);
  return (
    <ExpenseTabScreen selectIndex={0}>
      <KeyboardAwareScrollView
        ref={page}
        refreshControl={<RefreshControl refreshing={home.isPulled} onRefresh={home.onRefresh} />}
        style={cardStyles.container}
      >
        <SyncProgressBar
          isShown={!home.isHomeTaxSync}
          percentage={home.homeTaxSyncPercentage}
          title="홈택스 정보를 불러오는중 입니다."
          backgroundColor={Palette.white}
        />
        <View style={styles.cards}>
          <ExpenseBlogCarousel refreshing={refreshing} />
          <CashFlowCard refreshing={refreshing} payRollStoreIdList={home.payRollStoreIdList} />
          <ExpenseAlertCards refreshing={refreshing} onPressUpperNotiCard={home.onPressUpperNotiCard} />
          <SetupProgressCard refreshing={refreshing} onPressStepCard={home.onPressStepCard} />
          <SalesPurchaseChartCard refreshing={refreshing} />
          <CardSalesChartCard refreshing={refreshing} onScrollToEnd={onScrollToEnd} />
        </View>
      </KeyboardAwareScrollView>
    </ExpenseTabScreen>
  );
}

/**
 * Holds its load in a component of its own, so a change in the blog's state renders the carousel
 * again and not the whole page.
 */
function ExpenseBlogCarousel({ refreshing }: CardProps) {
  const { value, isLoading } = useCardLoad(() => getBlogItemList('expense'), refreshing);
  return <BlogCarousel blogItem={value} isLoading={isLoading} style={styles.blog} />;
}

/**
 * The side padding has to stay pageMargin: cardWidth subtracts the same constant twice, and the
 * charts are drawn at that width.
 */
const styles = StyleSheet.create({
  cards: { paddingTop: 17, paddingHorizontal: pageMargin, paddingBottom: 43 },
  blog: { marginBottom: 22 },
});
