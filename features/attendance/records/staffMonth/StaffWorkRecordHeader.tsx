/*
 * Stacks what stands above the day cards: the month picker, the time worked with the annual leave,
 * and the status calendar. It holds no state. The period, the loaded data and the leave come in as
 * props, and a newly picked month goes back out through `onDateApply`.
 */
import { StyleSheet, View } from 'react-native';
import { storeTime, type Dayjs } from '#/core/time';
import { PeriodMonthPicker } from '#/ui/calendar/PeriodMonthPicker';
import { Palette } from '#/ui/theme';
import type { Period } from '../recordTimes';
import type { AnnualLeaveInfo } from './annualLeave';
import { WorkRecordCalendar } from './WorkRecordCalendar';
import type { WorkRecordDay } from './workRecordDays';
import { workTimeFigures, type StaffWorkSummary } from './workSummary';
import { WorkTimeSummary } from './WorkTimeSummary';

interface StaffWorkRecordHeaderProps {
  period: Period;
  headerData: StaffWorkSummary | undefined;
  workListData: readonly WorkRecordDay[];
  annualLeaveInfo: AnnualLeaveInfo | undefined;
  onDateApply: (start: Dayjs) => void;
}

export function StaffWorkRecordHeader({
  period,
  headerData,
  workListData,
  annualLeaveInfo,
  onDateApply,
}: StaffWorkRecordHeaderProps) {
  // The summary's key is the start of the period, so another month mounts it anew and a total that
  // was flipped shows its front again. Without `headerData` the figures are those of an empty
  // month.
  return (
    <View style={styles.box}>
      <PeriodMonthPicker startDate={storeTime(period.start)} endDate={storeTime(period.end)} onApply={onDateApply} />
      <WorkTimeSummary
        key={period.start}
        {...workTimeFigures(headerData, period)}
        progressColor="#486079"
        annualLeaveInfo={annualLeaveInfo}
      />
      <WorkRecordCalendar listData={workListData} annualLeaveInfo={annualLeaveInfo} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 12, borderRadius: 6, overflow: 'hidden', backgroundColor: Palette.white },
});
