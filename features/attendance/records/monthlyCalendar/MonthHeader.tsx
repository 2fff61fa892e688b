/*
 * Shows whose month it is, the month itself as a button, the total worked and three counts. It
 * keeps no state: a press goes up to the caller, and new props bring the next month. Before any
 * records have come, the total and the counts stand at 0 while the person and the month are
 * already drawn.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { ImageAssets } from '#/ui/images';
import { PortraitNew } from '#/ui/profileImage/morePortraits';
import { Palette, Typography } from '#/ui/theme';
import { hoursText, minutesText } from '../recordTimes';
import type { MonthRecords } from './monthItems';

/**
 * Read out as one element, such as "Late 1", instead of a number and a label apart. The default of
 * 0 catches the undefined count of a month that is not loaded.
 */
function SummaryFigure({ label, count = 0 }: { label: string; count?: number }) {
  return (
    <View accessible accessibilityLabel={`${label} ${count}`} style={styles.figure}>
      <Text style={styles.value}>{count}</Text>
      <Text style={styles.caption}>{label}</Text>
    </View>
  );
}

interface MonthHeaderProps {
  userName?: string;
  positionName?: string;
  /**
   * An empty text counts as none: the placeholder portrait is drawn instead.
   */
  imageUrl?: string;
  /**
   * The button names the month of this instant alone, so a period from February to March reads as
   * March.
   */
  endPeriodTime: number;
  records: MonthRecords | undefined;
  onPressPeriod: () => void;
}

export function MonthHeader({
  userName,
  positionName,
  imageUrl,
  endPeriodTime,
  records,
  onPressPeriod,
}: MonthHeaderProps) {
  // 125 minutes read as 2 hours and 5 minutes: the hours are rounded down and the minutes are the
  // rest. Both parts are written even at 0, unlike the duration of a single item.
  const totalTime = records?.totalTime ?? 0;
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        {imageUrl ? (
          <PortraitNew source={imageUrl} width={40} height={40} />
        ) : (
          <Image source={ImageAssets.placeholder_profile} style={styles.portrait} />
        )}
        <View style={styles.fill}>
          <Text numberOfLines={1} style={styles.value}>
            {userName}
          </Text>
          {Boolean(positionName) && <Text style={styles.caption}>{positionName}</Text>}
        </View>
        <TouchableOpacity accessibilityRole="button" onPress={onPressPeriod} style={styles.period}>
          <Text style={styles.value}>{storeTime(endPeriodTime).format(strings.YYYY_M)}</Text>
          <Image source={ImageAssets.btn_arrow_down} resizeMode="contain" style={styles.arrow} />
        </TouchableOpacity>
      </View>
      <View style={styles.line}>
        <Text style={[styles.caption, styles.fill]}>{strings.searchPeriodTotalWorkTime}</Text>
        <Text style={[styles.value, styles.total]}>{`${hoursText(totalTime)} ${minutesText(totalTime)}`}</Text>
      </View>
      <View style={styles.figures}>
        <SummaryFigure label={strings.late} count={records?.late} />
        <SummaryFigure label={strings.absence} count={records?.absent} />
        <SummaryFigure label={strings.dayOff} count={records?.holiday} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { padding: 16, gap: 14, backgroundColor: Palette.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  portrait: { width: 40, height: 40, borderRadius: 20 },
  fill: { flex: 1 },
  period: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  arrow: { width: 16, height: 16 },
  value: { ...Typography.subtitle2, color: Palette.midnight },
  total: { color: Palette.deepSkyBlue },
  caption: { ...Typography.body2, color: Palette.metallicBlue },
  figures: { flexDirection: 'row', paddingTop: 14, borderTopWidth: 1, borderTopColor: Palette.veryLightThree },
  figure: { flex: 1, alignItems: 'center' },
});
