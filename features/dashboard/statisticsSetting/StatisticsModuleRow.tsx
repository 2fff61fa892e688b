/*
 * Draws one statistic as a row: a round plus or minus button, the title with its description, and
 * the handle if the caller gives one. The row keeps no state. The module's isUsed decides the
 * sign, its colour and the spoken label, and a press only calls onToggle, so the row changes when
 * the caller passes a changed module.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette } from '#/ui/theme';
import { cardStyles } from '../cardStyles';
import type { StatisticsModule } from './moduleChoice';

interface StatisticsModuleRowProps {
  module?: StatisticsModule;
  onToggle: () => void;
  /** What the row is dragged by. */
  handle?: ReactNode;
}

export function StatisticsModuleRow({ module, onToggle, handle }: StatisticsModuleRowProps) {
  // Without a module not even the row's border is drawn.
  if (!module) return null;
  const { title, desc, isUsed } = module;
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${title} ${isUsed ? strings.delete : strings.add}`}
        onPress={onToggle}
        style={styles.button}
      >
        <Text style={[styles.sign, { backgroundColor: isUsed ? Palette.noticeRed : Palette.deepSkyBlue }]}>
          {isUsed ? '-' : '+'}
        </Text>
      </TouchableOpacity>
      <View style={styles.texts}>
        <Text style={cardStyles.title}>{title}</Text>
        <Text style={cardStyles.line}>{desc}</Text>
      </View>
      {handle}
    </View>
  );
}

/**
 * The sign's radius of 11 is half its side of 22, which makes it a circle. With the button's
 * padding of 11 all round, the area to touch is 44 by 44.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.lightPeriwinkle,
    backgroundColor: Palette.white,
  },
  button: { padding: 11 },
  sign: {
    width: 22,
    height: 22,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 18,
    lineHeight: 21,
    fontWeight: 'bold',
    textAlign: 'center',
    color: Palette.white,
  },
  texts: { flex: 1, paddingVertical: 14, paddingHorizontal: 4 },
});
