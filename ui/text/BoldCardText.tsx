/*
 * Draws emphasised text inside a sentence and, when asked, makes it a link that dials its own
 * content.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { onPhoneNumClick } from '#/ui/phoneCall';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';

interface BoldCardTextProps {
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
  /** A press dials the text. */
  highlightIsPhoneNum?: boolean;
}

/** The emphasised part of a card's sentence. */
export function BoldCardText({ style, children, highlightIsPhoneNum }: BoldCardTextProps) {
  // The number is put together from the children, of which `toArray` drops null and booleans:
  // "010-" and 12 give "010-12". They should therefore be plain text or numbers.
  const dial = () => void onPhoneNumClick(Children.toArray(children).join(''));
  return (
    <Text
      accessibilityRole={highlightIsPhoneNum ? 'link' : undefined}
      onPress={highlightIsPhoneNum ? dial : undefined}
      style={[styles.text, style]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily, fontSize: 18, fontWeight: fontWeight('600'), lineHeight: 26, color: Palette.deepSkyBlue },
});
