/*
 * Turns one clocking record into a line of text, where a time of 0 means that it was not recorded.
 * Colour carries the verdict: the outer text goes red for a record in doubt, and the nested times
 * then drop their own colour to inherit it.
 */
import { StyleSheet, Text } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette, Typography } from '#/ui/theme';
import { clockText, isNormal } from '../recordTimes';
import type { RollEntry } from './monthItems';

/** One record: its clock-in and its clock-out, all in red where its dates do not fit. */
export function AttendanceLine({ entry }: { entry: RollEntry }) {
  const clocking = (label: string, time: number) =>
    time ? (
      <>
        {label} <Text style={!entry.Discord && styles.time}>{clockText(time)}</Text>
      </>
    ) : (
      <Text style={styles.wrong}>{label + strings.unchecked}</Text>
    );
  // Only an open record whose status is normal reads as still at work; another one without an end
  // gets the red unchecked label.
  const isAtWork = !entry.RollEndTimeLong && isNormal(entry.Status);
  return (
    <Text style={[styles.line, entry.Discord && styles.wrong]}>
      {clocking(strings.checkIn, entry.RollStartTimeLong)}
      {' - '}
      {isAtWork ? (
        <Text style={styles.atWork}>{strings.working}</Text>
      ) : (
        clocking(strings.checkOut, entry.RollEndTimeLong)
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { ...Typography.body2, color: Palette.battleshipGrey },
  time: { color: Palette.midnight },
  wrong: { color: Palette.noticeRed },
  atWork: { color: Palette.deepSkyBlue },
});
