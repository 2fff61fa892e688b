/*
 * Draws a row of tabs from a list of labels and reports the position of the one pressed. It keeps
 * no state: the chosen tab changes only when the parent passes another `index`.
 */
import { Pressable, StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';

interface DividedTabBarProps {
  /**
   * Also used as keys, so no two may be the same.
   */
  labels: readonly string[];
  /**
   * Counted from 0. A number outside the list leaves each tab unchosen.
   */
  index: number;
  onPress: (index: number) => void;
  /**
   * Applied before the chosen colour, so a colour given here shows on the other labels only.
   */
  labelStyle?: StyleProp<TextStyle>;
}

/** Labels of equal width, each followed by a short divider; the chosen one is blue. */
export function DividedTabBar({ labels, index, onPress, labelStyle }: DividedTabBarProps) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {labels.map((label, position) => (
        <Pressable
          key={label}
          accessibilityRole="tab"
          accessibilityLabel={label}
          aria-selected={position === index}
          onPress={() => onPress(position)}
          style={styles.tab}
        >
          <Text numberOfLines={1} style={[styles.label, labelStyle, position === index && styles.chosen]}>
            {label}
          </Text>
          <View style={styles.divider} />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Equal `flex` makes the tabs equally wide whatever their text; inside a tab the label takes what
 * the divider leaves.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 54,
    borderBottomWidth: 1,
    borderBottomColor: '#cccccc',
    backgroundColor: Palette.white,
  },
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, fontFamily, fontSize: 17, textAlign: 'center', color: Palette.black },
  chosen: { color: Palette.deepSkyBlue },
  divider: { width: 1, height: 20, backgroundColor: '#ced0d4' },
});
