/*
 * Draws what useOvertimeRequests gives: a list when there are rows, otherwise a centred area in
 * their place. A press on a row goes back to the hook's review, and a retry to its reload.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { PendingOvertimeRow, pendingRowLayout } from './PendingOvertimeRow';
import { useOvertimeRequests } from './useOvertimeRequests';

/** The overtime requests that wait for a decision. */
export function OvertimeApprovalRequestScreen() {
  // historyList is undefined before the first load has finished and after a failure. Undefined
  // leaves the middle blank, or shows the retry when hasFailed is set; an empty array shows the
  // text for no requests.
  const { historyList, hasFailed, reload, review } = useOvertimeRequests();
  return (
    <Screen>
      {historyList?.length ? (
        <FlatList
          data={historyList}
          keyExtractor={(request) => String(request.rolls_extra_request_id)}
          getItemLayout={pendingRowLayout}
          renderItem={({ item }) => <PendingOvertimeRow item={item} onPress={review} />}
        />
      ) : (
        <View style={styles.middle}>
          {hasFailed ? (
            <LoadFailed onRetry={reload} />
          ) : (
            historyList && <Text style={styles.empty}>{strings.overtimeWorkApprovalRequestIsEmpty}</Text>
          )}
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', padding: 24 },
  empty: { ...Typography.body1, textAlign: 'center', color: Palette.brownGreyThree },
});
