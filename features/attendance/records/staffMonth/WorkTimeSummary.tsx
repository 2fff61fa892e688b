/*
 * Shows the name, the time worked, a progress bar and the annual leave of one month. The figures
 * arrive ready as texts and percents from `workTimeFigures`; only the leave is formatted here. The
 * two pieces of local state are the side of the flipped total and the current year.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { numberOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import type { AnnualLeaveInfo } from './annualLeave';
import { WorkProgressBar } from './WorkProgressBar';
import type { WorkTimeFigures } from './workSummary';

/** Shows its other side at each tap. */
function FlipText({ front, back }: { front: string; back: string }) {
  // Lives as long as the component is mounted, so new texts alone do not turn it back to the
  // front.
  const [isFlipped, setFlipped] = useState(false);
  return (
    <Pressable accessibilityRole="button" hitSlop={12} onPress={() => setFlipped(!isFlipped)}>
      <Text style={styles.total}>{isFlipped ? back : front}</Text>
    </Pressable>
  );
}

function AnnualLeaveLine({ info }: { info: AnnualLeaveInfo | undefined }) {
  // Read once, at the first render, by the workplace's clock. It stays the same if the year turns
  // while the screen is open.
  const [thisYear] = useState(() => storeTime().year());
  // A vested year that reads as 0 gives way to the current year, so the title has a year before
  // the leave is loaded. With 3 days left of 15 the line ends in "3일 / 총 15일".
  return (
    <View style={styles.leave}>
      <Image source={ImageAssets.gift} resizeMode="contain" style={styles.gift} />
      <Text style={[styles.leaveText, styles.leaveTitle]}>
        {strings.formatString(strings.annualLeaveOf, numberOf(info?.vested_year) || thisYear)}
      </Text>
      <Text style={styles.leaveText}>
        <Text style={styles.daysLeft}>{numberOf(info?.now_count)}일</Text> / 총 {numberOf(info?.total_count)}일
      </Text>
    </View>
  );
}

interface WorkTimeSummaryProps extends WorkTimeFigures {
  progressColor: string;
  annualLeaveInfo: AnnualLeaveInfo | undefined;
}

export function WorkTimeSummary({ progressColor, annualLeaveInfo, ...figures }: WorkTimeSummaryProps) {
  // The bar needs its width in numbers. The 64 are the paddings around it: 16 on each side from
  // the list's content and 16 on each side from the summary. A window 360 wide leaves 296, and a
  // change of either padding has to be made here too.
  const { width } = useWindowDimensions();
  // `maxHourString` is not shown itself. It is empty when there are no hours to measure against,
  // and then there is no remaining time to flip to, so the total is plain text.
  return (
    <View style={styles.summary}>
      <View style={styles.firstLine}>
        <Text numberOfLines={1} style={styles.name}>
          {figures.username}
        </Text>
        <View style={styles.times}>
          {figures.maxHourString ? (
            <FlipText front={figures.valueString} back={figures.remainTimeString} />
          ) : (
            <Text style={styles.total}>{figures.valueString}</Text>
          )}
          <Text style={styles.overtime}>{figures.subValueString}</Text>
        </View>
      </View>
      <WorkProgressBar
        progress={figures.progress}
        paidVac={figures.paidVac}
        addWork={figures.addWork}
        color={progressColor}
        width={width - 64}
        height={4}
        underLineColor="#dadada"
      />
      <AnnualLeaveLine info={annualLeaveInfo} />
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { padding: 16, gap: 12, borderBottomWidth: 1, borderBottomColor: Palette.veryLightThree },
  firstLine: { flexDirection: 'row', gap: 8 },
  name: { ...Typography.subtitle2, flex: 1, color: Palette.midnight },
  times: { alignItems: 'flex-end' },
  total: { ...Typography.subtitle2, color: Palette.midnight },
  overtime: { ...Typography.caption1, color: Palette.deepSkyBlue },
  leave: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  gift: { width: 18, height: 18 },
  leaveTitle: { flex: 1 },
  leaveText: { ...Typography.body2, color: Palette.metallicBlue },
  daysLeft: { ...Typography.subtitle3, color: Palette.seaweed },
});
