/*
 * Lists one person's overtime of a month and opens a row for viewing only. The scene's props
 * choose the person and the first month; useOvertimeMonth loads the rows and reloads them when
 * another month is picked. Once rows arrive, the list scrolls to the row that led here, using
 * offsets worked out from fixed heights instead of measured ones.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { OvertimeRequest } from '#/api/clients/workRecords';
import { openScene, type SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import type { TimeValue } from '#/core/time';
import { MonthSearchButton } from '#/domain/history/MonthSearchButton';
import { Screen } from '#/ui/layout/Screen';
import { navBarHeight, Palette } from '#/ui/theme';
import { Requester } from '../Requester';
import { EmptyMonth } from './EmptyMonth';
import { rowKey } from './historyRows';
import { StaffOvertimeRow } from './overtimeRows';
import { bottomMargin, headerHeight, offsetOfRow, separatorHeight, staffRowLayout } from './staffListLayout';
import { useOvertimeMonth } from './useOvertimeMonth';

declare module '#/core/scenes' {
  interface SceneProps {
    /** `item` is the row that led here: it names the person, and the list opens at it. */
    overtimeWorkHistory: { userId?: string; item?: Partial<OvertimeRequest>; dateForSearch?: TimeValue };
  }
}

/**
 * Defined outside the component to stay the same type between renders; otherwise the separators
 * would be mounted anew each time.
 */
const Separator = () => <View style={styles.separator} />;

/**
 * In view mode the decision scene takes this row as it is, without fetching it again, and freezes
 * both times.
 */
const viewRequest = (overtimeWorkApp: OvertimeRequest) =>
  openScene('overTimeWorkDecision', { overtimeWorkApp, viewMode: true });

/** One staff member's overtime of a month. */
export function StaffOvertimeHistoryScreen({
  userId = '',
  item = {},
  dateForSearch,
}: SceneProps['overtimeWorkHistory']) {
  const month = useOvertimeMonth({ userId, opensOn: dateForSearch || undefined, monthsAhead: 0 });
  const historyList = month.rows;
  const visibleHeight = useWindowDimensions().height - navBarHeight;
  const list = useRef<FlatList<OvertimeRequest>>(null);

  // An effect event reads the current month, item and height without making them dependencies, so
  // turning the phone does not scroll the list again.
  const scrollToOpeningRow = useEffectEvent(() => {
    // After another month is picked the opening row no longer matters. A row that is not in the
    // list gives undefined and leaves the list where it is.
    const offset = month.dateIsChanged ? undefined : offsetOfRow(historyList ?? [], item, visibleHeight);
    if (offset !== undefined) list.current?.scrollToOffset({ offset, animated: true });
  });
  useEffect(() => {
    // Puts the scroll off until the new rows have been handed to the list. The cleanup cancels it
    // when the rows change again or the screen goes away first.
    const timer = setTimeout(() => scrollToOpeningRow(), 0);
    return () => clearTimeout(timer);
  }, [historyList]);

  // getItemLayout tells the list where rows lie before they are drawn, which a scroll to a distant
  // row relies on. The last row is found by identity, so it must be the same object as in
  // historyList.
  return (
    <Screen>
      <FlatList
        ref={list}
        data={historyList}
        keyExtractor={rowKey}
        getItemLayout={staffRowLayout}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View style={styles.header}>
            <Requester item={item} />
            <MonthSearchButton
              dateForSearch={month.dateForSearch.format('YYYY.MM')}
              onApplicationDateChange={month.onApplicationDateChange}
            />
          </View>
        }
        renderItem={({ item: row, index }) => (
          <StaffOvertimeRow
            item={row}
            isFirst={index === 0}
            isLast={row === historyList?.at(-1)}
            onPressItem={viewRequest}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={
          <EmptyMonth
            month={month}
            text={strings.overtimeWorkHistoryIsEmpty}
            height={visibleHeight - headerHeight - bottomMargin}
          />
        }
      />
    </Screen>
  );
}

/**
 * These heights and the offsets of staffRowLayout and offsetOfRow have to agree, so change them
 * through the shared constants in staffListLayout.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: bottomMargin },
  header: { height: headerHeight, flexDirection: 'row', alignItems: 'center', gap: 8 },
  separator: { height: separatorHeight, backgroundColor: Palette.lightPeriwinkle },
});
