/*
 * Shows the unanswered requests, each with buttons to approve or reject it, and one button below
 * that approves them all. Data, busy state and answers come from usePendingRequests; this screen
 * only binds each row's callbacks to its request. A single approval and the bulk one share the
 * same function, which takes a list.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { strings } from '#/core/texts/strings';
import { BorderButton } from '#/ui/buttons/BorderButton';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { Screen } from '#/ui/layout/Screen';
import { Palette } from '#/ui/theme';
import { RequestList } from './RequestList';
import { RequestRow } from './RequestRow';
import type { ListedRequest } from './requestSections';
import { ScheduleRequestNoticeModal } from './ScheduleRequestNoticeModal';
import { usePendingRequests } from './usePendingRequests';

/** The staff's requests that wait for an answer. */
export function ScheduleChangeRequestScreen() {
  // sections holds the requests as drawn by day, while requestList is the list that the bottom
  // button counts and approves. rejectDialog carries the props of the dialog that takes the
  // reason.
  const { load, requestList, sections, isBusy, approve, reject, rejectDialog } = usePendingRequests();
  // Only the first request of the first day starts unfolded, found by identity, so sections must
  // hold the same object that the list hands to renderRequest. Because the row reads startsOpen on
  // mounting, one that moves up to first place later stays folded if it was.
  return (
    <Screen isBusy={isBusy}>
      <RequestList
        sections={sections}
        load={load}
        renderRequest={(request) => (
          <ScheduleChangeRequestRow
            request={request}
            startsOpen={request === sections[0]?.data[0]}
            onApprove={() => approve([request])}
            onReject={() => reject(request)}
          />
        )}
      />
      <BottomButton
        text={strings.formatString(strings.approveAll, requestList.length)}
        onPress={() => approve(requestList)}
      />
      <ScheduleRequestNoticeModal {...rejectDialog} />
    </Screen>
  );
}

interface RowProps {
  request: ListedRequest;
  startsOpen: boolean;
  onApprove: () => void;
  onReject: () => void;
}

/**
 * Passes the pair as buttons and not as status, which would put them inside the area that folds
 * the row.
 */
function ScheduleChangeRequestRow({ request, startsOpen, onApprove, onReject }: RowProps) {
  const buttons = (
    <>
      <TouchableOpacity accessibilityRole="button" onPress={onApprove}>
        <BorderButton text={strings.approve} style={styles.button} />
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" onPress={onReject}>
        <BorderButton text={strings.reject} style={[styles.button, styles.reject]} txtStyle={styles.rejectText} />
      </TouchableOpacity>
    </>
  );
  return <RequestRow request={request} startsOpen={startsOpen} buttons={buttons} />;
}

const styles = StyleSheet.create({
  // Other languages have longer words.
  button: { width: 'auto', minWidth: 60, paddingHorizontal: 6 },
  reject: { borderColor: Palette.noticeRed },
  rejectText: { color: Palette.noticeRed },
});
