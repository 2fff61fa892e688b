import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { openScene } from '#/core/scenes';
import { LeadButton } from '#/ui/buttons/buttonKit';
import { CircleView } from '#/ui/shapes/CircleView';
import { numberWithCommas } from '#/ui/text/formatText';
import { Palette, Typography } from '#/ui/theme';
import { Bold } from '../Bold';
import { LeadPage } from '../LeadPage';
import { leaveFunnel, type FunnelProps } from '../leaving';
import { inWon } from '../signUp/leadForm';
import { LeadSlider } from './LeadSlider';
import { cardWidth, LevelCarousel } from './LevelCarousel';
import { BM_DATA, firstItemIndex } from './levels';

declare module '#/core/scenes' {
  interface SceneProps {
    leadStep7: FunnelProps;
  }
}

/** Asks which level of the service is wanted, and for how many people and how much pay. */
export function LeadStep7Screen(funnel: FunnelProps) {
  const [activeSlide, setActiveSlide] = useState(firstItemIndex);
  const [staffCount, onStaffCountValueChange] = useState(5);
  const [totalSalary, onTotalSalaryValueChange] = useState(10);
  const level = BM_DATA[activeSlide] ?? BM_DATA[firstItemIndex];
  return (
    <LeadPage onClose={() => leaveFunnel(funnel)}>
      <View style={styles.levels}>
        <Text accessibilityRole="header" style={styles.heading}>
          <Bold>{'1. 켈보을 채용(선택) '}</Bold>해주세요.
        </Text>
        <View style={styles.titleBox}>
          <Text style={styles.title}>{`${level.title}\n(출퇴근 기기 기본 포함)`}</Text>
        </View>
        <LevelCarousel activeSlide={activeSlide} onSnapToItem={setActiveSlide} />
        <Text style={styles.description}>{level.description}</Text>
        <View style={styles.dots}>
          {BM_DATA.map(({ name }) => (
            <CircleView
              key={name}
              radius={5}
              color={name === level.name ? Palette.deepSkyBlue : Palette.veryLightPink}
            />
          ))}
        </View>
      </View>
      <View style={styles.figures}>
        <Text accessibilityRole="header" style={styles.heading}>
          <Bold>{'2. 임직원수 '}</Bold>
          {'와 한달에 나가는\n'}
          <Bold>급여 총액</Bold>을 선택해주세요.
        </Text>
        <LeadSlider
          label="인원 수"
          valueText={`${staffCount}명`}
          value={staffCount}
          maximum={100}
          onValueChange={onStaffCountValueChange}
        />
        <LeadSlider
          label="지난 달 총 급여"
          valueText={`${numberWithCommas(inWon(totalSalary))}원`}
          value={totalSalary}
          maximum={500}
          onValueChange={onTotalSalaryValueChange}
        />
      </View>
      <LeadButton
        text="다음 (7/8)"
        onPress={() => openScene('leadStep8', { bmName: level.name, staffCount, totalSalary })}
      />
    </LeadPage>
  );
}

const styles = StyleSheet.create({
  levels: { alignItems: 'center', gap: 14 },
  heading: { ...Typography['font-22'], lineHeight: 32, textAlign: 'center', color: Palette.black },
  titleBox: { minHeight: 60, justifyContent: 'center' },
  title: { ...Typography['font-15'], maxWidth: cardWidth, lineHeight: 20, textAlign: 'center', color: Palette.dark },
  description: { ...Typography.body2, textAlign: 'center', color: Palette.black, opacity: 0.6 },
  dots: { flexDirection: 'row', gap: 10 },
  figures: {
    alignSelf: 'stretch',
    gap: 24,
    marginHorizontal: 20,
    paddingVertical: 28,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Palette.veryLightPink,
  },
});
