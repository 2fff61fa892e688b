/*
 * Stacks the cards of the sales home in a scroll view and loads none of their data itself. One
 * pull sets a single refreshing flag, which goes down to all four cards. Each passes it on to
 * useCardLoad with a request of its own, so a slow card does not hold up the others.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { BlogCarousel } from '#/domain/blog/BlogCarousel';
import { getBlogItemList } from '#/domain/blog/blogPosts';
import { useCardLoad, useRefreshSignal, type CardProps } from '#/domain/home/useCardLoad';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { SalesTabScreen } from '../frame/SalesTabScreen';
import { SalesCallsCard } from './SalesCallsCard';
import { SalesRecentActivityCard } from './SalesRecentActivityCard';
import { SalesSetupProgressCard } from './SalesSetupProgressCard';

/** The home of a sales workplace: four cards, each of which loads by itself. */
export function SalesHomeScreen() {
  const { refreshing, onRefresh } = useRefreshSignal();
  return (
    <SalesTabScreen selectIndex={0}>
      <ScrollView
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        <SalesBlogCarousel refreshing={refreshing} />
        <SalesSetupProgressCard refreshing={refreshing} />
        <SalesRecentActivityCard refreshing={refreshing} />
        <SalesCallsCard refreshing={refreshing} />
      </ScrollView>
    </SalesTabScreen>
  );
}

/**
 * A component of its own, so that a change in this load draws the carousel anew and not the whole
 * screen.
 */
function SalesBlogCarousel({ refreshing }: CardProps) {
  const { value: posts, isLoading } = useCardLoad(() => getBlogItemList('sales'), refreshing);
  return <BlogCarousel blogItem={posts} isLoading={isLoading} />;
}

/**
 * flexGrow lets the grey ground fill the height when the cards are shorter than the screen.
 */
const styles = StyleSheet.create({ cards: { flexGrow: 1, gap: 30, padding: 20, backgroundColor: '#fafafa' } });
