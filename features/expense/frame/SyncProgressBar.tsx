/*
 * Draws a titled progress strip from its props alone, with no state of its own. The same
 * percentage goes to the accessibility value, the printed figure and the width of the filled bar,
 * so the three cannot disagree.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';

interface SyncProgressBarProps {
  isShown: boolean;
  /** From 0 to 100. */
  percentage: number;
  title: string;
  backgroundColor?: string;
}

/** The strip that tells how many of the tax portal's invoices have come. */
export function SyncProgressBar({ isShown, percentage, title, backgroundColor = Palette.white }: SyncProgressBarProps) {
  // Null takes the strip out of the layout, so hiding it also gives back its 90 of height.
  if (!isShown) return null;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={title}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percentage}
      style={[styles.strip, { backgroundColor }]}
    >
      <View style={styles.row}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.percentage}>{percentage}%</Text>
        <Image source={ImageAssets.sycle} style={styles.icon} />
      </View>
      <View style={styles.track}>
        <View style={[styles.filled, { width: `${percentage}%` }]} />
      </View>
    </View>
  );
}

/**
 * The track's border lies inside its height of 8, which leaves 6 for the filled part. A percentage
 * of 50 fills half of that inner width, and the hidden overflow clips the fill to the rounded
 * ends.
 */
const styles = StyleSheet.create({
  strip: {
    height: 90,
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 35,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.border,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontFamily: nanumSquare.regular, fontSize: 12, color: Palette.black },
  percentage: { fontFamily: nanumSquare.bold, fontSize: 20, color: Palette.black },
  icon: { width: 20, height: 20 },
  track: { height: 8, overflow: 'hidden', borderWidth: 1, borderColor: Palette.deepSkyBlue, borderRadius: 4 },
  filled: { height: '100%', backgroundColor: 'rgba(0, 125, 255, 0.4)' },
});
