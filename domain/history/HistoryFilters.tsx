/*
 * Lays out three filters: decision and month side by side, the staff name search below them. The
 * values come from the owner and each press or edit goes back to it, so nothing is filtered here.
 */
import { StyleSheet, View } from 'react-native';
import type { Dayjs } from '#/core/time';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { HistoryFilterSelect } from './HistoryFilterSelect';
import { MonthSearchButton } from './MonthSearchButton';
import { StaffNameSearchInput } from './StaffNameSearchInput';

interface HistoryFiltersProps {
  /** The chosen decision, in words. */
  option: string;
  /**
   * Only year and month are shown, March 2024 as "2024.03"; the day does not matter.
   */
  month: Dayjs;
  keyword: string;
  onPressOption: () => void;
  onPressMonth: () => void;
  onChangeKeyword: (keyword: string) => void;
}

/** Above a history of requests: which decisions it shows, of which month, and whose. */
export function HistoryFilters({
  option,
  month,
  keyword,
  onPressOption,
  onPressMonth,
  onChangeKeyword,
}: HistoryFiltersProps) {
  // Focus on the search field hides the wheel picker, which an earlier press on another filter may
  // have left open, so that it does not stay up while the user types.
  return (
    <>
      <View style={styles.row}>
        <HistoryFilterSelect selectedPickerOptions={option} onPressSelectHistory={onPressOption} />
        <MonthSearchButton dateForSearch={month.format('YYYY.MM')} onApplicationDateChange={onPressMonth} />
      </View>
      <StaffNameSearchInput
        searchKeyword={keyword}
        onChangeSearchKeyword={onChangeKeyword}
        onFocus={WheelPicker.hide}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 16, marginBottom: 8 },
});
