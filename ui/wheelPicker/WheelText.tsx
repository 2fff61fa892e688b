/*
 * Draws one entry of a wheel, cut to its longest length and coloured by its distance from the
 * middle.
 */
import { StyleSheet, Text } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';
import type { WheelLook } from './Wheel';

interface WheelTextProps {
  text: string;
  look: Pick<WheelLook, 'fontSize' | 'maxTextLength'>;
  /** Rows between this entry and the chosen one: the further off, the paler. */
  distance?: number;
  numberOfLines?: number;
}

/**
 * From the chosen entry outwards.
 */
const colours = [Palette.dark, Palette.brownGrey, Palette.lightBlueGrey];

export function WheelText({
  text,
  look: { fontSize, maxTextLength = Infinity },
  distance = 0,
  numberOfLines = 1,
}: WheelTextProps) {
  // Distances 0, 1 and 2 take their own colour; from 3 on the index is held at 2, so far rows
  // share the palest one.
  const color = colours[Math.min(distance, colours.length - 1)];
  return (
    <Text style={[styles.text, { fontSize, color }]} numberOfLines={numberOfLines}>
      {text.length > maxTextLength ? `${text.slice(0, maxTextLength)}...` : text}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { fontFamily, textAlign: 'center', paddingHorizontal: 2 } });
