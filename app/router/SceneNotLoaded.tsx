/*
 * Tells the user to check the network, and offers a retry and, where a scene lies below, a way
 * back. The retry itself is left to the caller through `onRetry`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { popScene } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { FButton } from '#/ui/buttons/FButton';
import { Palette, Typography } from '#/ui/theme';
import { openScenes } from './openScenes';

/** Shown in place of a screen whose code could not be fetched. */
export function SceneNotLoaded({ onRetry }: { onRetry: () => void }) {
  // Read once, when the page is mounted. Going back from two scenes leaves one, and a fresh
  // reading could then take the button away while the page is still sliding out.
  const [canLeave] = useState(() => openScenes.get().length > 1);
  return (
    <View style={styles.page}>
      <Text accessibilityRole="alert" style={styles.message}>
        {strings.checkYourNetwork}
      </Text>
      <FButton rounded bgColor={Palette.deepSkyBlue} style={styles.button} onPress={onRetry}>
        <FButton.MainText>{strings.checkAgain}</FButton.MainText>
      </FButton>
      {canLeave && (
        <FButton style={styles.button} onPress={() => popScene()}>
          <Text style={styles.back}>{strings.backToPrevScene}</Text>
        </FButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 12, padding: 24 },
  message: { ...Typography.body1, marginBottom: 12, textAlign: 'center', color: Palette.dark },
  button: { height: 50 },
  back: { ...Typography.body2, color: Palette.metallicBlue },
});
