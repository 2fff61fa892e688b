/*
 * Joins the hook that loads a staff member's month to the list that shows it. `useStaffMonth`
 * supplies the data, the flags and the callbacks; the view hands them on to the header and to one
 * card per day. Header and cards read the same `workListData`, so the calendar and the cards
 * agree.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette } from '#/ui/theme';
import { StaffWorkRecordHeader } from './StaffWorkRecordHeader';
import { useStaffMonth, type StaffMonthProps } from './useStaffMonth';
import { WorkplaceBar } from './WorkplaceBar';
import { WorkRecordDayCard } from './WorkRecordDayCard';

declare module '#/core/scenes' {
  // Merges this scene into the shared map of scenes, which lets the screen take its props type
  // from there by name.
  interface SceneProps {
    staffWorkRecordAndCalendar: StaffMonthProps;
  }
}

const Gap = () => <View style={styles.gap} />;

/** One staff member's month: the time worked, a calendar of how each day went, and a card for every day. */
export function StaffWorkRecordScreen(props: SceneProps['staffWorkRecordAndCalendar']) {
  return <StaffWorkRecordView {...useStaffMonth(props)} />;
}

function StaffWorkRecordView({ storeSettingInfo, ...month }: ReturnType<typeof useStaffMonth>) {
  // Only the exact role 'DEFAULT' turns management off. Until the settings are there it counts as
  // on, so underlines and arrows are drawn.
  const isScheduleManagementOff = storeSettingInfo?.schedule_setting_management_role === 'DEFAULT';
  // A failed load shows its retry only while the list has no days; with days present they stay.
  // Before the first answer the empty list shows nothing below its header.
  return (
    <Screen header={<WorkplaceBar storeName={month.storeName} />} isBusy={month.isSpinnerShow}>
      <FlatList
        data={month.workListData}
        keyExtractor={({ dateKey }) => String(dateKey)}
        ListHeaderComponent={
          <StaffWorkRecordHeader
            period={month.period}
            headerData={month.headerData}
            workListData={month.workListData}
            annualLeaveInfo={month.annualLeaveInfo}
            onDateApply={month.onDateApply}
          />
        }
        renderItem={({ item }) => (
          <WorkRecordDayCard
            item={item}
            isScheduleManagementOff={isScheduleManagementOff}
            onPressRoll={month.onPressRoll}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListEmptyComponent={month.hasFailed ? <LoadFailed onRetry={month.reload} /> : null}
        // A whole month of cards stays drawn while it is scrolled.
        maxToRenderPerBatch={50}
        updateCellsBatchingPeriod={100}
        windowSize={41}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: Palette.paleGreyFour },
  content: { padding: 16, paddingBottom: 50 },
  gap: { height: 12 },
});
