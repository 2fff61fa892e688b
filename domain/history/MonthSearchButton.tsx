/*
 * An underlined month with a calendar icon that works as one button; the owner formats the text
 * and opens the picker.
 */
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';

interface MonthSearchButtonProps {
  /** The month as it is shown. */
  dateForSearch: string;
  /**
   * Called on a press, before any new month is chosen, and without arguments.
   */
  onApplicationDateChange: () => void;
}

/** Names the month of a history; a press lets the user pick another. */
export function MonthSearchButton({ dateForSearch, onApplicationDateChange }: MonthSearchButtonProps) {
  // The label replaces the inner text for a screen reader, so it has to repeat the month before it
  // says what a press does. The least height of 44 keeps the target easy to hit.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${dateForSearch}, ${strings.selectMonth}`}
      onPress={() => onApplicationDateChange()}
      style={styles.button}
    >
      <Text style={styles.month}>{dateForSearch}</Text>
      <Image source={ImageAssets.icn_calendar} resizeMode="contain" style={styles.icon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  month: { ...Typography['font-16'], color: Palette.dark, textDecorationLine: 'underline' },
  icon: { width: 20, height: 20 },
});
