import { StyleSheet, Text, View, type TextProps, type TextStyle, type ViewProps } from 'react-native';
import { fontFamily, Palette, Typography, type PaletteName, type TypographyName } from '#/ui/theme';

type ColourModifiers = { [name in PaletteName]?: boolean };
type TypographyModifiers = { [name in TypographyName]?: boolean };

export type StyledTextProps = TextProps & ColourModifiers & TypographyModifiers;

const colourOf = (name: string) => (name in Palette ? Palette[name as PaletteName] : undefined);
const presetOf = (name: string) => (name in Typography ? Typography[name as TypographyName] : undefined);

/** Takes the modifiers out of the properties: those that are on, in the order given, become one style. */
function readModifiers(properties: object): { look: TextStyle; others: object } {
  const look: TextStyle = {};
  const others: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(properties)) {
    const color = colourOf(name);
    const preset = presetOf(name);
    if (!color && !preset) others[name] = value;
    else if (value) Object.assign(look, preset ?? { color });
  }
  return { look, others };
}

/** A text whose look is named: `<StyledText font-14-500 paleRed>`. A `style` goes over the named look. */
export function StyledText({ style, ...properties }: StyledTextProps) {
  const { look, others } = readModifiers(properties);
  return <Text {...others} style={[styles.text, look, style]} />;
}

/** A box with the named background: `<StyledView paleGrey>`. */
export function StyledView({ style, ...properties }: ViewProps & ColourModifiers) {
  const { look, others } = readModifiers(properties);
  return <View {...others} style={[{ backgroundColor: look.color }, style]} />;
}

const styles = StyleSheet.create({ text: { fontFamily } });
