/** What the sections of the commute policy are made of. */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Info } from '#/ui/shapes/icons';
import { Palette, Typography } from '#/ui/theme';

/**
 * Only the title and the children are required. Without info there is no icon at all, while an
 * absent control leaves an empty space.
 */
interface RuleSectionProps {
  title: string;
  /** The question that the info icon answers. */
  info?: { question: string; onPress: () => void };
  /** At the far end of the heading. */
  control?: ReactNode;
  children: ReactNode;
}

/**
 * The container of the control takes all the width that is left in the heading. That keeps the
 * info icon right beside the title and the control at the far end.
 */
export function RuleSection({ title, info, control, children }: RuleSectionProps) {
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {info && (
          <TouchableOpacity accessibilityRole="button" accessibilityLabel={info.question} onPress={info.onPress}>
            <Info style={styles.info} />
          </TouchableOpacity>
        )}
        <View style={styles.control}>{control}</View>
      </View>
      {children}
    </View>
  );
}

interface RuleRowProps {
  text: string;
  /**
   * Blocks the press and also greys the text and fades the arrow. The rule itself stays readable.
   */
  disabled?: boolean;
  onPress: () => void;
}

/** A rule in words; a press opens its wheels. */
export function RuleRow({ text, disabled, onPress }: RuleRowProps) {
  // The frame is a style of the touchable itself, so the whole box takes the press and not just
  // the words. Where the row is enabled, the falsy entries in the style arrays are ignored.
  return (
    <TouchableOpacity accessibilityRole="button" disabled={disabled} onPress={onPress} style={ruleStyles.field}>
      <Text style={[ruleStyles.value, disabled && styles.off]}>{text}</Text>
      <Image source={ImageAssets.btn_arrow_down} style={[styles.arrow, disabled && styles.offArrow]} />
    </TouchableOpacity>
  );
}

/**
 * Shared with ApplyDateSection, whose date picker wears the same frame, and with the screen, which
 * uses the note style. A change here shows in all of them. The height is a minimum, so a rule that
 * wraps makes its box grow.
 */
export const ruleStyles = StyleSheet.create({
  field: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
  },
  value: { ...Typography['font-15'], flex: 1, color: Palette.dark },
  note: { ...Typography['font-13'], lineHeight: 19, color: Palette.battleshipGrey },
});

/**
 * The title may shrink, so a long one wraps and does not push the icon and the control out of the
 * heading.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  heading: { minHeight: 36, flexDirection: 'row', alignItems: 'center' },
  title: { ...Typography.subtitle2, flexShrink: 1, color: Palette.dark },
  info: { padding: 10 },
  control: { flexGrow: 1, alignItems: 'flex-end' },
  arrow: { width: 24, height: 24 },
  off: { color: Palette.gray3 },
  offArrow: { opacity: 0.4 },
});
