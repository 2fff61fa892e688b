/*
 * Lays the top bar out in three columns: the back button, the title, and an empty view. Pressing
 * anywhere on the arrow or the logo leaves the scene.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { popScene } from '#/core/scenes';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { Palette, Typography } from '#/ui/theme';

/** A navigation bar with the product's logo on its back button, and the workplace's name as its title. */
export function WorkplaceBar({ storeName }: { storeName: string }) {
  // The empty view at the end is as wide as the button, which keeps the title in the middle of the
  // bar. On a screen 360 wide, 152 remain for the title, and a longer name is cut to one line.
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={spokenName('back')}
        onPress={() => popScene()}
        style={[styles.side, styles.back]}
      >
        <Image source={ImageAssets.backShape} resizeMode="contain" style={styles.arrow} />
        <Image source={ImageAssets.headerKelvo} resizeMode="contain" style={styles.logo} />
      </TouchableOpacity>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {storeName}
      </Text>
      <View style={styles.side} />
    </View>
  );
}

/**
 * Padding, arrow and logo take 10 + 24 + 64 = 98 of the side's 104.
 */
const styles = StyleSheet.create({
  bar: { height: 54, flexDirection: 'row', alignItems: 'center' },
  side: { width: 104 },
  back: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', paddingLeft: 10 },
  arrow: { width: 24, height: 24 },
  logo: { width: 64, height: 24 },
  title: { ...Typography['font-17-bold'], flex: 1, textAlign: 'center', color: Palette.midnight },
});
