/*
 * Draws a heading with a rule under it and then a row for each pair of title and value. The
 * heading line can end in a mark, an edit button or neither, as the parent decides by what it
 * passes. Values may be plain text or ready-made elements, and the sheet itself changes nothing.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';

/** A title and its value; an empty text shows as a dash. */
export type Fact = readonly [title: string, value: ReactNode];

interface FactSheetProps {
  heading: string;
  /**
   * Titles also serve as the keys of the rows, so no two facts in one sheet may share a title.
   */
  facts: readonly Fact[];
  /** Puts an edit button beside the heading. */
  onEdit?: () => void;
  /** Stands in that button's place, and takes no press. */
  mark?: ReactNode;
  ruleWidth?: number;
}

/** What is known of something, row by row under a heading. */
export function FactSheet({ heading, facts, onEdit, mark, ruleWidth = 1 }: FactSheetProps) {
  // An element is placed in the row as it is, since the sheet's text style is meant for plain
  // values. Anything else goes into a text, where an empty string, null or undefined turns into a
  // dash.
  return (
    <View style={styles.sheet}>
      <View style={[styles.heading, { borderBottomWidth: ruleWidth }]}>
        <Text accessibilityRole="header" style={styles.headingText}>
          {heading}
        </Text>
        {mark}
        {onEdit && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${heading} 수정`}
            hitSlop={12}
            onPress={() => onEdit()}
          >
            <Image source={ImageAssets.icEdit} style={styles.icon} />
          </TouchableOpacity>
        )}
      </View>
      {facts.map(([title, value]) => (
        <View key={title} style={styles.row}>
          <Text style={styles.title}>{title}</Text>
          {value && typeof value === 'object' ? value : <Text style={styles.value}>{value || '-'}</Text>}
        </View>
      ))}
    </View>
  );
}

/**
 * Shared by title and value so that their first lines stay level in a row.
 */
const text = { fontFamily: nanumSquare.regular, fontSize: 14, lineHeight: 20 };

const styles = StyleSheet.create({
  sheet: { marginTop: 30, gap: 20 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: 10,
    borderBottomColor: Palette.black,
  },
  headingText: { flex: 1, fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.black },
  icon: { width: 24, height: 24 },
  row: { flexDirection: 'row' },
  title: { ...text, width: 130, color: Palette.black },
  value: { ...text, flex: 1, minWidth: 0, color: Palette.battleshipGrey },
});
