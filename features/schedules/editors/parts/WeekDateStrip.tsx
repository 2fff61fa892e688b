/*
 * Draws the header row: year and month in the corner, then a scroller with one page for each week.
 * The hook decides which weeks exist, how wide a page is and when a scroll has ended. It reports a
 * new week through the paging props, and the corner follows once the parent passes that Sunday
 * back in.
 */
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { Palette, Typography } from '#/ui/theme';
import { weekdays } from '../../engine/cells';
import { weekdayName } from '../weekdayName';
import { Halo } from './Halo';
import { nameWidth, ScheduleEditorStyles } from './ScheduleEditorStyles';
import { useWeekPages, type WeekPaging } from './useWeekPages';

interface WeekDateStripProps extends WeekPaging {
  /**
   * Receives the number of days after Sunday, so 0 is the Sunday itself.
   */
  onSelectColumn: (weekday: number) => void;
}

/** The days above the grid, pushed sideways a week at a time. */
export function WeekDateStrip({ onSelectColumn, ...paging }: WeekDateStripProps) {
  // The hook scrolls through this ref to bring the strip to the right page.
  const scroller = useRef<ScrollView>(null);
  // When two weeks are put in front, the week in view moves from page 0 to page 2. Aligning again
  // after the content has changed its size matters because a scroll past the old content's end
  // would stop short.
  const { weeks, pageWidth, onScroll, onLayout, align } = useWeekPages(scroller, paging);
  // Year and month are those of the Sunday, even if the week runs into the next month: the week of
  // 31 March to 6 April is headed by March. The library counts months from 0, hence the 1 added
  // below.
  const firstInView = storeTime(paging.sunday);
  return (
    <View style={ScheduleEditorStyles.headerRow}>
      <View style={[ScheduleEditorStyles.centred, styles.corner]}>
        <Text style={styles.year}>{firstInView.format('YYYY')}</Text>
        <Text numberOfLines={1} style={styles.month}>
          {`${firstInView.month() + 1}${strings.monthForSchedule}`}
        </Text>
      </View>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEnabled={paging.isScrollable}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={onLayout}
        onContentSizeChange={align}
        style={styles.pages}
      >
        {weeks.map((sunday) => (
          <View key={sunday} style={[styles.page, { width: pageWidth }]}>
            {weekdays.map((weekday) => (
              <DateCell
                key={weekday}
                sunday={sunday}
                weekday={weekday}
                // A day of a week that is still sliding in stands over another week's column.
                onPress={() => sunday === paging.sunday && onSelectColumn(weekday)}
              />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The result of onPress is unknown because the strip passes a condition that may yield false
 * instead of calling its handler.
 */
function DateCell({ sunday, weekday, onPress }: { sunday: number; weekday: number; onPress: () => unknown }) {
  // Counts on by calendar days, so the month rolls over by itself: Sunday 31 March plus 1 shows a
  // 1.
  const date = storeTime(sunday).add(weekday, 'day');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${date.format('YYYY.MM.DD')} ${weekdayName(weekday)}`}
      onPress={onPress}
      style={[ScheduleEditorStyles.centred, styles.day]}
    >
      <Text style={styles.weekday}>{weekdayName(weekday)}</Text>
      <Text style={styles.date}>{date.date()}</Text>
      <Halo of={`day ${weekday}`} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  corner: { width: nameWidth },
  year: { ...Typography['font-11'], color: Palette.gray6 },
  month: { ...Typography['font-18-600'], color: Palette.dark },
  pages: { flex: 1 },
  page: { height: '100%', flexDirection: 'row' },
  day: { flex: 1, gap: 2 },
  weekday: { ...Typography['font-12'], color: Palette.gray6 },
  date: { ...Typography['font-16-600'], color: Palette.dark },
});
