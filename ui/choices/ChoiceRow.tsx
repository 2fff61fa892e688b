/*
 * Draws a row with a tick, a title and a note at the right edge. It keeps no state: a press only
 * calls the caller, and the tick and frame change when `isChosen` comes back changed.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { Palette, Typography } from '#/ui/theme';

interface ChoiceRowProps {
  /**
   * Only tells screen readers whether the choice is single; the look and the press are the same
   * for both.
   */
  role: 'radio' | 'checkbox';
  title: string;
  /**
   * Cut to one line; it takes the width that the title leaves.
   */
  note?: string;
  isChosen: boolean;
  onPress: () => void;
}

/** One of several framed rows, ticked while it is chosen. */
export function ChoiceRow({ role, title, note, isChosen, onPress }: ChoiceRowProps) {
  return (
    <Pressable
      accessibilityRole={role}
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <LineIcon name="check" size={20} color={isChosen ? Palette.deepSkyBlue : Palette.veryLightThree} />
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={1} style={styles.note}>
        {note}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: 5,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 8,
  },
  chosen: { borderColor: Palette.deepSkyBlue, backgroundColor: '#007dff1a' },
  title: { ...Typography.subtitle2, flexShrink: 1, color: Palette.black },
  note: { ...Typography['font-13'], flex: 1, textAlign: 'right', color: Palette.gray6 },
});
