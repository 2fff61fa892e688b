/*
 * Lays out a portrait beside two lines of text and a progress bar. The texts come ready from the
 * caller, apart from the name of the pay type, which is looked up here. The bar's own values are
 * not read but handed on to it. Where a press is wanted, the same row is wrapped in a button.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getPayTypeText } from '#/domain/staff/positionName';
import { DEVICE_WINDOW } from '#/ui/deviceSize';
import { Portrait } from '#/ui/profileImage/Portrait';
import { redirectToStaffInfo } from '#/domain/staff/redirectToStaffInfo';
import { Palette, Typography } from '#/ui/theme';
import type { BarValues } from './barSegments';
import { StatisticProgressBar } from './StatisticProgressBar';

/**
 * Whatever the component does not take out by name ends up in `values` and goes to the bar. A new
 * prop for the row itself must therefore be named there too.
 */
export interface StaffStatisticRowProps extends BarValues {
  /**
   * The two ids and `serviceType` matter only for a press; without `redirect` they have no effect.
   */
  userId: string;
  storeId: string;
  serviceType?: number;
  /**
   * Null and undefined show a general label instead, but an empty text stays empty.
   */
  username?: string | null;
  /** 1 paid by the hour, 2 by the day, 3 by the month. */
  workType?: number;
  profileImg?: string | null;
  /**
   * Only undefined gives way to the default, so a 0 is shown as 0.
   */
  valueString?: string | number;
  subValueString?: string;
  /**
   * Colours the bar alone. `overTime` changes the value's text and leaves this as it is.
   */
  progressColor?: string;
  underLineColor?: string;
  /** The value is more than is allowed. */
  overTime?: boolean;
  /** Both values on one line, and an empty bar. */
  late?: boolean;
  /** A press opens the person's details. */
  redirect?: boolean;
}

/** One person's figure in a statistic, 81 points high. */
export const StaffStatisticRow = memo(function StaffStatisticRow({
  userId,
  storeId,
  serviceType = 3,
  username,
  workType = 3,
  profileImg,
  valueString = '없음',
  subValueString = '없음',
  progressColor = Palette.noticeRed,
  underLineColor = '#dadada',
  overTime = false,
  late = false,
  redirect = false,
  ...values
}: StaffStatisticRowProps) {
  // A row that cannot be pressed is read out as one element. With `redirect` the button around it
  // does that, so the row leaves it off.
  const row = (
    <View accessible={!redirect} style={styles.row}>
      <Portrait source={{ uri: profileImg }} widthStyle={42} heightStyle={42} />
      <View style={styles.figures}>
        <View>
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.name, styles.givesWay]}>
              {username ?? '직원 이름'}
            </Text>
            <Text style={[styles.value, overTime && styles.tooMuch]}>
              {valueString}
              {late && <Text style={styles.detail}>/{subValueString}</Text>}
            </Text>
          </View>
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.detail, styles.givesWay]}>
              {getPayTypeText(workType) || '-'}
            </Text>
            {!late && <Text style={styles.detail}>{subValueString}</Text>}
          </View>
        </View>
        <StatisticProgressBar
          {...values}
          width={barWidth}
          color={progressColor}
          underLineColor={underLineColor}
          late={late}
        />
      </View>
    </View>
  );
  if (!redirect) return row;
  return (
    <Pressable accessibilityRole="button" onPress={() => redirectToStaffInfo(userId, storeId, serviceType)}>
      {row}
    </Pressable>
  );
});

/**
 * Worked out once, when the module loads. On a window 390 wide it gives 274; with the portrait's
 * 42 and the gap of 12 the row fills 328, which leaves 62 for the margins.
 */
const barWidth = DEVICE_WINDOW.PORTRAIT.width - 116;

/**
 * Fixed line heights keep the two lines at 22 and 18, however the fonts differ. `givesWay` lets a
 * long name be cut short, so that the figure beside it keeps its room.
 */
const styles = StyleSheet.create({
  row: { height: 81, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  figures: { width: barWidth, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  givesWay: { flex: 1 },
  name: { ...Typography['font-16-500'], lineHeight: 22, color: Palette.dark },
  value: { ...Typography['font-16'], lineHeight: 22, color: '#3a4d61' },
  tooMuch: { ...Typography['font-16-600'], color: Palette.noticeRed },
  detail: { ...Typography['font-13'], lineHeight: 18, color: Palette.metallicBlue },
});
