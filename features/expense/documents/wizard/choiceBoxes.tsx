/** The framed things that are chosen by a press. */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { wizardStyles } from './wizardStyles';

/**
 * Shared by the box, the row and the check line, so that a choice is described alike in all three.
 */
interface ChoiceProps {
  /** One of several, or each by itself. */
  role: 'radio' | 'checkbox';
  isChosen: boolean;
  onPress: () => void;
  disabled?: boolean;
}

/**
 * The common base of the other two. Role, checked state and style are set after the spread, so
 * `pressable` cannot replace them, and the chosen frame comes last to win over the caller's style.
 */
export function ChoiceBox({
  role,
  isChosen,
  style,
  ...pressable
}: ChoiceProps & { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <Pressable
      {...pressable}
      accessibilityRole={role}
      aria-checked={isChosen}
      style={[wizardStyles.box, style, isChosen && wizardStyles.chosenBox]}
    />
  );
}

/** A row of a list, with a mark in its corner while it is chosen. */
export function ChoiceRow({ style, children, ...choice }: Parameters<typeof ChoiceBox>[0]) {
  // The mark is positioned absolutely, so choosing a row does not shift its content.
  return (
    <ChoiceBox {...choice} style={[styles.row, style]}>
      {children}
      {choice.isChosen && <Image source={ImageAssets.icDone} style={styles.corner} />}
    </ChoiceBox>
  );
}

/**
 * The label takes the free width and keeps the mark at the right. At 20 high, the mark fits within
 * the minimum height of 56.
 */
export function CheckLine({ label, ...choice }: ChoiceProps & { label: string }) {
  return (
    <ChoiceBox {...choice} style={styles.checkLine}>
      <Text style={[wizardStyles.text, styles.label]}>{label}</Text>
      {choice.isChosen && <Image source={ImageAssets.checkBlue} resizeMode="contain" style={styles.check} />}
    </ChoiceBox>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4, padding: 15 },
  corner: { position: 'absolute', top: 4, right: 4, width: 20, height: 20 },
  checkLine: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15 },
  label: { flex: 1 },
  check: { width: 20, height: 20 },
});
