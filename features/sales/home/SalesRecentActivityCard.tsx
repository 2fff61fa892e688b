/*
 * Shows the contact figures, their curve and the newest activities in one panel, with a button to
 * the whole list. useRecentActivity loads both parts in one go but returns the trend apart from
 * the activities, so the figures can be drawn without any rows. During a load TitledCard takes the
 * content out and puts a spinner there; afterwards the header, chart and rows are mounted anew.
 */
import { Fragment, useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { openScene } from '#/core/scenes';
import { storeTime } from '#/core/time';
import type { CardProps } from '#/domain/home/useCardLoad';
import { SmoothAreaChart, type AreaChartLook } from '#/ui/charts/SmoothAreaChart';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { ImageAssets } from '#/ui/images';
import { wholeAmount } from '#/ui/text/wholeAmount';
import { nanumSquare, Palette } from '#/ui/theme';
import { ActivityLine, SalesActivityRow } from '../activities/SalesActivityRow';
import type { ContactTrend } from './contactTrend';
import { TitledCard } from './TitledCard';
import { useRecentActivity } from './useRecentActivity';

/**
 * Made once when the module loads, so the chart gets the same object at each render. The width is
 * more than the panel has between the page's paddings of 20: on a portrait width of 400 the chart
 * is told 376 while the panel is 360, and the panel's hidden overflow cuts off what sticks out.
 */
const chartLook: AreaChartLook = {
  width: DEVICE_SCREEN.PORTRAIT.width - 24,
  line: [Palette.deepSkyBlue, '#60ADFA'],
  fill: ['#daecff', Palette.white],
  marker: '#5997E6',
  numbers: '#cccccc',
  duration: 1500,
};

/** The contacts of the last days, and the three newest activities. */
export function SalesRecentActivityCard({ refreshing }: CardProps) {
  // Until days have come the trend is noTrend: a count of 0, no comparison and no points.
  const { trend, activities, isLoading } = useRecentActivity(refreshing);
  // These children are never undefined, so the panel appears even after a load that failed, unlike
  // the one of the calls card.
  return (
    <TitledCard title="Recent Activity" isLoading={isLoading}>
      <TrendHeader trend={trend} />
      <SmoothAreaChart data={trend.points} isShowPoint={trend.isShowPoint} look={chartLook} />
      {activities.map((activity, place) => (
        <Fragment key={place}>
          <SalesActivityRow activity={activity} />
          <ActivityLine />
        </Fragment>
      ))}
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => openScene('salesRecentHistoryList')}
        style={styles.showAll}
      >
        <Text style={styles.showAllText}>전체 내역보기</Text>
        <Image source={ImageAssets.btnArrowNextBlue} />
      </TouchableOpacity>
    </TitledCard>
  );
}

function TrendHeader({ trend }: { trend: ContactTrend }) {
  // The initializer runs once per mount. As the header is taken out during a load, the next load
  // brings a new time, while other renders leave the text as it is.
  const [drawnAt] = useState(() => storeTime().format('YYYY-MM-DD hh:mm:ss 기준'));
  return (
    <View style={styles.header}>
      <View style={styles.titleLine}>
        <Text style={styles.title}>Contact Trend</Text>
        <Text style={styles.drawnAt}>{drawnAt}</Text>
      </View>
      <Text style={styles.count}>{wholeAmount(trend.todayCount)}</Text>
      <Text style={styles.change}>{trend.dayOverDay}</Text>
    </View>
  );
}

/**
 * titleLine wraps, so on a narrow screen the time moves below the title.
 */
const styles = StyleSheet.create({
  header: { gap: 8, padding: 20, paddingBottom: 10 },
  titleLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  title: { fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.black },
  drawnAt: { fontFamily: nanumSquare.regular, fontSize: 11, color: Palette.battleshipGrey },
  count: { fontFamily: nanumSquare.bold, fontSize: 34, color: Palette.black },
  change: { fontFamily: nanumSquare.regular, fontSize: 13, color: Palette.deepSkyBlue },
  showAll: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', padding: 14 },
  showAllText: { fontFamily: nanumSquare.regular, fontSize: 14, color: Palette.deepSkyBlue },
});
