/*
 * Shows one step as a button with its due day, its name and a status banner. The day label, the
 * name and the choice of banner come from runSteps; what is decided here is the colours and
 * whether the row can be pressed.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { PayrollProcessStep } from '#/api/clients/payrollTransfer';
import { dateText } from '#/ui/text/dateText';
import { Palette, Typography } from '#/ui/theme';
import { tones } from '../frame/payrollColors';
import { PAYROLL_STEP_STATUS } from '../runs/runStatus';
import { bannerOf, dayLabel, stepLabel, type Banner } from './runSteps';

interface StepRowProps {
  step: PayrollProcessStep;
  isCurrent: boolean;
  bankCode: string;
  /**
   * The day that dayLabel counts from: on 2024-03-10 an unfinished step due on 2024-03-05 reads
   * D+5.
   */
  today: string;
  onPress: () => void;
}

export function StepRow({ step, isCurrent, bankCode, today, onPress }: StepRowProps) {
  const ink = { color: isCurrent ? Palette.black : Palette.brownGreyFive };
  // A step not yet started opens only when it is the current one; a step with another status, a
  // finished one included, can be pressed wherever it stands.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={step.status === PAYROLL_STEP_STATUS.NOT_STARTED && !isCurrent}
      onPress={onPress}
      style={[styles.row, isCurrent && styles.current]}
    >
      <View style={styles.date}>
        <Text style={[Typography.subtitle1, isCurrent ? styles.due : ink]}>{dayLabel(step, today)}</Text>
        <Text style={[Typography.caption1, ink]}>{dateText(step.ddate, 'YYYY')}</Text>
      </View>
      <Text style={[styles.label, ink]}>{stepLabel(step.processValue, bankCode)}</Text>
      <StepBanner {...bannerOf(step.status, isCurrent, step.processValue)} />
    </TouchableOpacity>
  );
}

/**
 * The look picks both the box and the ink: quiet has blue text on the blue ground, the other three
 * keep white.
 */
function StepBanner({ text, look }: Banner) {
  return (
    <View style={[styles.banner, looks[look]]}>
      <Text style={[styles.bannerText, look === 'quiet' && styles.quietText]}>{text}</Text>
    </View>
  );
}

/**
 * The keys are the values of Banner's look. The tag sizes itself to its text, the others share a
 * least width of 95.
 */
const looks = StyleSheet.create({
  quiet: { minWidth: 95, backgroundColor: tones.blue.ground },
  error: { minWidth: 95, backgroundColor: tones.red.color },
  active: { minWidth: 95, backgroundColor: tones.blue.color },
  tag: { paddingHorizontal: 8, backgroundColor: tones.blue.color },
});

/**
 * The border is there on ordinary rows too, so a row keeps its size when it becomes current.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingRight: 10,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 8,
    backgroundColor: Palette.white,
  },
  current: { borderColor: tones.blue.color, backgroundColor: tones.blue.ground },
  date: { minWidth: 70, alignItems: 'center', borderRightWidth: 1, borderRightColor: Palette.lightPeriwinkle },
  due: { color: tones.red.color },
  label: { ...Typography.subtitle3, flex: 1 },
  banner: { minHeight: 22, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  bannerText: { ...Typography['font-11-600'], color: Palette.white },
  quietText: { color: tones.blue.color },
});
