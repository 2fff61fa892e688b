/*
 * Draws the calendar's title row with its buttons for today, for the schedule editor and for
 * choosing a month, and holds the popup for that choice. A choice stays in this component until it
 * is applied; only then does `onApply` pass it to the owner of `month`. Closing the popup drops
 * it.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import type { Dayjs } from '#/core/time';
import { MonthGridPicker } from '#/ui/calendar/MonthGridPicker';
import { PeriodPopup } from '#/ui/calendar/PeriodPopup';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { Palette, Typography } from '#/ui/theme';

interface ScheduleCalendarHeaderProps {
  month: Dayjs;
  /** Called with the first instant of the month that was picked. */
  onApply: (month: Dayjs) => void;
  onPressToday: () => void;
  goScheduleEdit: () => void;
}

export function ScheduleCalendarHeader({ month, onApply, onPressToday, goScheduleEdit }: ScheduleCalendarHeaderProps) {
  /** The month that is marked in the popup, while that is open. */
  const [pending, setPending] = useState<Dayjs>();
  // The title follows the mark in the popup. With March shown and May marked, both the row and the
  // popup read May, and closing without applying brings March back.
  const shown = pending ?? month;
  const title = shown.format('YYYY년 MM월');

  const close = () => setPending(undefined);
  // Applying without having picked anything passes on `month` itself, with which the popup was
  // opened.
  const apply = () => {
    if (pending) onApply(pending);
    close();
  };

  // There is no separate flag for the popup: setting `pending` to the current month opens it, and
  // clearing it closes it. A pick is taken only while `pending` is set, so one that arrives after
  // closing can't open the popup again.
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={onPressToday} style={styles.today}>
        <Text style={styles.todayText}>오늘</Text>
      </TouchableOpacity>
      <View style={styles.space} />
      <IconButton icon="view-grid-plus" name={strings.editScheduleForScheduler} onPress={goScheduleEdit} />
      <IconButton icon="calendar-range" name={strings.dateRangeSetup} onPress={() => setPending(month)} />

      <PeriodPopup isVisible={pending !== undefined} period={title} onClose={close} onApply={apply}>
        <MonthGridPicker
          startYear={shown.year()}
          selectedMonth={shown.month()}
          onPressMonth={(picked) => setPending(pending && picked)}
        />
      </PeriodPopup>
    </View>
  );
}

interface IconButtonProps {
  icon: 'view-grid-plus' | 'calendar-range';
  name: string;
  onPress: () => void;
}

/**
 * The press is wrapped so that the handler gets no touch event as an argument. The name is only
 * spoken, as the button shows nothing but its icon.
 */
function IconButton({ icon, name, onPress }: IconButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={() => onPress()}
      style={styles.icon}
    >
      <LineIcon name={icon} size={24} color={Palette.black} />
    </TouchableOpacity>
  );
}

/**
 * `space` takes the free width and so pushes the two icons to the right edge. On a narrow screen
 * the title is what shrinks.
 */
const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 6 },
  title: { ...Typography['font-22-bold'], flexShrink: 1, color: Palette.black },
  today: {
    marginLeft: 10,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: Palette.gray3,
    borderRadius: 14,
  },
  todayText: { ...Typography['font-13'], color: Palette.black },
  space: { flex: 1 },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
