/*
 * Provides the two small buttons of the editors: a filled one with text, which can carry a Halo,
 * and a bare image for closing. Both call onPress without the press event, so a handler with an
 * optional parameter does not receive it by accident.
 */
import { Image, StyleSheet, Text, TouchableOpacity, type ImageRequireSource, type ViewStyle } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette, Typography } from '#/ui/theme';
import { Halo, type Control } from './Halo';

interface BarButtonProps {
  text: string;
  /**
   * Applied after the button's own style, so it can override the width of 70, for example.
   */
  style?: ViewStyle;
  control?: Control;
  onPress: () => void;
}

/** A small filled button in the bar at the top of an editor or its form. */
export function BarButton({ text, style, control, onPress }: BarButtonProps) {
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={6} onPress={() => onPress()} style={[styles.button, style]}>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      {control && <Halo of={control} />}
    </TouchableOpacity>
  );
}

export function CloseButton({ image, onPress }: { image: ImageRequireSource; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={strings.close}
      onPress={() => onPress()}
      style={styles.close}
    >
      <Image source={image} tintColor={Palette.black} />
    </TouchableOpacity>
  );
}

/**
 * The filled button is 28 high and gains 6 above and below by hitSlop, 40 in all; the close button
 * is 44 square and goes without.
 */
const styles = StyleSheet.create({
  button: { width: 70, height: 28, justifyContent: 'center', borderRadius: 2, backgroundColor: Palette.deepSkyBlue },
  text: { ...Typography['font-14'], color: Palette.white, textAlign: 'center' },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
