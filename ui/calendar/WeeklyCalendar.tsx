/*
 * Lists the weeks of a year in sections by month and lets the user choose a range of them.
 * `weekSections` builds the rows anew for the shown year, and a tapped row sends its `value` to
 * the shared selection, whose marked days decide which rows carry the check mark. The year is a
 * state of its own, so a range can begin in one year and be finished in another.
 */
import { useState } from 'react';
import { Image, Platform, Pressable, SectionList, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';
import { firstYearShown } from './calendarDate';
import { monthNamesShort } from './CalendarLocale';
import { YearSwitcher } from './CalendarYearHeader';
import { chosenState } from '#/ui/buttons/chosenState';
import { useRangeSelection, type RangePickerProps } from './useRangeSelection';
import { monthsOfWeeks } from './yearWeeks';

export interface WeekItem {
  /**
   * Includes the year and the month, so that weeks with the same number in different months would
   * still have different keys.
   */
  keyIndex: string;
  title: string;
  text: string;
  /**
   * Has to be 00:00 UTC of the week's Monday: `selectRange` takes it unchanged as the start of the
   * range and moves only the end, to the close of Sunday.
   */
  value: number;
}

export const calendarListKeyExtractor = ({ keyIndex }: { keyIndex: string | number }): string => String(keyIndex);

/** Picks a range by whole weeks, Monday to Sunday. One tap is a range already. */
export function WeeklyCalendar(picker: RangePickerProps) {
  const [showYear, setShowYear] = useState(() => firstYearShown(picker.startTimestamp));
  const { markedDays, selectDay } = useRangeSelection('week', picker);
  // The `key` on the list makes React build a new one for each year, so it opens at the top
  // instead of keeping the scroll position of the year before.
  return (
    <View style={styles.picker}>
      <YearSwitcher showYear={showYear} underLine onChangeYear={setShowYear} />
      <SectionList
        key={showYear}
        sections={weekSections(showYear)}
        keyExtractor={calendarListKeyExtractor}
        stickySectionHeadersEnabled={Platform.OS === 'ios'}
        renderSectionHeader={({ section }) => (
          <View style={styles.monthColumn}>
            <Text style={styles.month}>{section.title}</Text>
          </View>
        )}
        renderItem={({ item }) => (
          <WeekRow week={item} isChosen={markedDays.includes(item.value)} onPress={() => selectDay(item.value)} />
        )}
        contentContainerStyle={styles.weeks}
      />
    </View>
  );
}

/**
 * Months count from 1 in `monthsOfWeeks` but from 0 in the list of names, hence the `month - 1`.
 */
function weekSections(year: number) {
  return monthsOfWeeks(year).map(({ month, weeks }) => ({
    key: `${year}/${month}`,
    title: strings[monthNamesShort[month - 1]!],
    data: weeks.map(({ number, text, value }): WeekItem => {
      const title = strings.formatString(strings.weeklyCalendarWeekUnit, number);
      return { keyIndex: `${year}/${month}/${number}th`, title, text, value };
    }),
  }));
}

function WeekRow({ week, isChosen, onPress }: { week: WeekItem; isChosen: boolean; onPress: () => void }) {
  return (
    <Pressable style={styles.week} accessibilityRole="button" {...chosenState(isChosen)} onPress={onPress}>
      <Text style={styles.title}>{week.title}</Text>
      <Text style={styles.dates}>{week.text}</Text>
      {isChosen && <Image source={ImageAssets.checkOn} style={styles.check} />}
    </Pressable>
  );
}

/**
 * Used twice: as the width of the month's name and as the left margin of the rows, which keeps
 * that strip free for it.
 */
const columnWidth = 80;
/**
 * The month's header is this high and has a bottom margin of minus the same, so it takes up 50 -
 * 50 = 0 in the list and the first week moves up beside it. Rows and header must therefore share
 * this value.
 */
const rowHeight = 50;

const styles = StyleSheet.create({
  picker: { flex: 1 },
  weeks: { paddingBottom: 20 },
  // The month stands beside its first week, not above it.
  monthColumn: { width: columnWidth, height: rowHeight, marginBottom: -rowHeight, justifyContent: 'center', zIndex: 1 },
  month: { fontFamily, fontSize: 16, fontWeight: fontWeight('600'), color: Palette.dark, textAlign: 'center' },
  week: {
    flexDirection: 'row',
    alignItems: 'center',
    height: rowHeight,
    marginLeft: columnWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.lightPeriwinkle,
  },
  title: { width: 66, fontFamily, fontSize: 15, fontWeight: fontWeight('bold'), color: '#2d4150' },
  dates: { flex: 1, fontFamily, fontSize: 15, color: '#2d4150' },
  check: { width: 20, height: 20, marginRight: 12 },
});
