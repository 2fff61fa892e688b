/** The names of months and weekdays that the month calendar shows, by language. */
import { languageService } from '#/core/language';
import { strings, type TextKey } from '#/core/texts/strings';

export const monthNames = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const satisfies readonly TextKey[];

export const monthNamesShort = [
  'Jan',
  'Feb',
  'Mar',
  'Apr',
  'May',
  'Jun',
  'Jul',
  'Aug',
  'Sept',
  'Oct',
  'Nov',
  'Dec',
] as const satisfies readonly TextKey[];

export const dayNames = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const satisfies readonly TextKey[];

export const dayNamesShort = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const satisfies readonly TextKey[];

export interface CalendarNames {
  strMonthNames: readonly string[];
  strMonthNamesShort: readonly string[];
  strDayNames: readonly string[];
  strDayNamesShort: readonly string[];
}

const locales = new Map<string, CalendarNames>();
let defaultLanguage = 'en';

/** Gives the month calendar its names in a language, and makes that language its own from now on. */
export function CalendarLocale({ selectedLang, ...names }: CalendarNames & { selectedLang: string }): void {
  locales.set(selectedLang, names);
  defaultLanguage = selectedLang;
}

/** The names in the display language, registered on the way. */
export function displayedCalendarNames(): CalendarNames {
  const texts = (keys: readonly TextKey[]) => keys.map((key) => strings[key]);
  CalendarLocale({
    selectedLang: languageService.defaultLan || 'en',
    strMonthNames: texts(monthNames),
    strMonthNamesShort: texts(monthNamesShort),
    strDayNames: texts(dayNames),
    strDayNamesShort: texts(dayNamesShort),
  });
  return locales.get(defaultLanguage)!;
}
