/*
 * Puts a month on the screen as one scrolling list, with the summary as its header and a button
 * for a new record fixed below. The hook owns the loading, the chosen month and the way to the
 * editor; the screen passes its values and callbacks down and keeps no state.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { FilledButton } from '#/ui/buttons/FilledButton';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette } from '#/ui/theme';
import { DayScheduleRow } from './DayScheduleRow';
import { MonthHeader } from './MonthHeader';
import { useMonthlyCalendar, type MonthlyCalendarProps } from './useMonthlyCalendar';

/**
 * Registers the scene's name with the type of its props, which the component below reads back by
 * that name.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    workRecordAndCalendar: MonthlyCalendarProps;
  }
}

/** The older view of a staff member's month: a list of the schedules, each with its records. */
export function LegacyWorkRecordCalendarScreen(props: SceneProps['workRecordAndCalendar']) {
  const calendar = useMonthlyCalendar(props);
  // One flag closes both ways to change records, the rows and the create button. The month can
  // still be picked.
  const hasLeft = Boolean(props.fromRetirementPage);
  return (
    <Screen isBusy={calendar.isLoading}>
      <FlatList
        data={calendar.records?.data}
        ListHeaderComponent={
          <MonthHeader
            userName={props.userName}
            positionName={props.positionName}
            imageUrl={props.imageUrl}
            endPeriodTime={calendar.endPeriodTime}
            records={calendar.records}
            onPressPeriod={calendar.pickMonth}
          />
        }
        renderItem={({ item }) => <DayScheduleRow item={item} isReadOnly={hasLeft} onPress={calendar.openDay} />}
        ListEmptyComponent={calendar.hasFailed ? <LoadFailed onRetry={calendar.retry} /> : null}
        style={styles.list}
      />
      <View style={styles.footer}>
        <FilledButton
          buttonText={`+ ${strings.createWorkLog}`}
          disable={hasLeft}
          bgColor={hasLeft ? Palette.battleshipGrey : Palette.deepSkyBlue}
          activeBgColor={Palette.deepSkyBlue}
          onPress={calendar.createRecord}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: Palette.paleGreyFour },
  footer: { padding: 16 },
});
