import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { strings } from '#/core/texts/strings';
import { listen } from '#/platform/backKey';
import { blockKeyboard } from '#/platform/keyboardBlock';
import { createRegistryContext, useEntry } from '#/ui/layers/registry';
import { fontFamily, Palette } from '#/ui/theme';

export interface LoadingText {
  /** Under the spinner. */
  textContent?: string;
  textStyle?: StyleProp<TextStyle>;
}

export const LoadingContext = createRegistryContext<LoadingText>();

/**
 * Covers the whole app while something is under way; nothing can be pressed until then. There is one veil however many
 * ask for it, and it stays until the last of them is done.
 */
export function LoadingOverlay({ visible, ...text }: LoadingText & { visible: boolean }) {
  const isAtRoot = useEntry(LoadingContext, visible ? text : undefined);
  return visible && !isAtRoot ? <LoadingVeil {...text} /> : null;
}

export function LoadingVeil({ textContent, textStyle }: LoadingText) {
  useEffect(() => listen(() => true), []);
  useEffect(() => blockKeyboard(), []);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={textContent || strings.waitASecond}
      accessibilityLiveRegion="polite"
      accessibilityViewIsModal
      style={[StyleSheet.absoluteFill, styles.veil]}
    >
      <ActivityIndicator size="large" color={Palette.white} />
      {textContent ? <Text style={[styles.text, textStyle]}>{textContent}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  text: { marginTop: 16, fontFamily, fontSize: 16, color: Palette.white, textAlign: 'center' },
});
