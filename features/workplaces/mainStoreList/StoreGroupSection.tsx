import { StyleSheet, Text, View } from 'react-native';
import type { StoreGroupRecord, StoreListItem } from '#/state/storeGroups';
import { nanumSquare, Palette } from '#/ui/theme';
import { titleOf } from './storeLabels';
import { linesOf, type StoreSection } from './storeSections';
import { minimumCardWidth, StoreCard } from './StoreCard';
import { StoreRow } from './StoreRow';
import type { ViewMode } from './useMainStoreList';

interface StoreGroupSectionProps {
  viewMode: ViewMode;
  group: StoreSection;
  onPressStore: (store: StoreListItem, groupId: StoreGroupRecord['storeGroupId']) => void;
}

/** A company and its workplaces, as cards in two columns or as rows. */
export function StoreGroupSection({ viewMode, group, onPressStore }: StoreGroupSectionProps) {
  const press = (store: StoreListItem) => () => onPressStore(store, group.storeGroupId);
  return (
    <View style={styles.section}>
      {!group.isContinued && (
        <Text accessibilityRole="header" style={[styles.title, viewMode === 1 && styles.titleAboveRows]}>
          {titleOf(group)}
        </Text>
      )}
      {viewMode === 1
        ? group.storeList.map((store, index) => <StoreRow key={index} store={store} onPress={press(store)} />)
        : linesOf(group).map((stores, line) => (
            <View key={line} style={styles.line}>
              {stores.map((store, index) => (
                <StoreCard key={index} store={store} onPress={press(store)} />
              ))}
              {stores.length === 1 && <View style={styles.emptyPlace} />}
            </View>
          ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 15 },
  title: {
    fontFamily: nanumSquare.bold,
    marginTop: 8,
    marginBottom: 12,
    fontSize: 16,
    lineHeight: 24,
    color: Palette.dark,
  },
  titleAboveRows: { marginTop: 13 },
  line: { flexDirection: 'row', justifyContent: 'center', gap: 10, marginBottom: 12 },
  // As wide as a card: its padding and border come before the free space is shared out.
  emptyPlace: { flex: 1, minWidth: minimumCardWidth, paddingHorizontal: 15 },
});
