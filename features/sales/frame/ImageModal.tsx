/*
 * Shows a picture cut to a circle in a popup. The caller owns isVisible, so a press outside only
 * calls onPressClose and the popup stays until the prop changes.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { BaseModal } from '#/ui/modals/BaseModal';

interface ImageModalProps {
  isVisible: boolean;
  source: { uri: string };
  onPressClose: () => void;
}

/** A portrait, enlarged in the middle of the screen. */
export function ImageModal({ isVisible, source, onPressClose }: ImageModalProps) {
  return (
    <BaseModal isVisible={isVisible} onPressOutside={onPressClose} style={styles.frame} boxStyle={styles.circle}>
      <Image accessibilityLabel="" source={source} style={styles.circle} />
    </BaseModal>
  );
}

/**
 * Worked out once, when the module loads. A portrait width of 400 gives a circle 280 across with a
 * radius of 140.
 */
const diameter = DEVICE_SCREEN.PORTRAIT.width * 0.7;

const styles = StyleSheet.create({
  frame: { padding: 0, alignItems: 'center' },
  circle: { width: diameter, height: diameter, borderRadius: diameter / 2 },
});
