import { strings } from '#/core/texts/strings';
import { dayNamesShort } from '#/ui/calendar/CalendarLocale';

/** 0 is Sunday, in every language. */
export const weekdayName = (weekday: number): string => strings[dayNamesShort[weekday]!];
