import { Pressable, StyleSheet, Text } from 'react-native';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { fontFamily, Palette } from '#/ui/theme';

/** The blue box that shows a period and opens the popup in which it is changed. */
export function PeriodBar({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Pressable style={styles.bar} accessibilityRole="button" onPress={onPress}>
      <Text style={styles.text}>{text}</Text>
      <LineIcon name="calendar-range" size={24} color="white" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: 16,
    backgroundColor: Palette.deepSkyBlue,
  },
  text: { fontFamily, fontSize: 16, color: Palette.white },
});
