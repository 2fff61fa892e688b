/*
 * Draws equally wide tabs in one frame and fills the selected one. The selection belongs to the
 * caller: a press reports an index, and the row changes once that comes back as `selectedIndex`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';

interface SegmentedTabsProps {
  /**
   * Each text is also the key of its tab, so no two may be equal.
   */
  values: readonly string[];
  /**
   * An index outside the values, such as -1, leaves every tab unselected.
   */
  selectedIndex: number;
  /**
   * Also called for a press on the tab already selected.
   */
  onChange: (index: number) => void;
  /**
   * Blocks all tabs together; their colours stay as they are.
   */
  disabled?: boolean;
  height?: number;
}

/** A row of choices of which one is taken. */
export function SegmentedTabs({ values, selectedIndex, onChange, disabled = false, height = 50 }: SegmentedTabsProps) {
  return (
    <View accessibilityRole="tablist" style={[styles.row, { height }]}>
      {values.map((value, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Pressable
            key={value}
            accessibilityRole="tab"
            accessibilityState={{ selected: isSelected, disabled }}
            aria-selected={isSelected}
            disabled={disabled}
            onPress={() => onChange(index)}
            style={[styles.tab, index > 0 && styles.next, isSelected && styles.selected]}
          >
            <Text numberOfLines={1} style={[styles.text, isSelected && styles.selectedText]}>
              {value}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Only tabs after the first have a line at their left, so n tabs get n - 1 dividers. The hidden
 * overflow cuts the selected fill to the rounded corners.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
    backgroundColor: Palette.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  next: { borderLeftWidth: 1, borderLeftColor: Palette.lightPeriwinkle },
  selected: { backgroundColor: Palette.themeColor },
  text: { fontFamily, fontSize: 14, color: Palette.black },
  selectedText: { color: Palette.white },
});
