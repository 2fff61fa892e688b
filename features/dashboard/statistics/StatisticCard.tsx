/*
 * Shows one statistic as a card of the home: an optional top, the summary and the names as the
 * header of the staff rows, then a button that leads to the whole statistic. It loads nothing; the
 * statistic comes in finished, and the same object feeds the summary, the names and the rows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { EventTracker } from '#/core/analytics';
import { openScene } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { CommuteScenesStyle as common } from '#/domain/statistics/CommuteScenesStyle';
import { FButton } from '#/ui/buttons/FButton';
import { Palette, Typography } from '#/ui/theme';
import { StaffFigures } from './StaffFigures';
import type { NamesLine, Statistic } from './statistic';
import type { StaffStat } from './statisticsClient';
import { StatisticSummary } from './StatisticSummary';

/** What makes a statistic's screen a card of the home. */
export interface CardMode<Figures> {
  /** The figures that the home has loaded. */
  dashboard?: Figures & { storeId: string };
  /** Stands at the top of the card, in place of a line. */
  isFirst?: ReactNode;
}

interface StatisticCardProps<Staff extends StaffStat> {
  /**
   * Its staffList is shown unfiltered and in the order received, as a card has no search.
   */
  statistic: Statistic<Staff>;
  storeId: string;
  /**
   * Either the node for the head of the card or nothing; being empty is what calls for the
   * dividing line.
   */
  top: ReactNode;
  /** Where the whole statistic is. */
  scene: 'commuteStatistics' | 'commuteLateStatistics' | 'commuteWorkHours';
}

export function StatisticCard<Staff extends StaffStat>({ statistic, storeId, top, scene }: StatisticCardProps<Staff>) {
  // The event is tracked first and the scene opened after it. The scene gets no parameters from
  // here, so neither the store nor the figures of the card travel with it.
  const viewMore = () => {
    EventTracker.track('dashboard_statistics_viewmore');
    openScene(scene);
  };
  // With a top the style comes out as false, which React Native ignores, so only cards without one
  // get the border.
  return (
    <View style={!top && common.sectionTopBorder}>
      {top}
      <StaffFigures
        statistic={statistic}
        staff={statistic.staffList}
        storeId={storeId}
        serviceType={1}
        header={
          <>
            <StatisticSummary {...statistic} />
            <Names lines={statistic.names} />
          </>
        }
      />
      <FButton onPress={viewMore} containerStyle={styles.viewMore}>
        <FButton.MainText style={common.viewMoreText}>{strings.viewMore}</FButton.MainText>
      </FButton>
    </View>
  );
}

/**
 * Each line is a label, then the names in bold, then what follows them in plain type, as in "a, b,
 * c" with "외 2명" after it. A block puts the names on a new line, and from the second line on it
 * also gets a gap above. Labels are the React keys, so two lines of one statistic must not share a
 * label.
 */
function Names({ lines }: { lines: NamesLine[] }) {
  // Without this the empty box would still add its bottom margin to the header.
  if (lines.length === 0) return null;
  return (
    <View style={styles.names}>
      {lines.map(({ label, names, others, isBlock }, place) => (
        <Text key={label} style={[styles.line, isBlock && place > 0 && styles.secondBlock]}>
          {label}
          {isBlock ? '\n' : ' '}
          <Text style={styles.name}>{names}</Text>
          {others ? ` ${others}` : ''}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  names: { marginHorizontal: 16, marginBottom: 12 },
  line: { ...Typography['font-15'], lineHeight: 24, color: Palette.metallicBlue },
  secondBlock: { marginTop: 24 },
  name: { ...Typography['font-15-bold'], color: Palette.dark },
  viewMore: { marginVertical: 10 },
});
