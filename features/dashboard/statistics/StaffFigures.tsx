/*
 * Lays out the staff of a statistic as a virtualised list, for the card and the page alike. The
 * caller's header and the legend scroll above the rows, and a short text takes the place of the
 * rows when there is nobody. Each row's figures come from the statistic's figuresOf, called as the
 * row is rendered and not for the whole list beforehand.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { numberOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { CommuteScenesStyle as common } from '#/domain/statistics/CommuteScenesStyle';
import { getItemLayout, staffKeyExtractor } from '#/domain/statistics/staffRows';
import { StaffStatisticRow } from '#/domain/statistics/StaffStatisticRow';
import { WorkHourLegends } from '#/domain/statistics/WorkHourLegends';
import type { Statistic } from './statistic';
import type { StaffStat } from './statisticsClient';

interface StaffFiguresProps<Staff extends StaffStat> {
  statistic: Statistic<Staff>;
  /**
   * Separate from the statistic's own staffList, because the page passes the people found by a
   * search while the statistic stays whole.
   */
  staff: readonly Staff[];
  storeId: string;
  serviceType: number;
  /** Stands above the legend, and scrolls with the rows. */
  header: ReactNode;
}

/** The rows of a statistic. Inside another list it scrolls with that one, and still draws only the rows near the eye. */
export function StaffFigures<Staff extends StaffStat>(props: StaffFiguresProps<Staff>) {
  // getItemLayout tells the list where rows lie without measuring them, so a change of row height
  // has to be made there too. A window of 7 keeps about three screens of rows on either side of
  // the visible one. The figures are spread last into the row, so a member that figuresOf returns
  // wins over the same prop set before it.
  const { statistic, staff, storeId, serviceType, header } = props;
  return (
    <FlatList
      data={staff}
      keyExtractor={staffKeyExtractor}
      getItemLayout={getItemLayout}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      ListHeaderComponent={
        <>
          {header}
          {statistic.hasLegend && staff.length > 0 && (
            <View style={styles.legend}>
              <WorkHourLegends dashboard />
            </View>
          )}
        </>
      }
      renderItem={({ item }) => (
        <StaffStatisticRow
          userId={textOf(item.user_id)}
          storeId={storeId}
          serviceType={serviceType}
          username={textOf(item.username) || undefined}
          profileImg={textOf(item.profile_img)}
          workType={item.position === undefined ? undefined : numberOf(item.position)}
          {...statistic.figuresOf(item)}
        />
      )}
      ListEmptyComponent={
        <View style={common.hasNoStaffStyle}>
          <Text style={common.hasNoStaffTextStyle}>{strings.noAppliedStaff}</Text>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ legend: { marginHorizontal: 16, marginTop: 4 } });
