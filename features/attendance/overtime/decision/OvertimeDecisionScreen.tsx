/*
 * Shows one overtime request with the staff member's week, the schedule, the times and the reason,
 * and below them either its status or the buttons to decide. useOvertimeDecision holds the
 * editable times, the loading and the sending, while the store, the memo and the status are read
 * from the request itself. Approval goes straight to the hook; denial first opens a modal that
 * takes its properties from decision.denial.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { OvertimeRequest } from '#/api/clients/workRecords';
import type { SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { DenialReasonModal } from '#/domain/history/DenialReasonModal';
import { FButton } from '#/ui/buttons/FButton';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { buttonHeight } from '#/ui/theme';
import { clockText } from '../../records/recordTimes';
import { DateTimeRow } from './DateTimeRow';
import { FieldLabel, ReasonBox, StatusBox, TimeField } from './decisionParts';
import { StaffWeek } from './StaffWeek';
import { useOvertimeDecision } from './useOvertimeDecision';

/**
 * The list of pending requests opens this scene without viewMode, which then defaults to false and
 * shows the buttons.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    /** With `viewMode` the request is only looked at. */
    overTimeWorkDecision: { overtimeWorkApp: OvertimeRequest; viewMode?: boolean };
  }
}

/**
 * Handed to the denial modal as its limit; the request's own memo is not measured against it.
 */
const longestReason = 60;

/** One overtime request, to be approved or denied. */
export function OvertimeDecisionScreen({ overtimeWorkApp, viewMode = false }: SceneProps['overTimeWorkDecision']) {
  const decision = useOvertimeDecision(overtimeWorkApp, viewMode);
  // Both can be missing. Without week the statistics are left out, and without schedule the label
  // gets no remark.
  const { week, schedule } = decision;
  const scheduleText =
    schedule &&
    `${strings.hasSchedule} | ${clockText(schedule.scheduleStartTime)} ~ ${clockText(schedule.scheduleEndTime)}`;
  // A failed load does not replace the page: the retry appears above the fields, which stay in
  // place. With taps set to "handled", a press on a button acts even while the keyboard is open,
  // instead of just closing it. The application day is shown disabled, whereas each time field has
  // its own frozen flag and sends just its own end to changeTimes.
  return (
    <Screen isBusy={decision.isSpinnerShow}>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        {decision.hasFailed && <LoadFailed onRetry={decision.reload} />}
        {week && <StaffWeek {...week} storeId={overtimeWorkApp.store_id} />}
        <FieldLabel text={strings.application} remark={scheduleText} />
        <DateTimeRow
          label={strings.application}
          mode="date"
          format={strings.MM_DD_dd}
          date={decision.applicationDate}
          disabled
        />
        <View style={styles.pair}>
          <TimeField
            label={strings.checkInTime}
            time={decision.startTime}
            isFrozen={decision.isStartTimeFreeze}
            onChange={(startTime) => decision.changeTimes({ startTime })}
          />
          <TimeField
            label={strings.checkOutTime}
            time={decision.endTime}
            isFrozen={decision.isEndTimeFreeze}
            onChange={(endTime) => decision.changeTimes({ endTime })}
          />
        </View>
        <FieldLabel text={strings.reasonOfOverTime} />
        <ReasonBox>{textOf(overtimeWorkApp.memo)}</ReasonBox>
        {viewMode ? (
          <StatusBox request={overtimeWorkApp} />
        ) : (
          <View style={styles.pair}>
            <FButton
              rounded
              color="gray"
              onPress={decision.openDenial}
              containerStyle={styles.half}
              style={styles.button}
            >
              <FButton.CommonText>{strings.disapprove}</FButton.CommonText>
            </FButton>
            <FButton rounded color="blue" onPress={decision.approve} containerStyle={styles.half} style={styles.button}>
              <FButton.CommonText>{strings.approve}</FButton.CommonText>
            </FButton>
          </View>
        )}
      </ScrollView>
      <DenialReasonModal {...decision.denial} longest={longestReason} />
    </Screen>
  );
}

/**
 * The two buttons split the row evenly because each container has flex: 1; the height goes on the
 * button inside.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 24 },
  pair: { flexDirection: 'row', gap: 10 },
  half: { flex: 1, marginTop: 24 },
  button: { height: buttonHeight },
});
