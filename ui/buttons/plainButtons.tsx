/*
 * Draws two simple pressables on top of the shared TouchableHighlight: a text row that tells its
 * handlers which row was pressed, and a bordered box for free content. Neither can be disabled.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { buttonRadius, fontFamily, Palette } from '#/ui/theme';
import { TouchableHighlight } from './TouchableHighlight';

interface ButtonTextProps {
  /** Handed to the press handlers, so that a list can share them. */
  index?: number;
  /**
   * Receives `index` rather than the press event, and undefined where the row has none.
   */
  onPress?: (index?: number) => void;
  onPressIn?: (index?: number) => void;
  onPressOut?: (index?: number) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A row with one centred text to press. */
export function ButtonText({ index, onPress, onPressIn, onPressOut, style, children }: ButtonTextProps) {
  // The wrappers drop the event and pass the index. They are set even where the caller gives no
  // handler; `?.` then makes the call do nothing. `style` goes to the outer row, so it can change
  // height and margins but not the text.
  return (
    <View style={[styles.textRow, style]}>
      <TouchableHighlight
        onPress={() => onPress?.(index)}
        onPressIn={() => onPressIn?.(index)}
        onPressOut={() => onPressOut?.(index)}
        underlayColor="rgb(3, 169, 244)"
        style={styles.textBody}
      >
        <Text style={styles.text}>{children}</Text>
      </TouchableHighlight>
    </View>
  );
}

interface BackgroundButtonProps {
  bgColor?: ColorValue;
  activeBgColor?: ColorValue;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  accessibilityLabel?: string;
}

/** A pressable box with a thin border. */
export function BackgroundButton({
  bgColor = Palette.white,
  activeBgColor = Palette.white,
  onPress,
  style,
  children,
  accessibilityLabel,
}: BackgroundButtonProps) {
  // `style` comes after the fill, so a backgroundColor in it wins over `bgColor`. The touchable
  // accepts exactly one child, and the inner View lets callers pass several or none.
  return (
    <TouchableHighlight
      onPress={onPress}
      underlayColor={activeBgColor}
      style={[styles.box, { backgroundColor: bgColor }, style]}
      accessibilityLabel={accessibilityLabel}
    >
      <View>{children}</View>
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  textRow: { height: 60, marginHorizontal: 16 },
  textBody: { flex: 1, justifyContent: 'center' },
  text: { textAlign: 'center', fontFamily, fontSize: 16, color: '#738eab' },
  box: { borderWidth: 1, borderRadius: buttonRadius },
});
