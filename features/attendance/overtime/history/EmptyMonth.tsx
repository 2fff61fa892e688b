/*
 * Fills the place of an overtime list without rows with a text, a retry or nothing, depending on
 * how loading went.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Palette, Typography } from '#/ui/theme';
import type { OvertimeMonth } from './useOvertimeMonth';

/** Says that a month has no rows, but only once that is known. */
export function EmptyMonth({ month, text, height }: { month: OvertimeMonth; text: string; height: number }) {
  // An empty array is truthy, so the text appears once rows are loaded; while they are undefined,
  // only a failure draws anything.
  return (
    <View style={[styles.box, { height }]}>
      {month.rows ? <Text style={styles.text}>{text}</Text> : month.hasFailed && <LoadFailed onRetry={month.reload} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  text: { ...Typography.body1, textAlign: 'center', color: Palette.brownGreyThree },
});
