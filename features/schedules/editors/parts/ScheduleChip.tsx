/*
 * Draws a schedule or a template as a coloured bar at the top, an optional pay mark, the name and
 * the time. Day cells and template cards share it, and differ in the bar's size and in whether the
 * time may shrink.
 */
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette, Typography } from '#/ui/theme';
import { rowHeight, ScheduleEditorStyles } from './ScheduleEditorStyles';

/** What is drawn of a schedule or a template. */
export interface Chip {
  name: string;
  /**
   * May be empty; the name then stands alone, without a blank line below it.
   */
  time: string;
  /**
   * The colour of the bar. An empty text is turned into undefined, which leaves the bar without a
   * ground.
   */
  line: string;
  /** Paid time off. */
  pay?: boolean;
}

/**
 * Used for the labels of day cells and template cards alike, so that both word a chip in the same
 * way.
 */
export const spokenChip = ({ name, time }: Chip) => `${name} ${time}`;

interface ScheduleChipProps {
  chip: Chip;
  isTemplate?: boolean;
  /** Its times would touch those of the next day. */
  isNarrow?: boolean;
}

export function ScheduleChip({ chip, isTemplate = false, isNarrow = false }: ScheduleChipProps) {
  return (
    <View style={[ScheduleEditorStyles.centred, styles.chip]}>
      <View style={[isTemplate ? styles.templateBar : styles.bar, { backgroundColor: chip.line || undefined }]} />
      {chip.pay && <Text style={styles.pay}>{strings.won}</Text>}
      <Text style={[styles.text, styles.name]}>{chip.name}</Text>
      {chip.time !== '' && <Text style={[styles.text, isNarrow && styles.narrow]}>{chip.time}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { minHeight: rowHeight, paddingTop: 8, paddingBottom: 4 },
  bar: { position: 'absolute', top: 3, left: 3, right: 3, height: 2 },
  templateBar: { position: 'absolute', top: 0, left: 0, right: 0, height: 3 },
  pay: {
    ...Typography['font-8'],
    position: 'absolute',
    top: 3,
    right: 0,
    width: 13,
    lineHeight: 13,
    textAlign: 'center',
    color: Palette.white,
    backgroundColor: Palette.blueGrey,
  },
  text: { ...Typography['font-12'], lineHeight: 17, color: Palette.dark, textAlign: 'center' },
  narrow: { fontSize: 10 },
  name: { ...Typography['font-12-600'], paddingHorizontal: 2 },
});
