/*
 * Draws the home's box of statistics. One merged object of figures goes to every card, and each
 * screen takes its own members from it. The order decides which cards appear and in what sequence,
 * and the row with the title and the settings button is handed to the card in first place.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { UserEnvSetting } from '#/api/clients/storeSettings';
import { openScene } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { cardStyles } from '../cardStyles';
import { defaultOrder } from './cardOrder';
import { CommuteAbnormalStatisticsScreen } from './CommuteAbnormalStatisticsScreen';
import { CommuteLateStatisticsScreen } from './CommuteLateStatisticsScreen';
import { CommuteWorkHoursScreen } from './CommuteWorkHoursScreen';
import type { CommuteStat, LateStat } from './statisticsClient';

interface DashboardStatisticsCardProps {
  order?: readonly string[];
  storeId: string;
  settingInfoList: UserEnvSetting[];
  data: { commuteStatVO?: CommuteStat | null; commuteLateStatVO?: LateStat | null };
}

/** The statistics that the user has chosen for the home, one under the other. */
export function DashboardStatisticsCard(props: DashboardStatisticsCardProps) {
  // The default order steps in only when order is undefined; an empty list is kept and would draw
  // no card.
  const { order = defaultOrder, storeId, settingInfoList, data } = props;
  // The late figures stay under their own name beside the spread members of the commute figures,
  // because the late card reads that name and the work hours card reads the others. Spreading null
  // or undefined adds nothing, so the object exists even without figures, and the screens stay
  // cards instead of turning into pages.
  const dashboard = { ...data.commuteStatVO, commuteLateStatVO: data.commuteLateStatVO, storeId };
  const titleRow = (
    <View style={styles.titleRow}>
      <Text accessibilityRole="header" style={styles.title}>
        {strings.commuteStatistics}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={strings.commuteStatisticsSettingTitle}
        onPress={() => openScene('dashboardCommuteStatisticsSetting', { storeId, settingInfoList })}
      >
        <Image source={ImageAssets.btn_setting} style={styles.cog} />
      </TouchableOpacity>
    </View>
  );
  return (
    <View style={cardStyles.box}>
      {order.map((key, place) => {
        // Later cards get undefined here, which makes StatisticCard draw a line above them.
        const card = { dashboard, isFirst: place === 0 ? titleRow : undefined };
        if (key === 'rolls_abnormal_rate') return <CommuteAbnormalStatisticsScreen key={key} {...card} />;
        if (key === 'total_work_time') return <CommuteWorkHoursScreen key={key} {...card} />;
        // A key that matches no statistic draws nothing. Each key also serves as the React key, so
        // the order must not hold one twice.
        return key === 'commute_lateness_count' ? <CommuteLateStatisticsScreen key={key} {...card} /> : null;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', paddingTop: 12, paddingLeft: 16, paddingRight: 8 },
  title: { ...Typography['font-20-600'], flex: 1, color: Palette.dark },
  cog: { width: 40, height: 40 },
});
