/*
 * Draws a row filled by a pressable body, with a centred label and optional children after it. The
 * colours come straight from the caller, without presets, and the height from the theme.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { buttonBorderWidth, buttonHeight, buttonRadius, fontFamily, Palette } from '#/ui/theme';
import { TouchableHighlight } from './TouchableHighlight';

interface FilledButtonProps {
  buttonText?: string;
  onPress?: () => void;
  bgColor?: ColorValue;
  activeBgColor?: ColorValue;
  disable?: boolean;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
  /** After the text, in the same row. */
  children?: ReactNode;
  accessibilityLabel?: string;
  testID?: string;
}

/** A full-width button with a white label. */
export function FilledButton({
  buttonText = '',
  onPress,
  bgColor = Palette.white,
  activeBgColor = Palette.white,
  disable = false,
  fontSize = 16,
  style,
  children,
  accessibilityLabel,
  testID,
}: FilledButtonProps) {
  // While disabled, the underlay takes the resting colour and the opacity stays 1, so nothing can
  // flash. The fill comes after `style` and wins over a backgroundColor in it. The line height
  // follows the font size: 16 gives 19.
  return (
    <View style={styles.row}>
      <TouchableHighlight
        disabled={disable}
        onPress={onPress}
        activeOpacity={disable ? 1 : 0.5}
        underlayColor={disable ? bgColor : activeBgColor}
        style={[styles.body, style, { backgroundColor: bgColor }]}
        accessibilityState={{ disabled: disable }}
        accessibilityLabel={accessibilityLabel}
        testID={testID}
      >
        <View style={styles.content}>
          <Text style={[styles.text, { fontSize, lineHeight: fontSize + 3 }]}>{buttonText}</Text>
          {children}
        </View>
      </TouchableHighlight>
    </View>
  );
}

/**
 * The text takes the width that the children leave and centres itself in that. With an icon after
 * it, the label therefore stands left of the button's middle.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row' },
  body: {
    flex: 1,
    height: buttonHeight,
    justifyContent: 'center',
    borderWidth: buttonBorderWidth,
    borderRadius: buttonRadius,
  },
  content: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, textAlign: 'center', color: Palette.white, fontFamily },
});
