/*
 * Draws a coloured row with a pressable body inside, and offers ready-made labels to put into it.
 * The colours come from a preset unless the caller gives others, and row and body share the same
 * fill. A spinner replaces the content while loading, but does not block presses; `disable` does
 * that. The labels hang on the component itself, so one import brings both.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  Text,
  View,
  type ColorValue,
  type StyleProp,
  type TextProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { hasNotch, isIOS } from '#/platform/device';
import { buttonBorderWidth, buttonRadius, fontFamily, Palette } from '#/ui/theme';
import { TouchableHighlight } from './TouchableHighlight';

export const BUTTON_COLOR = { NONE: 'none', BLUE: 'blue', GRAY: 'gray' } as const;
export type ButtonColor = (typeof BUTTON_COLOR)[keyof typeof BUTTON_COLOR];

const presets: Record<ButtonColor, { background: string; pressed: string }> = {
  none: { background: '#fff', pressed: '#fff' },
  blue: { background: Palette.deepSkyBlue, pressed: Palette.deepSkyBlue },
  gray: { background: '#9ea5ad', pressed: '#7e8792' },
};

export interface FButtonProps {
  children?: ReactNode;
  onPress?: () => void;
  color?: ButtonColor;
  /** Over the preset's colour; empty counts as not given. */
  bgColor?: ColorValue;
  activeBgColor?: ColorValue;
  disable?: boolean;
  rounded?: boolean;
  /** The pressable body: height, padding, radius. */
  style?: StyleProp<ViewStyle>;
  /** The row around it: margins. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The button stands at the bottom edge of the screen. */
  bottom?: boolean;
  /** A spinner in place of the content. Presses still count. */
  isLoading?: boolean;
  /** The content fills the body. */
  isIcon?: boolean;
  /** Needed where the content has no text. */
  accessibilityLabel?: string;
  testID?: string;
}

/** The app's main button. Its content is usually one of `FButton.MainText`, `.CommonText` and so on. */
export function FButton({
  children,
  onPress,
  color = 'none',
  bgColor,
  activeBgColor,
  disable = false,
  rounded = false,
  style,
  containerStyle,
  bottom = false,
  isLoading = false,
  isIcon = false,
  accessibilityLabel,
  testID,
}: FButtonProps) {
  // An empty string has to fall through to the preset, which `||` does and `??` would not: blue
  // with an empty bgColor gives deepSkyBlue. A colour name without a preset gives undefined
  // instead of throwing.
  const backgroundColor = bgColor || presets[color]?.background;
  // Not derived from bgColor: gray with bgColor '#007dff' and no activeBgColor still turns
  // '#7e8792' when pressed.
  const pressedColor = activeBgColor || presets[color]?.pressed;
  // The row paints the same fill behind the body, so it needs the body's radius too; flattening
  // finds it in nested style arrays. A radius of 0 counts as not given. With neither a radius nor
  // `rounded` the row stays square, and its fill shows behind the body's rounded corners.
  const borderRadius = StyleSheet.flatten(style)?.borderRadius || (rounded ? buttonRadius : 0);
  // The extra space belongs to the row, so the button's colour runs on below the body.
  const paddingBottom = bottom && isIOS && hasNotch() ? 10 : 0;
  // On the body the colour comes after `style`, so a backgroundColor given there has no effect. On
  // the row `containerStyle` comes last and can override fill, radius and padding.
  return (
    <View style={[styles.row, { backgroundColor, borderRadius, paddingBottom }, containerStyle]}>
      <TouchableHighlight
        disabled={disable}
        onPress={onPress}
        activeOpacity={disable ? 1 : 0.5}
        underlayColor={pressedColor}
        style={[styles.body, style, { backgroundColor }]}
        accessibilityState={{ disabled: disable, busy: isLoading }}
        accessibilityLabel={accessibilityLabel}
        testID={testID}
      >
        {isLoading ? (
          <ActivityIndicator size="small" color={Palette.white} />
        ) : (
          <View style={isIcon ? styles.fullContent : styles.content}>{children}</View>
        )}
      </TouchableHighlight>
    </View>
  );
}

/**
 * Call it at module level, not while rendering: each call makes a new component type, which React
 * would mount afresh.
 */
function textPart(look: TextStyle) {
  return function ButtonLabel({ style, ...others }: TextProps) {
    return <Text {...others} style={[styles.text, look, style]} />;
  };
}

/**
 * The caller's style comes last, so a textDecorationLine in it wins over `underline`.
 */
function CancelText({ underline = false, style, ...others }: TextProps & { underline?: boolean }) {
  const textDecorationLine = underline ? 'underline' : 'none';
  return <Text {...others} style={[styles.text, styles.cancelText, { textDecorationLine }, style]} />;
}

// These calls run before `styles` below is set; that works because a label reads `styles` when it
// renders.
FButton.MainText = textPart({ fontSize: 18, fontWeight: 'bold' });
FButton.SubText = textPart({ fontSize: 13 });
FButton.CommonText = textPart({ fontSize: 16 });
FButton.Text14 = textPart({ fontSize: 14 });
FButton.CancelText = CancelText;

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  body: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: buttonBorderWidth,
    borderRadius: buttonRadius,
  },
  content: { flexShrink: 1, paddingVertical: 9 },
  fullContent: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  text: { fontFamily, textAlign: 'center', color: Palette.white },
  cancelText: { fontSize: 14, color: '#486079' },
});
