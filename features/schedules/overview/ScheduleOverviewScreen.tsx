/*
 * Lays out the overview as one scrolling list: the month's calendar and the chosen day's title on
 * top, then a card for each group of that day, then a footer for the cases without cards. State
 * and actions come from `useScheduleOverview`, whose `chosen` part holds the day. Pressing a day
 * in the calendar goes to `chosen`, and the groups that come back from it become the sections.
 */
import { ActivityIndicator, Image, SectionList, StyleSheet, Text, View } from 'react-native';
import { listOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { BottomTabBar } from '#/domain/tabBar/BottomTabBar';
import { ImageAssets } from '#/ui/images';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { ScheduleMonthCalendar } from './calendar/ScheduleMonthCalendar';
import { ScheduleDayCardEnd, ScheduleDayCardMember, ScheduleDayCardTop } from './ScheduleDayCard';
import { ScheduleOverviewHeader } from './ScheduleOverviewHeader';
import type { useChosenDay } from './useChosenDay';
import { useScheduleOverview } from './useScheduleOverview';

/** The month's schedules, and who works on the chosen day. */
export function ScheduleOverviewScreen() {
  const { chosen, ...overview } = useScheduleOverview();
  // Groups that aren't there give no sections, and the footer then tells why. The place is part of
  // the key because ids may be missing or repeated: two groups with the id 7 become '7 0' and '7
  // 1'. The members' keys are made the same way.
  const cards = (chosen.groups ?? []).map((group, place) => ({
    key: `${group.schedule_id} ${place}`,
    group,
    data: listOf(group.members),
  }));
  // The calendar is in the list's header so that it scrolls away with the cards. The header is
  // passed as an element; an inline component would be a new type at each render, and the calendar
  // would be mounted anew and lose its state.
  return (
    <Screen
      header={
        <ScheduleOverviewHeader
          storeName={overview.storeName}
          hasNewBadge={overview.hasNewBadge}
          onBack={overview.goBack}
          onExport={overview.exportRecords}
        />
      }
      tabBar={<BottomTabBar selectIndex={1} />}
      isBusy={overview.isAsking}
    >
      <SectionList
        sections={cards}
        keyExtractor={({ user_id }, place) => `${user_id} ${place}`}
        ListHeaderComponent={
          <>
            <ScheduleMonthCalendar
              startDate={overview.firstMonth}
              isRefresh={chosen.isRefresh}
              onPressDay={chosen.chooseDay}
              onPressChangeSelectedDate={chosen.leaveMonth}
              goScheduleEdit={overview.openScheduleEditor}
            />
            <View style={styles.gap} />
            {chosen.title && (
              <Text accessibilityRole="header" style={styles.selectedDay}>
                {chosen.title}
              </Text>
            )}
          </>
        }
        renderSectionHeader={({ section }) => <ScheduleDayCardTop group={section.group} />}
        renderItem={({ item, section }) => (
          <ScheduleDayCardMember
            member={item}
            group={section.group}
            now={chosen.loadedAt}
            onPress={overview.openWorkRecords}
          />
        )}
        renderSectionFooter={() => <ScheduleDayCardEnd />}
        ListFooterComponent={<Footer chosen={chosen} />}
        stickySectionHeadersEnabled={false}
        initialNumToRender={8}
        bounces={false}
        style={styles.list}
      />
    </Screen>
  );
}

/**
 * Tells apart the reasons for an empty list. The order of the checks matters, since missing groups
 * can mean a running load as well as a failed one.
 */
function Footer({ chosen }: { chosen: ReturnType<typeof useChosenDay> }) {
  const { title, groups, isLoading, reload } = chosen;
  // Without a chosen day there is nothing to report. With groups on the screen only the bottom
  // space is needed, so cards that are being loaded again stay without a spinner.
  if (!title || groups?.length) return <View style={styles.end} />;
  // Has to come before the check for missing groups, or a first load would look like a failure
  // until its answer arrives.
  if (isLoading) return <ActivityIndicator accessibilityLabel={strings.waitASecond} style={styles.empty} />;
  // Missing groups mean that the load failed and can be tried again. An empty list is an answer,
  // and goes on to the message below.
  if (!groups) return <LoadFailed onRetry={reload} />;
  return (
    <View style={styles.empty}>
      <Image source={ImageAssets.artwork_calendar} resizeMode="contain" style={styles.emptyPicture} />
      <Text style={styles.emptyText}>표시할 출퇴근/일정이 없습니다.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: '#f2f2f7' },
  gap: { height: 20 },
  selectedDay: { ...Typography['font-17-bold'], marginHorizontal: 16, marginBottom: 12, color: Palette.black },
  end: { height: 30 },
  empty: { alignItems: 'center', gap: 12, paddingVertical: 30 },
  emptyPicture: { width: 90, height: 90 },
  emptyText: { ...Typography['font-14'], color: Palette.gray6 },
});
