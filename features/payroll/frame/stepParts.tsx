/** What the screens of a run's steps are put together from, in the order in which they stand there. */
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { Chip } from './Chip';
import { tones } from './payrollColors';
import { periodLine, type PayPeriod } from './payTexts';

/**
 * `StepScroll` spreads these margins into its own style, so a change here moves its content along
 * with that of every other user of the constant.
 */
export const stepMargins = { paddingHorizontal: 16, paddingVertical: 24 };

/** Keeps the parts apart from each other and from the edges. */
export function StepScroll({ children }: { children?: ReactNode }) {
  // The margins and the gap sit on the content container, so they scroll with the parts. On the
  // scroll view's own `style` they would narrow the visible area, and the gap would not come
  // between the children.
  return <ScrollView contentContainerStyle={styles.scroll}>{children}</ScrollView>;
}

/**
 * Without a period the title stands alone, and the column's gap adds no space under it.
 */
export function StepHeading({ title, period }: { title: string; period?: PayPeriod }) {
  return (
    <View style={styles.lines}>
      <Text style={styles.heading}>{title}</Text>
      {period && <Text style={styles.period}>{periodLine(period)}</Text>}
    </View>
  );
}

/** The large amount, under chips that say what it is made of. */
export function StepTotal({ chips, total }: { chips: readonly string[]; total: string }) {
  // The text of a chip is also its React key, so the texts in `chips` must differ from each other.
  return (
    <View style={styles.lines}>
      <View style={styles.row}>
        {chips.map((text) => (
          <Chip key={text} text={text} />
        ))}
      </View>
      <Text style={styles.total}>{total}</Text>
    </View>
  );
}

export function ErrorLines({ lines }: { lines: readonly string[] }) {
  // An empty list must end here, or the red chip would stand there with nothing beside it.
  if (lines.length === 0) return null;
  // Keyed by position, so the same message may occur twice. The lines hold no state that could end
  // up with the wrong message.
  return (
    <View style={styles.row}>
      <Chip text="ERROR" tone="red" />
      <View style={styles.errors}>
        {lines.map((line, index) => (
          <Text key={index} style={styles.error}>
            {line}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * Unlike in `ErrorLines`, each line is its own key here, so no two tips in one box may be the
 * same.
 */
export function TipBox({ title, lines }: { title: string; lines: readonly string[] }) {
  return (
    <FactBox>
      <View style={styles.tipTitle}>
        <Image source={ImageAssets.icInfo} style={styles.tipIcon} />
        <Text style={styles.tipLabel}>{title}</Text>
      </View>
      <View>
        {lines.map((line) => (
          <Fact key={line} text={line} isSmall />
        ))}
      </View>
    </FactBox>
  );
}

export function FactBox({ children }: { children?: ReactNode }) {
  return <View style={styles.box}>{children}</View>;
}

/** A line never breaks between an amount, its sign and its name. */
const withWholeAmounts = (text: string) => text.replace(/ ?: +₩ /g, (joint) => joint.replaceAll(' ', '\u00a0'));

/**
 * Turns the spaces around a colon and a won sign into non-breaking ones: in "기본급 : ₩ 3,000" all
 * three of them, so the whole text wraps as one word. Text without that pattern stays as it is.
 */
export function Fact({ text, isSmall = false }: { text: string; isSmall?: boolean }) {
  // The line break strategy works on iOS only, where it keeps a Hangul word from being split at
  // the end of a line.
  return (
    <Text lineBreakStrategyIOS="hangul-word" style={isSmall ? styles.smallFact : styles.fact}>
      {withWholeAmounts(text)}
    </Text>
  );
}

/**
 * `errors` takes the width left beside its chip, so long messages wrap there instead of running
 * out of the row.
 */
const styles = StyleSheet.create({
  scroll: { ...stepMargins, gap: 20 },
  lines: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  heading: { ...Typography.h2, color: Palette.black },
  period: { ...Typography.body2, color: Palette.brownGreyFive },
  total: { ...Typography.h1, color: Palette.black },
  errors: { flex: 1, paddingTop: 3 },
  error: { ...Typography.caption1, color: tones.red.color },
  box: { gap: 8, padding: 16, borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 8 },
  tipTitle: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tipIcon: { width: 16, height: 16 },
  tipLabel: { ...Typography.subtitle3, flex: 1, color: Palette.deepSkyBlue },
  fact: { ...Typography.body2, flexShrink: 1, color: Palette.dark },
  smallFact: { ...Typography.caption1, color: Palette.gray6 },
});
