import { FlatList, Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { StartImages } from '#/ui/startImages';
import { Screen } from '#/ui/layout/Screen';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { Palette } from '#/ui/theme';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { EmptyStoreList } from './EmptyStoreList';
import { StoreGroupSection } from './StoreGroupSection';
import { StoreListHeader } from './StoreListHeader';
import { sectionsOf } from './storeSections';
import type { useMainStoreList } from './useMainStoreList';

export function MainStoreListView(list: ReturnType<typeof useMainStoreList>) {
  return (
    <Screen isHeadless isBusy={list.isEntering}>
      <View style={styles.topBar}>
        <Image source={StartImages.icTextLogo} style={styles.logo} />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={strings.setting}
          hitSlop={12}
          onPress={list.openSettings}
        >
          <Image source={StartImages.icSettings} style={styles.settings} />
        </TouchableOpacity>
      </View>
      <FlatList
        data={sectionsOf(list.groups)}
        keyExtractor={(_section, position) => String(position)}
        renderItem={({ item }) => (
          <StoreGroupSection viewMode={list.viewMode} group={item} onPressStore={list.chooseWorkplace} />
        )}
        ListHeaderComponent={
          <StoreListHeader
            isSpinnerShow={list.isSpinnerShow}
            viewMode={list.viewMode}
            onChooseViewMode={list.chooseViewMode}
            searchText={list.searchText}
            onSearch={list.search}
            onPressBanner={list.openBanner}
          />
        }
        ListHeaderComponentStyle={styles.aboveWorkplaces}
        ListEmptyComponent={<EmptyStoreList {...list} />}
        ListFooterComponent={<View style={styles.listEnd} />}
        refreshControl={<RefreshControl refreshing={list.refreshing} onRefresh={list.refresh} />}
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        initialNumToRender={2}
        windowSize={7}
        style={styles.list}
      />
      <BottomButton text="+ 사업장 추가하기" onPress={list.addWorkplace} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  topBar: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Palette.lightPeriwinkle,
  },
  logo: { width: 104, height: 32 },
  settings: { width: 24, height: 24 },
  list: { backgroundColor: Palette.whiteTwo },
  aboveWorkplaces: { zIndex: 1 },
  listEnd: { height: 30 },
});
