/*
 * Draws a day as a coloured square. Its status picks a look from one table, and the square is
 * built up from that: fill and frame, then a mark for leave of part of a day, then the number on
 * top.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Palette, Typography } from '#/ui/theme';
import { DayWorkStatus } from './dayWorkStatus';

interface Look {
  /** What the legend, or else only a screen reader, calls it. */
  name: string;
  fill: string;
  border?: string;
  leaveMark?: 'half' | 'quarter';
  text?: string;
}

/**
 * Days with part leave take one of these two fills, which tells whether the rest was worked.
 */
const [worked, notWorked] = ['#4ea5ff', '#e0f0ff'];

/**
 * The type demands an entry for each status, so a new one without a look is a type error.
 */
const looks: Record<DayWorkStatus, Look> = {
  [DayWorkStatus.off]: { name: '휴무', fill: Palette.veryLightThree, text: Palette.brownGreyFive },
  [DayWorkStatus.worked]: { name: '근무(정상)', fill: worked },
  [DayWorkStatus.scheduled]: { name: '근무(예정)', fill: notWorked },
  [DayWorkStatus.overtime]: { name: '연장근무', fill: worked, border: Palette.deepSkyBlue },
  [DayWorkStatus.absent]: { name: '결근', fill: notWorked, border: Palette.noticeRed },
  [DayWorkStatus.annualLeave]: { name: '연차', fill: Palette.seaweed },
  [DayWorkStatus.halfDay]: { name: '반차', fill: notWorked, leaveMark: 'half' },
  [DayWorkStatus.quarterDay]: { name: '반반차', fill: notWorked, leaveMark: 'quarter' },
  [DayWorkStatus.halfDayWorked]: { name: '반차, 근무', fill: worked, leaveMark: 'half' },
  [DayWorkStatus.quarterDayWorked]: { name: '반반차, 근무', fill: worked, leaveMark: 'quarter' },
  [DayWorkStatus.filler]: { name: '', fill: Palette.veryLightThree, text: '#bfbfbf' },
};

export const nameOfStatus = (status: DayWorkStatus) => looks[status].name;

interface DayStatusSquareProps {
  status: DayWorkStatus;
  size: number;
  /**
   * Left out, the square shows its colours alone.
   */
  number?: string;
}

export function DayStatusSquare({ status, size, number }: DayStatusSquareProps) {
  const { fill, border, leaveMark, text = Palette.black } = looks[status];
  return (
    <View
      style={[
        styles.square,
        { width: size, height: size, backgroundColor: fill },
        border !== undefined && { borderWidth: 2, borderColor: border },
      ]}
    >
      {leaveMark === 'half' && <View style={[styles.half, { borderLeftWidth: size, borderBottomWidth: size }]} />}
      {leaveMark === 'quarter' && <View style={styles.quarter} />}
      {number !== undefined && (
        <Text maxFontSizeMultiplier={1.3} style={[Typography['font-13'], { color: text }]}>
          {number}
        </Text>
      )}
    </View>
  );
}

/**
 * Both marks sit in the lower right. The half has no width of its own: a transparent left border
 * and a coloured bottom one, each as thick as the square is wide, leave a triangle under the
 * diagonal. The quarter is half as wide and half as high, a fourth of the area.
 */
const corner = { position: 'absolute', right: 0, bottom: 0 } as const;

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center' },
  // Two borders that meet on the diagonal.
  half: { ...corner, borderLeftColor: 'transparent', borderBottomColor: Palette.seaweed },
  quarter: { ...corner, width: '50%', height: '50%', backgroundColor: Palette.seaweed },
});
