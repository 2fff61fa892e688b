/*
 * Draws a pressable row with a label on the left and, if asked for, a description and an arrow on
 * the right. Nothing in its look changes while it is pressed.
 */
import { Image, Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { fontFamily, Palette } from '#/ui/theme';

interface NoFeedBackTextButtonProps {
  buttonText: string;
  /**
   * The description shows by this flag alone; text given without it stays hidden.
   */
  showbuttonDescription?: boolean;
  buttonDescription?: string;
  showRightArrow?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A row of a settings menu. */
export function NoFeedBackTextButton({
  buttonText,
  showbuttonDescription = false,
  buttonDescription = '',
  showRightArrow = false,
  style,
  onPress,
}: NoFeedBackTextButtonProps) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[styles.row, style]}>
      <Text style={styles.label}>{buttonText}</Text>
      {showbuttonDescription && <Text style={styles.description}>{buttonDescription}</Text>}
      {showRightArrow && <Image source={ImageAssets.btn_arrow_gray} style={styles.arrow} />}
    </Pressable>
  );
}

/**
 * Description and arrow are placed from the right edge and take no room from the label. The
 * description keeps its 37 even without the arrow, so descriptions line up across rows.
 */
const styles = StyleSheet.create({
  row: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: Palette.white,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Palette.lightPeriwinkle,
  },
  label: { fontFamily, fontSize: 16, color: Palette.dark },
  description: { position: 'absolute', right: 37, fontFamily, fontSize: 16, color: '#5c7899' },
  arrow: { position: 'absolute', right: 10 },
});
