/*
 * Shows a picture of a low battery and, below it, a text with the number of days left. The number
 * comes in as a scene property and nothing is loaded here.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';

declare module '#/core/scenes' {
  interface SceneProps {
    /** `remain` counts days. */
    batteryRemaining: { remain?: number };
  }
}

/** Tells how long the beacon's battery will last, and where to get a new one. */
export function BeaconBatteryScreen({ remain }: SceneProps['batteryRemaining']) {
  // A missing remain is shown as 0 days, since ?? replaces just null and undefined. The content
  // scrolls, so large system fonts cannot push the text out of reach.
  return (
    <Screen>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <Image source={ImageAssets.artwork_low_battery} resizeMode="contain" style={styles.artwork} />
          <Text selectable style={styles.text}>
            {strings.formatString(strings.batteryRemainingDay, remain ?? 0)}
          </Text>
        </View>
      </ScrollView>
    </Screen>
  );
}

/**
 * In text, lineHeight and color come after the spread of body2 and so win over its values.
 */
const styles = StyleSheet.create({
  content: { padding: 16 },
  card: {
    alignItems: 'center',
    gap: 24,
    paddingHorizontal: 12,
    paddingVertical: 40,
    borderWidth: 1,
    borderColor: Palette.whiteGrey,
    borderRadius: 8,
  },
  artwork: { width: 260, height: 170 },
  text: { ...Typography.body2, lineHeight: 24, textAlign: 'center', color: Palette.dark },
});
