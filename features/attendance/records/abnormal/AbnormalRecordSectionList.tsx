/*
 * Lists the incomplete records under month headings, each with the number of its records. The
 * sections arrive already sorted and titled, and a press on a row goes to the caller with its
 * entry.
 */
import { SectionList, StyleSheet, Text, View } from 'react-native';
import type { AbnormalRecordEntry } from '#/api/clients/workRecords';
import { Palette, Typography } from '#/ui/theme';
import { AbnormalRecordRow } from './AbnormalRecordRow';
import type { MonthSection } from './monthSections';

interface AbnormalRecordSectionListProps {
  dataSource: readonly MonthSection[];
  onPressItem: (entry: AbnormalRecordEntry) => void;
}

/**
 * Declared outside the list component so that its identity stays the same between renders; an
 * inline one would be mounted anew each time.
 */
const Hairline = () => <View style={styles.hairline} />;

export function AbnormalRecordSectionList({ dataSource, onPressItem }: AbnormalRecordSectionListProps) {
  // Separators stand only between rows of the same month, not next to a heading. Sticky headings
  // are switched off explicitly because iOS pins them by default.
  return (
    <SectionList
      sections={dataSource}
      keyExtractor={(entry) => String(entry.rolls_id)}
      renderItem={({ item }) => <AbnormalRecordRow entry={item} onPress={onPressItem} />}
      renderSectionHeader={({ section }) => (
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.month}>
            {section.title}
          </Text>
          <Text style={styles.count}>{section.data.length}</Text>
        </View>
      )}
      ItemSeparatorComponent={Hairline}
      stickySectionHeadersEnabled={false}
    />
  );
}

const styles = StyleSheet.create({
  header: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: Palette.lightPeriwinkle,
  },
  month: { ...Typography.subtitle3, color: Palette.midnight },
  count: { ...Typography.subtitle3, color: Palette.noticeRed },
  hairline: { height: 0.5, backgroundColor: '#b4c3d2' },
});
