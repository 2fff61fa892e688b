/*
 * Shows the staff's overtime requests of one month as a list in sections, one for each day. The
 * useOvertimeHistory hook supplies the month, the filtered days and the handlers; the filters in
 * the list's header call these, and the changed result comes back as props. An empty result is
 * left to EmptyMonth, which tells an empty month from a failed one.
 */
import { SectionList, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { strings } from '#/core/texts/strings';
import { HistoryFilters } from '#/domain/history/HistoryFilters';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { EmptyMonth } from './EmptyMonth';
import { cellsOfFirstRows, dayTitle, rowKey } from './historyRows';
import { OvertimeHistoryRow } from './overtimeRows';
import { useOvertimeHistory } from './useOvertimeHistory';

/** Drawn at once, however they are spread over the days: about what a phone shows under the filters. */
const firstRows = 6;

/** The whole staff's overtime of a month, day by day. */
export function OvertimeRequestHistoryScreen() {
  return <OvertimeHistoryList {...useOvertimeHistory()} />;
}

/**
 * What is left after the first three props goes to the filters as one object.
 */
function OvertimeHistoryList({ month, approvalList, onPressItem, ...filters }: ReturnType<typeof useOvertimeHistory>) {
  const { height } = useWindowDimensions();
  // The initial number counts cells, not rows, as a SectionList adds a header and a footer cell
  // for each section: with days of 2 and 5 rows, the first three rows take 4 + 2 = 6 cells.
  // Handled taps let a row be pressed while the keyboard of the keyword field is open. The last
  // row is judged within its own day.
  return (
    <Screen isBusy={month.isLoading}>
      <SectionList
        sections={approvalList}
        keyExtractor={rowKey}
        initialNumToRender={cellsOfFirstRows(approvalList, firstRows)}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <HistoryFilters
            option={filters.selectedPickerOptions}
            month={month.dateForSearch}
            keyword={filters.keyword}
            onPressOption={filters.onPressSelectHistory}
            onPressMonth={month.onApplicationDateChange}
            onChangeKeyword={filters.onChangeSearchKeyword}
          />
        }
        renderSectionHeader={({ section }) => (
          <Text accessibilityRole="header" style={styles.day}>
            {dayTitle(section)}
          </Text>
        )}
        renderItem={({ item, index, section }) => (
          <OvertimeHistoryRow item={item} isLastOne={index === section.data.length - 1} onPressItem={onPressItem} />
        )}
        ListEmptyComponent={<EmptyMonth month={month} text={strings.noApproveList} height={height - 280} />}
      />
    </Screen>
  );
}

/**
 * The day is rounded at the top alone and has no margin below, so its rows join on directly.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  day: {
    ...Typography.subtitle3,
    marginTop: 16,
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    color: Palette.midnight,
    backgroundColor: Palette.lightPeriwinkle,
  },
});
