import { StyleSheet, View } from 'react-native';
import { Palette } from '#/ui/theme';
import { STEP_STATUS, type StepStatus } from './processSteps';

/** The dot of a step: 0 finished, 1 current, 2 still ahead. */
export function RenderCircleKind({ kind }: { kind: number }) {
  const look = [styles.finished, styles.current, styles.ahead][kind];
  if (!look) return null;
  return <View style={[styles.dot, look]}>{look === styles.current && <View style={styles.centre} />}</View>;
}

export function renderStepIndicator({ stepStatus }: { stepStatus: StepStatus }) {
  if (stepStatus === STEP_STATUS.FINISHED) return <RenderCircleKind kind={0} />;
  return <RenderCircleKind kind={stepStatus === STEP_STATUS.CURRENT ? 1 : 2} />;
}

const styles = StyleSheet.create({
  dot: { width: 14, height: 14, alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 7 },
  finished: { borderColor: Palette.deepSkyBlue, backgroundColor: Palette.deepSkyBlue },
  current: { borderColor: Palette.deepSkyBlue, backgroundColor: Palette.white },
  ahead: { borderColor: Palette.veryLightPinkThree, backgroundColor: Palette.white },
  centre: { width: 6, height: 6, borderRadius: 3, backgroundColor: Palette.deepSkyBlue },
});
