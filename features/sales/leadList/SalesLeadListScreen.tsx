import { StyleSheet, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { EmptyList } from '#/ui/layout/EmptyList';
import { SalesTabScreen } from '../frame/SalesTabScreen';
import { SearchedList } from '../frame/SearchedList';
import { SalesLeadCard } from './SalesLeadCard';
import { useLeadList } from './useLeadList';

/** The workplace's leads as cards. */
export function SalesLeadListScreen() {
  const { list, openLead } = useLeadList();
  const isAwaitingCards = list.isLoading && !list.isRefreshing;
  return (
    <SalesTabScreen selectIndex={1}>
      <SearchedList
        list={list}
        showsFirstPageSpinner={isAwaitingCards}
        data={isAwaitingCards ? [] : list.rows}
        keyExtractor={({ salesLeadId }) => String(salesLeadId)}
        renderItem={({ item }) => <SalesLeadCard lead={item} onPress={openLead} />}
        ItemSeparatorComponent={CardGap}
        ListEmptyComponent={
          isAwaitingCards ? null : <EmptyList image={ImageAssets.bitmap} text={strings.firstHistoryMessage} />
        }
      />
    </SalesTabScreen>
  );
}

const CardGap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: 20 } });
