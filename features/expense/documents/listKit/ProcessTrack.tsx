import { StyleSheet, Text, View } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';
import { STEP_STATUS, stepStatusAt, type Track } from './processSteps';
import { renderStepIndicator } from './stepDots';

/** The steps side by side on a line that is blue up to the current one. With a position past the last, all are done. */
export function ProcessTrack({ steps, position }: Track) {
  const share = position >= steps.length ? 1 : Math.max(position, 0) / Math.max(steps.length - 1, 1);
  // From the middle of the first dot to that of the last, whatever the width and the number of steps.
  const inset = `${50 / Math.max(steps.length, 1)}%` as const;
  return (
    <View style={styles.track}>
      <View style={[styles.line, { left: inset, right: inset }]}>
        <View style={[styles.done, { width: `${share * 100}%` }]} />
      </View>
      {steps.map(({ title, date }, index) => {
        const stepStatus = stepStatusAt(index, position);
        return (
          <View key={index} aria-current={stepStatus === STEP_STATUS.CURRENT ? 'step' : undefined} style={styles.step}>
            {renderStepIndicator({ stepStatus })}
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.date}>{date}</Text>
          </View>
        );
      })}
    </View>
  );
}

const text = { fontFamily: nanumSquare.regular, textAlign: 'center', color: Palette.black } as const;

const styles = StyleSheet.create({
  track: { flexDirection: 'row' },
  line: { position: 'absolute', top: 6, height: 2, backgroundColor: expenseColors.line },
  done: { height: 2, backgroundColor: Palette.deepSkyBlue },
  step: { flex: 1, alignItems: 'center' },
  title: { ...text, marginTop: 9, fontSize: 10 },
  date: { ...text, minHeight: 11, marginTop: 1, fontSize: 8 },
});
