/** What the sections of the terms form are made of. */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TextInput, type TextInputProps } from '#/ui/inputs/TextInput';
import { Info } from '#/ui/shapes/icons';
import { fontFamily, Palette, Typography } from '#/ui/theme';

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * `style` is taken out of the other props so that it is laid over the ruled look and does not
 * replace it: a height from the caller beats the 44 of `text`. `selectTextOnFocus` stands before
 * the spread, so a caller can turn it on again.
 */
export function RuledInput({ style, ...field }: TextInputProps) {
  return <TextInput selectTextOnFocus={false} {...field} style={[fieldStyles.rule, fieldStyles.text, style]} />;
}

/** Explains the field above it, to which it points. */
export function InfoBox({ title, text, children }: { title?: string; text?: string; children?: ReactNode }) {
  // Title, text and children are independent of each other. Only `undefined` leaves out the
  // header, so an empty title would still show the icon.
  return (
    <View>
      <View style={styles.pointer} />
      <View style={styles.infoBox}>
        {title !== undefined && (
          <View style={styles.infoHeader}>
            <Info />
            <Text style={styles.infoTitle}>{title}</Text>
          </View>
        )}
        {text !== undefined && <Text style={fieldStyles.info}>{text}</Text>}
        {children}
      </View>
    </View>
  );
}

/**
 * Exported because the wage field in the pay section wears `rule` and `text` without being a
 * `RuledInput`.
 */
export const fieldStyles = StyleSheet.create({
  rule: { borderBottomWidth: 1, borderBottomColor: Palette.deepSkyBlue },
  text: { height: 44, paddingHorizontal: 0, paddingVertical: 0, fontFamily, fontSize: 16, color: Palette.dark },
  info: { ...Typography.caption1, color: Palette.battleshipGrey },
});

/**
 * `pointer` is a triangle made of borders: at width 0 the two transparent sides of 7 leave a tip
 * 14 wide and 8 high. Its bottom border must keep the background colour of `infoBox`, or the two
 * no longer look like one shape.
 */
const styles = StyleSheet.create({
  section: { gap: 10, marginBottom: 32 },
  heading: { ...Typography['font-16-bold'], color: Palette.dark },
  pointer: {
    width: 0,
    marginLeft: 20,
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderBottomWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: Palette.paleGreyFour,
  },
  infoBox: { gap: 6, padding: 14, borderRadius: 4, backgroundColor: Palette.paleGreyFour },
  infoHeader: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  infoTitle: { ...Typography.subtitle3, flex: 1, color: Palette.dark },
});
