/*
 * Draws a pill with two halves, one for each view mode: 0 is cards, shown as four squares, and 1
 * is rows, shown as three lines. The choice itself is held by the caller. A press only reports the
 * half's mode, even if that half is already the chosen one.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { chosenState } from '#/ui/buttons/chosenState';
import { spokenName } from '#/ui/spokenNames';
import { Palette } from '#/ui/theme';
import type { ViewMode } from './useMainStoreList';

interface ViewModeToggleProps {
  viewMode: ViewMode;
  onChoose: (viewMode: ViewMode) => void;
}

export function ViewModeToggle({ viewMode, onChoose }: ViewModeToggleProps) {
  // Builds one half, whose icon is made of `strokes` equal views instead of a picture. The index
  // will do as a key because the strokes are identical and their number never changes within a
  // half.
  const half = (mode: ViewMode, label: string, strokes: number, stroke: object) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      {...chosenState(viewMode === mode)}
      aria-pressed={viewMode === mode}
      hitSlop={8}
      onPress={() => onChoose(mode)}
      style={[styles.half, viewMode === mode && styles.chosen]}
    >
      <View style={styles.icon}>
        {Array.from({ length: strokes }, (_, index) => (
          <View key={index} style={stroke} />
        ))}
      </View>
    </Pressable>
  );
  return (
    <View style={styles.pill}>
      {half(0, spokenName('cards'), 4, styles.square)}
      {half(1, spokenName('rows'), 3, styles.line)}
    </View>
  );
}

/**
 * The icons depend on wrapping at a width of 16. Two squares of 7 and the gap of 2 fill it
 * exactly, so four squares form a two by two grid; a line of 16 fills it alone, so three lines
 * stand one above the other. Changing one of these sizes by itself breaks the picture.
 */
const styles = StyleSheet.create({
  pill: {
    width: 88,
    height: 33,
    flexDirection: 'row',
    alignSelf: 'flex-end',
    marginRight: 15,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 17,
    overflow: 'hidden',
    backgroundColor: Palette.white,
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: Palette.veryLightBlue },
  icon: { width: 16, flexDirection: 'row', flexWrap: 'wrap', gap: 2 },
  square: { width: 7, height: 7, borderRadius: 1, backgroundColor: Palette.metallicBlue },
  line: { width: 16, height: 3, borderRadius: 1, backgroundColor: Palette.metallicBlue },
});
