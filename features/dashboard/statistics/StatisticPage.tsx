/*
 * Shows a statistic on a screen with a field for the period and a search over the staff. State and
 * loading live in useStatisticPage; this part only places what the hook returns. A change of the
 * period goes through periodField, and the text typed goes back through setSearchText and returns
 * as searchedStaff.
 */
import { StyleSheet, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { CommuteScenesStyle as common } from '#/domain/statistics/CommuteScenesStyle';
import { CalendarInput } from '#/ui/calendar/CalendarInput';
import { Input } from '#/ui/inputs/Input';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { IconSearch } from '#/ui/shapes/icons';
import { StaffFigures } from './StaffFigures';
import type { StaffStat } from './statisticsClient';
import { StatisticSummary } from './StatisticSummary';
import { useStatisticPage, type StatisticSource } from './useStatisticPage';

/** A statistic as a screen of its own. */
export function StatisticPage<Staff extends StaffStat>(source: StatisticSource<Staff>) {
  // The statistic, the store and the service type are all read from shown, so the rows get values
  // that belong together. A search changes only the rows: the summary still speaks for the whole
  // staff.
  const { shown, periodField, searchText, setSearchText, searchedStaff, isSpinnerShow, hasNothing, reload } =
    useStatisticPage(source);
  // The search box is passed within an element, not as a component defined in the render, which
  // would be mounted anew each time and lose the focus while someone types.
  return (
    <Screen isBusy={isSpinnerShow}>
      <CalendarInput {...periodField} />
      {hasNothing && <LoadFailed onRetry={reload} />}
      {shown && (
        <StaffFigures
          statistic={shown.statistic}
          staff={searchedStaff}
          storeId={shown.store_id}
          serviceType={shown.service_type}
          header={
            <>
              <StatisticSummary {...shown.statistic} />
              <View style={[common.searchBoxStyle, styles.search]}>
                <View style={common.iconSearchContainer}>
                  <IconSearch />
                </View>
                <Input
                  placeholder={strings.searchStaffName52}
                  placeholderTextColor="#99adc2"
                  returnKeyType="search"
                  value={searchText}
                  onChangeText={setSearchText}
                />
              </View>
            </>
          }
        />
      )}
    </Screen>
  );
}

/**
 * Listed after the shared search box style, so these margins win over any that it sets.
 */
const styles = StyleSheet.create({ search: { marginTop: 0, marginHorizontal: 16 } });
