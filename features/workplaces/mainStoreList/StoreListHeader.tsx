/*
 * Keeps no state of its own: the search text and the view mode come in as props, and typing, a
 * choice of view or a press on the banner goes back out through a callback. The caller must hand
 * the new value down again for the change to show. The spinner is positioned outside the normal
 * layout, below the header's bottom edge, so showing it does not alter the header's height.
 */
import { ActivityIndicator, Image, Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { StartImages } from '#/ui/startImages';
import { TextInput } from '#/ui/inputs/TextInput';
import { nanumSquare, Palette } from '#/ui/theme';
import type { ViewMode } from './useMainStoreList';
import { ViewModeToggle } from './ViewModeToggle';

interface StoreListHeaderProps {
  /**
   * Governs the spinner alone: the banner, the field and the toggle can still be used while it is
   * true.
   */
  isSpinnerShow: boolean;
  viewMode: ViewMode;
  onChooseViewMode: (viewMode: ViewMode) => void;
  /**
   * Handed to the field as its value, so it has to be updated from what `onSearch` reports.
   */
  searchText: string;
  onSearch: (text: string) => void;
  onPressBanner: () => void;
}

/**
 * Serves as placeholder and as accessibility label, so the field still has a spoken name once
 * typed text has replaced the placeholder.
 */
const searchHint = '사업장 검색(사업장명, 사업자등록번호)';

/** Scrolls with the list: the banner, the search box, and the choice between cards and rows. */
export function StoreListHeader({
  isSpinnerShow,
  viewMode,
  onChooseViewMode,
  searchText,
  onSearch,
  onPressBanner,
}: StoreListHeaderProps) {
  return (
    <View style={styles.header}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="본트렐 고객사 혜택"
        activeOpacity={0.8}
        onPress={onPressBanner}
        style={styles.banner}
      >
        <Image source={StartImages.storeListBanner} style={styles.bannerPicture} />
      </TouchableOpacity>
      <View style={styles.searchBox}>
        <TextInput
          value={searchText}
          onChangeText={onSearch}
          onSubmitEditing={Keyboard.dismiss}
          placeholder={searchHint}
          accessibilityLabel={searchHint}
          maxLength={150}
          autoCorrect={false}
          selectTextOnFocus={false}
          returnKeyType="search"
          style={styles.searchField}
        />
        <Image source={StartImages.icon_search} style={styles.searchIcon} />
      </View>
      <ViewModeToggle viewMode={viewMode} onChoose={onChooseViewMode} />
      {isSpinnerShow && (
        <View style={styles.spinner}>
          <ActivityIndicator accessibilityLabel={strings.waitASecond} size="large" color="#999999" />
        </View>
      )}
    </View>
  );
}

/**
 * The banner's height follows from its width: in a header 375 wide, the margins of 10 on either
 * side leave 355 by 104. The spinner's `top` of 100% is measured on the header's height, so it
 * starts 50 below the header however tall that becomes.
 */
const styles = StyleSheet.create({
  header: { gap: 20, paddingVertical: 20 },
  banner: { marginHorizontal: 10, aspectRatio: 355 / 104 },
  bannerPicture: { width: '100%', height: '100%', borderRadius: 10 },
  searchBox: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 13,
    paddingRight: 16,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 10,
    backgroundColor: Palette.white,
  },
  searchField: {
    flex: 1,
    alignSelf: 'stretch',
    paddingHorizontal: 16,
    fontFamily: nanumSquare.regular,
    fontSize: 15,
    color: Palette.dark,
  },
  // Over the list, so that a reload does not move what the user is about to press.
  spinner: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    marginTop: 50,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  searchIcon: { width: 24, height: 24 },
});
