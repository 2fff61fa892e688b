import { StyleSheet, Text, View } from 'react-native';
import type { StoreGroupRecord, StoreListItem } from '#/state/storeGroups';
import { titleOf } from './storeLabels';
import { storesIn, type StoreSection } from './storeSections';
import { minimumCardWidth, StoreCard } from './StoreCard';
import { StoreRow } from './StoreRow';
import type { ViewMode } from './useMainStoreList';

interface StoreGroupSectionProps {
  viewMode: ViewMode;
  section: StoreSection;
  onPressStore: (store: StoreListItem, groupId: StoreGroupRecord['storeGroupId']) => void;
}

/** A line of a company's workplaces: two cards side by side, or rows one below the other. */
export function StoreGroupSection({ viewMode, section, onPressStore }: StoreGroupSectionProps) {
  const { group, start } = section;
  const stores = storesIn(section);
  const Workplace = viewMode === 0 ? StoreCard : StoreRow;
  return (
    <View style={styles.section}>
      {start === 0 && (
        <Text accessibilityRole="header" style={[styles.title, viewMode === 1 && styles.titleAboveRows]}>
          {titleOf(group)}
        </Text>
      )}
      <View style={viewMode === 0 ? styles.cards : styles.rows}>
        {stores.map((store, index) => (
          <Workplace key={index} store={store} onPress={() => onPressStore(store, group.storeGroupId)} />
        ))}
        {viewMode === 0 && stores.length === 1 && <View style={styles.emptyPlace} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 15, paddingBottom: 12 },
  title: {
    fontFamily: 'NanumSquare_acB',
    marginTop: 8,
    marginBottom: 12,
    fontSize: 16,
    lineHeight: 24,
    color: '#171e26',
  },
  titleAboveRows: { marginTop: 13 },
  cards: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  rows: { gap: 20, paddingBottom: 8 },
  // As wide as a card: its padding and border come before the free space is shared out.
  emptyPlace: { flex: 1, minWidth: minimumCardWidth, paddingHorizontal: 15 },
});
