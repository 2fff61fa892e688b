/**
 * The kit at a glance: the shared components and small functions by name. The app's screens import each from the file
 * that defines it, because whoever imports this one loads the whole kit.
 */
export { BorderButton } from './buttons/BorderButton';
export { BUTTON_COLOR, FButton } from './buttons/FButton';
export { FilledButton } from './buttons/FilledButton';
export { NoFeedBackTextButton } from './buttons/NoFeedBackTextButton';
export { BackgroundButton, ButtonText } from './buttons/plainButtons';
export { CalendarDayComp } from './calendar/CalendarDayComp';
export { CalendarInput } from './calendar/CalendarInput';
export { CalendarLocale, dayNames, dayNamesShort, monthNames, monthNamesShort } from './calendar/CalendarLocale';
export { CalendarYearHeader } from './calendar/CalendarYearHeader';
export { DailyCalendar } from './calendar/DailyCalendar';
export { MonthlyCalendar } from './calendar/MonthlyCalendar';
export { calendarListKeyExtractor, WeeklyCalendar } from './calendar/WeeklyCalendar';
export { CheckEmail } from './inputs/CheckEmail';
export { Input, type InputHandle } from './inputs/Input';
export { InputText } from './inputs/InputText';
export { AlertText, FilledInputSection, UnderlinedView, UnderLinedInputSection } from './inputs/sections';
export { TextInputWithButton } from './inputs/TextInputWithButton';
export { CommonStatusBar } from './layout/CommonStatusBar';
export { ErrorMsgCard } from './layout/ErrorMsgCard';
export { sortByStartLetter } from './lists/sortByStartLetter';
export { CompleteModal } from './modals/CompleteModal';
export { InformativeModal } from './modals/InformativeModal';
export { getDates, getWeeks } from './periods';
export { onPhoneNumClick } from './phoneCall';
export { EditablePortrait, PortraitNew } from './profileImage/morePortraits';
export { Portrait } from './profileImage/Portrait';
export { IconSearch, Info } from './shapes/icons';
export { BoldCardText } from './text/BoldCardText';
export { ellipsis, numberWithCommas } from './text/formatText';
export { HighlightWord } from './text/HighlightWord';
export { Toast } from './toast/Toast';
