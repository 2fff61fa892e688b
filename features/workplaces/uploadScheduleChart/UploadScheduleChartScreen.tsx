/*
 * Explains in four numbered steps where schedules are placed, and has the user confirm it with the
 * button below. The confirmation goes through the hook, which sends a request and completes the
 * walkthrough step; meanwhile the screen shows itself busy.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/api/clients/endpoint';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import type { WalkThroughStepProps } from '#/domain/walkthrough/steps';
import { Screen } from '#/ui/layout/Screen';
import { HighlightText } from '#/ui/text/HighlightText';
import { Palette, Typography } from '#/ui/theme';
import { MainButton } from '../MainButton';
import { useWorkTableRequest } from './useWorkTableRequest';

declare module '#/core/scenes' {
  interface SceneProps {
    /**
     * Besides the workplace, these parameters carry what is needed to complete the walkthrough
     * step, so the hook gets them whole.
     */
    uploadScheduleChart: WalkThroughStepProps & {
      /** Counts only without `dashboardInfo`. */
      storeId?: Id;
    };
  }
}

/**
 * Keys of the texts in the order shown. The label counts by position, not by key: index 2 becomes
 * "Step3.", so a key that is moved gets another number.
 */
const steps = ['scheduleHowToStep1', 'scheduleHowToStep2', 'scheduleHowToStep3', 'scheduleHowToStep4'] as const;

/** Tells where schedules are placed. */
export function UploadScheduleChartScreen(properties: SceneProps['uploadScheduleChart']) {
  const { isSending, confirm } = useWorkTableRequest(properties);
  return (
    <Screen isBusy={isSending}>
      <ScrollView contentContainerStyle={styles.column}>
        <Text accessibilityRole="header" style={styles.title}>
          {strings.scheduleHowToTitle}
        </Text>
        {steps.map((step, index) => (
          <View key={step} style={styles.step}>
            <Text style={styles.label}>{`Step${index + 1}.`}</Text>
            <HighlightText text={strings[step]} style={styles.text} highlightStyle={styles.aside} />
          </View>
        ))}
      </ScrollView>
      <MainButton text={strings.okGotIt} onPress={confirm} style={styles.button} />
    </Screen>
  );
}

/**
 * The label's `minWidth` lets the texts of all rows start at the same edge, and `flex: 1` makes a
 * long text wrap within the rest of its row.
 */
const styles = StyleSheet.create({
  column: { gap: 24, padding: 16 },
  title: { ...Typography.h2, color: Palette.dark },
  step: { flexDirection: 'row', gap: 10 },
  label: { ...Typography['font-13-600'], minWidth: 44, lineHeight: 24, textAlign: 'center', color: Palette.themeColor },
  text: { ...Typography.body1, flex: 1, color: '#486079' },
  aside: { color: '#9ea5ad' },
  button: { margin: 16 },
});
