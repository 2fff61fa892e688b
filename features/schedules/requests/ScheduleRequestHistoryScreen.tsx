/*
 * Shows one month's answered requests under filters for status, month and name. The filters'
 * values and setters come from useRequestHistory, so a change there returns as new sections. Each
 * row shows its outcome, and a rejected one also unfolds to the reason.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { HistoryFilters } from '#/domain/history/HistoryFilters';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { RequestList } from './RequestList';
import { RequestDetail, RequestRow } from './RequestRow';
import { isRejected, type ListedRequest } from './requestSections';
import { useRequestHistory } from './useRequestHistory';

/** The requests of a month that have been answered. */
export function ScheduleRequestHistoryScreen() {
  // status doubles as a key of strings, so each status that can be picked needs a text of the same
  // name.
  const { load, sections, month, status, keyword, setKeyword, pickStatus, pickMonth } = useRequestHistory();
  const { height } = useWindowDimensions();
  // The filters are the list's header, so they scroll with it and stay reachable when it is empty.
  // The empty text waits for a loaded value; without that check the first load would already claim
  // that there are no requests. The placeholder's height follows the window, so it adapts when
  // that is resized.
  return (
    <Screen isBusy={load.isLoading}>
      <RequestList
        sections={sections}
        load={load}
        header={
          <HistoryFilters
            option={strings[status]}
            month={month}
            keyword={keyword}
            onPressOption={pickStatus}
            onPressMonth={pickMonth}
            onChangeKeyword={setKeyword}
          />
        }
        renderRequest={(request) => <ScheduleRequestHistoryRow request={request} />}
        empty={
          <View style={[styles.empty, { height: height - 280 }]}>
            {load.value && <Text style={styles.emptyText}>{strings.noApproveList}</Text>}
          </View>
        }
      />
    </Screen>
  );
}

function ScheduleRequestHistoryRow({ request }: { request: ListedRequest }) {
  // isRejected alone decides the label: a request that it does not match is shown as approved.
  if (!isRejected(request)) {
    return <RequestRow request={request} status={<Text style={styles.approved}>{strings.approved}</Text>} />;
  }
  // The reply and the manager's name share one line, joined by a slash that stays even when either
  // text is empty.
  return (
    <RequestRow request={request} status={<Text style={styles.rejected}>{strings.rejected}</Text>}>
      <RequestDetail title={strings.reasonForRejection} titleColor={Palette.noticeRed}>
        {`${textOf(request.reply)} / ${textOf(request.manager_name)}`}
      </RequestDetail>
    </RequestRow>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', justifyContent: 'center', marginTop: 16, backgroundColor: '#fafafa' },
  emptyText: { ...Typography.body2, color: Palette.metallicBlue },
  approved: { ...Typography['font-15'], color: Palette.deepSkyBlue },
  rejected: { ...Typography['font-15'], color: Palette.noticeRed },
});
