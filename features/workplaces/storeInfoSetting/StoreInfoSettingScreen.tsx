/*
 * Shows two menu rows, one for how staff clock in and one for who may view work logs. The hook
 * supplies the current clock-in text and both actions, so the screen itself holds no state.
 */
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { useStoreInfoSetting } from './useStoreInfoSetting';

/** The settings of a workplace in Korea. */
export function StoreInfoSettingScreen() {
  // `commuteType` is undefined for a kind of device without a text, and its row then shows only
  // the label and the arrow.
  const { commuteType, openDevices, openViewPermission } = useStoreInfoSetting();
  return (
    <Screen>
      <ScrollView>
        <View style={styles.band}>
          <Text accessibilityRole="header" style={styles.caption}>
            {strings.basicInfoDetail}
          </Text>
        </View>
        <MenuRow label={strings.commuteRecordWay} value={commuteType} onPress={openDevices} />
        <View style={styles.divider} />
        <MenuRow label={strings.staffWorkLogViewPermission} onPress={openViewPermission} />
        <View style={styles.band} />
      </ScrollView>
    </Screen>
  );
}

/**
 * The value's text element is drawn even without a value. The label takes the free width, so the
 * arrow stays at the right edge in either case.
 */
function MenuRow({ label, value, onPress }: { label: string; value?: string; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} style={styles.value}>
        {value}
      </Text>
      <Image source={ImageAssets.iconArrowRight} resizeMode="contain" style={styles.arrow} />
    </TouchableOpacity>
  );
}

/**
 * A long value is held to 60% of the width and cut to one line, which keeps room for the label.
 * `band` serves twice: around the caption, and empty as a strip below the rows, where its minimum
 * height alone makes it visible.
 */
const styles = StyleSheet.create({
  band: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: Palette.paleGreyFour },
  caption: { ...Typography.caption1, color: Palette.metallicBlue },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  label: { ...Typography.body1, flex: 1, color: Palette.dark },
  value: { ...Typography.body2, maxWidth: '60%', textAlign: 'right', color: Palette.themeColor },
  arrow: { width: 8, height: 13 },
  divider: { height: 1, marginHorizontal: 16, backgroundColor: Palette.veryLightPink },
});
