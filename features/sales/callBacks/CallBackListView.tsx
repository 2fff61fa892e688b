/*
 * Shows a month of call-backs as one scrolling list, with the calendar as its header and a row for
 * each call-back. It keeps no state: the days, the rows and the range come in as props, and
 * presses go out through the callbacks.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import type { Dayjs } from '#/core/time';
import { ImageAssets } from '#/ui/images';
import { EmptyList } from '#/ui/layout/EmptyList';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { ListSpinner } from '../frame/ListSpinner';
import type { CallBackDay, CallBackIssue } from './callBackDays';
import { CallBackMonthCalendar } from './CallBackMonthCalendar';
import { CallBackRow, type CallBackActions } from './CallBackRow';

/**
 * issueList fills the rows and scheduleList the calendar, so the grid can show days while there
 * are no rows.
 */
interface CallBackListViewProps extends CallBackActions {
  isSpinner: boolean;
  issueList: CallBackIssue[];
  scheduleList: CallBackDay[];
  startDate: Dayjs;
  endDate: Dayjs;
  /** Given when the month could not be loaded. */
  onRetry?: () => unknown;
  onPressChangeSelectedDate: (start: Dayjs, end: Dayjs) => void;
}

/** The month's grid, and under it its call-backs. */
export function CallBackListView(month: CallBackListViewProps) {
  const { isSpinner, issueList, onRetry, onPressCall, onPressLead } = month;
  // A retry handler stands for a failed load, so an empty month and a failed one look different.
  const withoutRows = onRetry ? (
    <LoadFailed onRetry={onRetry} />
  ) : (
    <EmptyList image={ImageAssets.ScheduleEmpty} text={strings.scheduleEmptyText} />
  );
  // The footer shows one thing at a time: the spinner while loading, otherwise some space below
  // the rows, or the notice when there are none. Rows that are present therefore hide a failed
  // load. As the calendar is the header, it stays in place above each of these.
  const end = issueList.length > 0 ? <View style={styles.end} /> : withoutRows;
  return (
    <FlatList
      style={styles.list}
      contentContainerStyle={styles.content}
      data={issueList}
      renderItem={({ item }) => <CallBackRow issue={item} onPressCall={onPressCall} onPressLead={onPressLead} />}
      ItemSeparatorComponent={RowGap}
      ListHeaderComponent={
        <CallBackMonthCalendar
          listData={month.scheduleList}
          startTimeStamp={month.startDate}
          endTimeStamp={month.endDate}
          onPressChangeSelectedDate={month.onPressChangeSelectedDate}
        />
      }
      ListFooterComponent={isSpinner ? <ListSpinner /> : end}
    />
  );
}

/**
 * Defined outside the component so that its type stays the same; a new function in each render
 * would make React mount the gaps again.
 */
const RowGap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 20, paddingTop: 10 },
  gap: { height: 17 },
  end: { height: 55 },
});
