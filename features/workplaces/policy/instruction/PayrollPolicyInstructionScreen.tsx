/*
 * Explains in fixed texts what the payroll calculation covers, and completes the walk-through step
 * when the user confirms. It loads and saves nothing itself. In the walk-through,
 * useCommuteTimePolicy opens it after the policy has been saved, and the step's props pass through
 * unchanged to completeWalkThroughStep.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { completeWalkThroughStep, type WalkThroughStepProps } from '#/domain/walkthrough/steps';
import { Screen } from '#/ui/layout/Screen';
import { HighlightText } from '#/ui/text/HighlightText';
import { Palette, Typography } from '#/ui/theme';
import { MainButton } from '../../MainButton';

/**
 * Makes the scene's name and props known to the shared scene types. The name has to match the one
 * with which useCommuteTimePolicy opens the scene.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    payrollPolicyInstruction: WalkThroughStepProps;
  }
}

/** Ends the setting of a workplace's policies, and says what the payroll calculation covers. */
export function PayrollPolicyInstructionScreen(step: WalkThroughStepProps) {
  // The button is part of the scrolled column, so on a small screen the user gets to it after the
  // texts. The first and the last title are marked as headers for screen readers, the one in the
  // box is not. HighlightText gets a single text here, with no separate argument for the stressed
  // words as in PolicyIntro.
  return (
    <Screen>
      <ScrollView contentContainerStyle={styles.column}>
        <View style={styles.block}>
          <Text accessibilityRole="header" style={styles.title}>
            {strings.payPolicy}
          </Text>
          <HighlightText text={strings.payPolicyTopDesc} style={styles.text} highlightStyle={styles.highlight} />
          <Text style={styles.note}>{`* ${strings.payPolicyTopDescInfoText}`}</Text>
        </View>
        <View style={[styles.block, styles.box]}>
          <Text style={styles.boxTitle}>{strings.payPolicyMiddleContentTitle}</Text>
          <Text style={styles.text}>{strings.payPolicyMiddleContents}</Text>
        </View>
        <View style={styles.block}>
          <Text accessibilityRole="header" style={styles.closingTitle}>
            {strings.payPolicyBottomTitle}
          </Text>
          <Text style={styles.text}>{strings.payPolicyBottomDesc}</Text>
        </View>
        <MainButton text={strings.confirm} onPress={() => completeWalkThroughStep(step)} />
      </ScrollView>
    </Screen>
  );
}

/**
 * The box style adds only padding, corners and background. It is combined with the block style,
 * from which the space between its title and text comes.
 */
const styles = StyleSheet.create({
  column: { gap: 28, padding: 16 },
  block: { gap: 8 },
  box: { padding: 16, borderRadius: 3, backgroundColor: '#fafafa' },
  title: { ...Typography.h2, color: Palette.dark },
  boxTitle: { ...Typography.subtitle2, color: Palette.dark },
  closingTitle: { ...Typography.subtitle1, color: Palette.dark },
  text: { ...Typography['font-15'], lineHeight: 24, color: Palette.metallicBlue },
  highlight: { fontWeight: 'bold', color: Palette.themeColor },
  note: { ...Typography.caption1, color: Palette.brownGrey },
});
