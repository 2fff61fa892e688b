/** What the cards of the home are made of. */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { ExpenseHomeCardStyles as cardStyles } from './ExpenseHomeCardStyles';

/** With the time at which the server last gathered the figures, when there is one. */
export function CardTitle({ title, referenceTime }: { title: string; referenceTime?: string }) {
  // The check for a time leaves out the second Text for an undefined and for an empty string. A
  // ternary rather than && matters here: with && an empty string itself would become a child of
  // the View, where React Native accepts no bare text.
  return (
    <View style={styles.titleRow}>
      <Text accessibilityRole="header" style={cardStyles.title}>
        {title}
      </Text>
      {referenceTime ? <Text style={[cardStyles.note, styles.time]}>{referenceTime} 기준</Text> : null}
    </View>
  );
}

/** Lies over what cannot be shown until its source is linked. */
export function LinkCover({ label, width, onPress }: { label: string; width: number; onPress: () => void }) {
  // Fills the nearest parent view, so it has to be rendered after what it covers to lie on top.
  // The ground is white at 0.7, which lets the content shimmer through. The width is a minimum, so
  // a longer label widens the button.
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.link, { minWidth: width }]}>
        <Text style={styles.linkText}>{label}</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * The text stays on one line. In a crowded row the red tag may shrink and cut its text, while the
 * plain one keeps its width.
 */
export function Tag({ text, isRed = false }: { text: string; isRed?: boolean }) {
  // Without this an empty text would still draw a coloured box with its padding and take a gap in
  // the row.
  if (text === '') return null;
  return (
    <View style={[styles.tag, isRed && styles.redTag]}>
      <Text numberOfLines={1} style={[styles.tagText, isRed && styles.redText]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  time: { flexShrink: 1, textAlign: 'right' },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  link: {
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: Palette.deepSkyBlue,
  },
  linkText: { fontFamily: nanumSquare.bold, fontSize: 13, color: Palette.white },
  tag: {
    minHeight: 22,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 3,
    backgroundColor: 'rgba(0, 125, 255, 0.1)',
  },
  redTag: { flexShrink: 1, backgroundColor: 'rgba(241, 39, 82, 0.2)' },
  tagText: { fontFamily: nanumSquare.bold, fontSize: 11, color: Palette.deepSkyBlue },
  redText: { color: Palette.noticeRed },
});
