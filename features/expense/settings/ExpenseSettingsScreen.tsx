/*
 * Draws the settings menu as a list in sections. `useSettingsMenu` supplies the sections and the
 * busy state, and every row brings its own `open`, so the screen knows nothing of where a row
 * leads. A new entry therefore belongs in the hook, not here.
 */
import { Image, SectionList, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { nanumSquare, Palette } from '#/ui/theme';
import { useSettingsMenu, type MenuRow } from './useSettingsMenu';

/** Leads to the workplace's own data and to its data sources. */
export function ExpenseSettingsScreen() {
  const { sections, isBusy } = useSettingsMenu();
  // Rows are keyed by their title, so two rows must not share one. Up to 20 items are drawn in the
  // first pass, so that a menu of that length appears at once.
  return (
    <Screen header={<CloseTitleHeader title="사업장 정보 설정" />} isBusy={isBusy}>
      <SectionList
        sections={sections}
        keyExtractor={({ title }) => title}
        initialNumToRender={20}
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
        renderItem={({ item }) => <Row row={item} />}
        ItemSeparatorComponent={Line}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

function SectionHeader({ title }: { title: string }) {
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.sectionTitle}>
        {title}
      </Text>
    </View>
  );
}

function Row({ row }: { row: MenuRow }) {
  // `open` is called without arguments, so the press event does not reach it.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => row.open()} style={styles.row}>
      <Text style={styles.title}>{row.title}</Text>
      <Image source={ImageAssets.iconArrowRight} style={styles.arrow} />
    </TouchableOpacity>
  );
}

/**
 * The list puts this between the rows of a section, and not after the last one.
 */
function Line() {
  return <View style={styles.line} />;
}

/**
 * The 30 at the sides recurs in `section`, `row` and `line`, which keeps headings, titles and
 * lines on one edge. A row can grow with large text, while a heading stays at 28.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 20 },
  section: { height: 28, justifyContent: 'center', paddingHorizontal: 30, backgroundColor: '#fbf7fb' },
  sectionTitle: { fontFamily: nanumSquare.bold, fontSize: 12, color: Palette.battleshipGrey },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 30 },
  title: { flex: 1, fontFamily: nanumSquare.regular, fontSize: 16, color: Palette.black },
  arrow: { width: 6, height: 10 },
  line: { height: 1, marginHorizontal: 30, backgroundColor: Palette.whiteGrey },
});
