/*
 * Draws the two time fields of one work log, the switch that says the person is still at work, a
 * message about a wrong end and the line that removes the row. It keeps nothing itself: picked
 * times and presses go to the callbacks, and the row shows the change when a new `item` comes
 * back.
 */
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { OnOffSwitch } from '#/ui/choices/OnOffSwitch';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { IconLine } from './IconLine';
import { RecordTimeField } from './RecordTimeField';
import type { WorkLog } from './workLogs';

interface WorkLogRowProps {
  item: WorkLog;
  /**
   * The day the pickers open on when the row has neither time.
   */
  selectedDate: number | Date | null;
  /**
   * Only shows the message here. The save button is held back separately, by the check over all
   * rows.
   */
  isEndTooEarly: boolean;
  byCreateWorkLogButton: boolean;
  onStartTimeChange: (time: number) => void;
  onEndTimeChange: (time: number) => void;
  /**
   * Carries no value, because the caller flips `isWorking` itself and clears the end time with it.
   */
  onPressOnWorkingButton: () => void;
  /** Asks whether the row is to be removed. */
  onPressAlert: () => void;
}

export function WorkLogRow({
  item,
  selectedDate,
  isEndTooEarly,
  byCreateWorkLogButton,
  onStartTimeChange,
  onEndTimeChange,
  onPressOnWorkingButton,
  onPressAlert,
}: WorkLogRowProps) {
  // Each picker opens on the other time of the row first: with a start at 22:00 and no end, the
  // end picker opens on 22:00 of that day. While `isWorking` is set, `fixedText` disables the end
  // picker, so the switch has to be turned off before an end can be picked.
  return (
    <View style={styles.row}>
      <RecordTimeField
        label={strings.checkInTime}
        time={item.start_time_e}
        opensOn={item.end_time_e ?? selectedDate}
        onChange={onStartTimeChange}
      />
      <RecordTimeField
        label={strings.checkOutTime}
        time={item.end_time_e}
        opensOn={item.start_time_e ?? selectedDate}
        fixedText={item.isWorking ? strings.working : undefined}
        onChange={onEndTimeChange}
      >
        <View style={styles.working}>
          <Text aria-hidden style={styles.workingText}>
            {strings.working}
          </Text>
          <OnOffSwitch
            accessibilityLabel={strings.working}
            value={item.isWorking}
            onValueChange={onPressOnWorkingButton}
          />
        </View>
      </RecordTimeField>
      {isEndTooEarly && (
        <Text accessibilityLiveRegion="polite" style={styles.fault}>
          {strings.endTimeNotAheadStartTime}
        </Text>
      )}
      {!byCreateWorkLogButton && (
        <IconLine
          icon={ImageAssets.icon_del_worklog}
          text={strings.deleteForSchedule}
          color={Palette.noticeRed}
          onPress={onPressAlert}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, borderBottomWidth: 8, borderBottomColor: Palette.paleGreyFour },
  working: { alignItems: 'center', gap: 4 },
  fault: { ...Typography.caption1, marginTop: 8, color: Palette.noticeRed },
  workingText: { ...Typography.caption1, color: Palette.metallicBlue },
});
