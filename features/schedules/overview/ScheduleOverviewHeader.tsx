/*
 * Draws the bar above the schedule overview: a way back, the store's name and the export button.
 * It keeps no state and decides nothing; what is shown comes in through the props, and the presses
 * go out through the two callbacks.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { getImgPath, ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { navBarHeightForSafeAreaView, Palette, Typography } from '#/ui/theme';

interface ScheduleOverviewHeaderProps {
  storeName: string;
  /**
   * Only lays the N over the export picture. The button works the same with and without it.
   */
  hasNewBadge: boolean;
  onBack: () => void;
  onExport: () => void;
}

/**
 * The name takes the width that the buttons leave, and is cut after one line, so a long one can't
 * push the export button off the screen.
 */
export function ScheduleOverviewHeader({ storeName, hasNewBadge, onBack, onExport }: ScheduleOverviewHeaderProps) {
  // Both buttons hold pictures, so each needs a label to be spoken; the tests also find the export
  // by its label. The logo lies inside the back button, and a press on it goes back too.
  return (
    <View style={styles.headerContainer}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={spokenName('back')}
        onPress={onBack}
        style={styles.back}
      >
        <Image
          source={ImageAssets.btn_navi_back}
          resizeMode="contain"
          tintColor={Palette.black}
          style={styles.picture}
        />
        <Image source={ImageAssets.icLogo} resizeMode="contain" style={styles.picture} />
      </TouchableOpacity>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
        {storeName}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="엑셀 내보내기"
        onPress={onExport}
        style={styles.export}
      >
        <Image source={getImgPath().xls} resizeMode="contain" style={styles.sheet} />
        {hasNewBadge && (
          <View style={styles.newBadge}>
            <Text style={styles.newBadgeText}>N</Text>
          </View>
        )}
      </TouchableOpacity>
    </View>
  );
}

/**
 * The badge is positioned absolutely so that the sheet picture stays centred whether it is there
 * or not. Its radius of 8.5 is half of its 17, which makes it a circle.
 */
const styles = StyleSheet.create({
  headerContainer: { height: navBarHeightForSafeAreaView, flexDirection: 'row', alignItems: 'center', paddingRight: 6 },
  back: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 2, paddingHorizontal: 10 },
  picture: { width: 24, height: 24 },
  name: { ...Typography['font-17-bold'], flex: 1, color: Palette.black },
  export: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  sheet: { width: 28, height: 28 },
  newBadge: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 17,
    height: 17,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8.5,
    backgroundColor: Palette.noticeRed,
  },
  newBadgeText: { ...Typography['font-10-bold'], color: Palette.white },
});
