/*
 * Draws a small picture in a larger pressable square and pins it to the corner of whatever holds
 * it. Being placed absolutely it takes no room, so the content beneath has to keep that corner
 * free.
 */
import { Image, StyleSheet, TouchableOpacity, type ImageSourcePropType, type ImageStyle } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';

interface CloseIconProps {
  onPress?: () => void;
  picture?: ImageSourcePropType;
  /** On another ground than white. */
  pictureStyle?: ImageStyle;
}

/** At the top right corner of a popup's box, over its content. */
export function CloseIcon({ onPress, picture = ImageAssets.btn_popup_closed, pictureStyle }: CloseIconProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={strings.close}
      onPress={onPress}
      style={styles.area}
    >
      <Image source={picture} style={[styles.icon, pictureStyle]} />
    </TouchableOpacity>
  );
}

/**
 * The icon of 18 is centred in an area of 44, which leaves 13 on each side that also takes
 * presses.
 */
const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 18, height: 18 },
});
