import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { listen } from '#/platform/backKey';
import { blockKeyboard } from '#/platform/keyboardBlock';
import { createRegistryContext, useEntry } from '#/ui/layers/registry';
import { fontFamily } from '#/ui/theme';

export const LoadingContext = createRegistryContext<string>();

interface LoadingOverlayProps {
  visible: boolean;
  /** Under the spinner. */
  textContent?: string;
}

/**
 * Covers the whole app while something is under way; nothing can be pressed until then. There is one veil however many
 * ask for it, and it stays until the last of them is done.
 */
export function LoadingOverlay({ visible, textContent = '' }: LoadingOverlayProps) {
  const isAtRoot = useEntry(LoadingContext, visible ? textContent : undefined);
  return visible && !isAtRoot ? <LoadingVeil text={textContent} /> : null;
}

export function LoadingVeil({ text }: { text: string }) {
  useEffect(() => listen(() => true), []);
  useEffect(() => blockKeyboard(), []);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text || strings.waitASecond}
      accessibilityLiveRegion="polite"
      accessibilityViewIsModal
      style={[StyleSheet.absoluteFill, styles.veil]}
    >
      <ActivityIndicator size="large" color="#ffffff" />
      {text !== '' && <Text style={styles.text}>{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  text: { marginTop: 16, fontFamily, fontSize: 18, fontWeight: 'bold', color: '#ffffff', textAlign: 'center' },
});
