/** The two boxes of the create form: the name, and the times. */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette, Typography } from '#/ui/theme';
import { Halo } from '../parts/Halo';
import type { Times } from './formValues';

export const nameBoxWidth = 236;
export const boxHeight = 65;
export const fieldText = { ...Typography['font-16'], color: Palette.dark };

/**
 * The corner shares the label's row and is pushed to its far end; false or undefined draws nothing
 * there.
 */
export function NameBox({ label, corner, children }: { label: string; corner?: ReactNode; children: ReactNode }) {
  return (
    <View style={[styles.box, styles.nameBox]}>
      <View style={styles.labelRow}>
        <Text style={styles.label}>{label}</Text>
        {corner}
      </View>
      {children}
      <Halo of="titleBox" />
    </View>
  );
}

/** A name that is not typed. */
export function NameButton({ name, placeholder, onPress }: { name: string; placeholder: string; onPress: () => void }) {
  // An empty name counts as none chosen: the placeholder takes its place, in its own colour.
  return (
    <Pressable accessibilityRole="button" onPress={onPress}>
      <Text numberOfLines={1} style={[styles.value, !name && styles.placeholder]}>
        {name || placeholder}
      </Text>
    </Pressable>
  );
}

export interface TimeBoxProps {
  time: Times;
  /** The one that is being picked. */
  openTime?: keyof Times;
  onPressTime: (which: keyof Times) => void;
}

/**
 * Draws the times just as they are stored, so an end at half past two on the next day reads 26:30,
 * not 02:30.
 */
export function TimeBox({ time, openTime, onPressTime }: TimeBoxProps) {
  // Builds either half from its key in Times. The same key picks the text, goes to onPressTime and
  // is compared with openTime, which colours the time being picked.
  const half = (which: keyof Times, label: string) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label} ${time[which]}`}
      onPress={() => onPressTime(which)}
      style={styles.half}
    >
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, openTime === which && styles.open]}>{time[which]}</Text>
    </Pressable>
  );
  return (
    <View style={[styles.box, styles.timeBox]}>
      {half('startTime', strings.start)}
      <View style={styles.divider} />
      {half('endTime', strings.end)}
      <Halo of="timeBox" />
    </View>
  );
}

/**
 * In the name box this pads the box itself, but in the time box each half, so there the padding
 * can be pressed as well.
 */
const inner = { paddingTop: 8, paddingHorizontal: 12 };

/**
 * The line height of 32 in value equals the height of the form's text input, so the name keeps its
 * place when direct input is switched on or off.
 */
const styles = StyleSheet.create({
  box: { height: boxHeight, borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 2 },
  nameBox: { ...inner, width: nameBoxWidth },
  timeBox: { width: 240, flexShrink: 1, flexDirection: 'row' },
  half: { ...inner, flex: 1 },
  divider: { width: 1, marginVertical: 12, backgroundColor: Palette.lightPeriwinkle },
  labelRow: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { ...Typography.caption1, color: Palette.gray6 },
  value: { ...fieldText, lineHeight: 32 },
  placeholder: { color: Palette.blueGrey },
  open: { color: Palette.themeColor },
});
