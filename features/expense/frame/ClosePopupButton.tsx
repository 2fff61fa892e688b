/*
 * Draws a popup's close button and leaves the closing itself to the handler it is given.
 */
import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';

/** In the top right corner of a popup, which leaves 44 free for it. */
export function ClosePopupButton({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={strings.close}
      onPress={onPress}
      style={styles.button}
    >
      <Image source={ImageAssets.closePopup} resizeMode="contain" style={styles.icon} />
    </TouchableOpacity>
  );
}

/**
 * Padding of 12 on both sides of the 20 wide icon makes a pressable square of 44. Being absolutely
 * placed, it takes no room in the popup's layout.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, right: 0, padding: 12 },
  icon: { width: 20, height: 20 },
});
