/*
 * Draws one kind of workplace as a checkbox, with the label and icon that moduleOf gives for it.
 * It does not remember the choice: a press calls onPress, and the tick and colours follow once the
 * caller passes a new isSelected.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';
import { moduleOf } from '../moduleLabels';
import type { Kind } from './useNewWorkplace';

interface KindCardProps {
  kind: Kind;
  isSelected: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** One kind of workplace, to be chosen or left out. */
export function KindCard({ kind, isSelected, disabled, onPress }: KindCardProps) {
  const { label, icon } = moduleOf(kind);
  // Being disabled stops the presses but does not change the look, so a selected card keeps its
  // tick while it is locked.
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      disabled={disabled}
      onPress={onPress}
      style={[styles.card, isSelected && styles.selected]}
    >
      <Image source={icon} style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
      {isSelected && <Image source={ImageAssets.icCheckCircle} style={styles.check} />}
    </Pressable>
  );
}

/**
 * Selecting changes colours and not the border width, and the tick is placed absolutely, so the
 * icon and label stay where they are.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    minHeight: 110,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 10,
    backgroundColor: Palette.white,
  },
  selected: { borderColor: Palette.deepSkyBlue, backgroundColor: Palette.paleGrey },
  icon: { width: 40, height: 40 },
  label: { fontFamily: nanumSquare.bold, fontSize: 15, lineHeight: 22, color: Palette.dark },
  check: { position: 'absolute', top: 8, right: 8, width: 20, height: 20 },
});
