/*
 * Draws a dot for each passcode slot and fills as many as digits have been typed. It is given the
 * count alone, not the digits.
 */
import { StyleSheet, View, type ColorValue } from 'react-native';
import { Palette } from '#/ui/theme';
import { CODES_LENGTH, slotNames } from './codeSlots';

interface IndicatorGroupProps {
  /** How many digits have been typed. */
  indicatorCount: number;
  bgColor?: ColorValue;
  activeColor?: ColorValue;
}

export function IndicatorGroup({
  indicatorCount,
  bgColor = Palette.deepSkyBlue,
  activeColor = Palette.white,
}: IndicatorGroupProps) {
  // A screen reader meets one element instead of six dots. With a count of 2, the dots at index 0
  // and 1 are filled.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${CODES_LENGTH}자리 중 ${indicatorCount}자리 입력`}
      accessibilityLiveRegion="polite"
      style={styles.row}
    >
      {slotNames.map((name, index) => (
        <View key={name} style={[styles.dot, { backgroundColor: index < indicatorCount ? activeColor : bgColor }]} />
      ))}
    </View>
  );
}

/**
 * Six dots take 96 of the 198 points, which leaves five gaps of 20.4.
 */
const styles = StyleSheet.create({
  row: { width: 198, flexDirection: 'row', justifyContent: 'space-between' },
  dot: { width: 16, height: 16, borderRadius: 8 },
});
