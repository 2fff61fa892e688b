/*
 * Shows a year between two arrows and turns a tap on either into a change of year.
 * `CalendarYearHeader` reports only the direction and leaves the sum to its owner, while
 * `YearSwitcher` wraps it, does the sum and hands over the finished year. Neither keeps the year,
 * so the title moves on only when the owner renders again with a new `showYear`.
 */
import { StyleSheet } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette } from '#/ui/theme';
import { StepHeader } from './StepHeader';

interface CalendarYearHeaderProps {
  showYear: number;
  /** Called with true for the year before, with nothing for the year after. */
  onChangeYear: (isPrevious?: boolean) => void;
  /** Follows the year. */
  unit: string;
  underLine?: boolean;
}

export function CalendarYearHeader({ showYear, onChangeYear, unit, underLine = false }: CalendarYearHeaderProps) {
  // Also names the years beside the shown one, so that a screen reader reads each arrow as the
  // year it leads to.
  const titleOf = (year: number) => `${year}${unit}`;
  return (
    <StepHeader
      title={titleOf(showYear)}
      previousTitle={titleOf(showYear - 1)}
      nextTitle={titleOf(showYear + 1)}
      onStep={(step) => (step < 0 ? onChangeYear(true) : onChangeYear())}
      style={[styles.header, underLine && styles.underLine]}
    />
  );
}

interface YearSwitcherProps extends Pick<CalendarYearHeaderProps, 'showYear' | 'underLine'> {
  onChangeYear: (year: number) => void;
}

/** The same header for owners that keep the year itself. */
export function YearSwitcher({ showYear, underLine, onChangeYear }: YearSwitcherProps) {
  // With 2026 shown, the left arrow passes true and gives 2025; the right one passes nothing,
  // which counts as false, and gives 2027.
  return (
    <CalendarYearHeader
      showYear={showYear}
      unit={strings.calendarTitleYear}
      underLine={underLine}
      onChangeYear={(isPrevious) => onChangeYear(showYear + (isPrevious ? -1 : 1))}
    />
  );
}

const styles = StyleSheet.create({
  header: { height: 60 },
  underLine: { borderBottomWidth: 1, borderBottomColor: Palette.lightPeriwinkle },
});
