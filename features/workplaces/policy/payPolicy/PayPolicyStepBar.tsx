/*
 * Draws a bar of two numbered segments, of which the one for the current step is wide and titled.
 * A single animated value, second, drives the whole bar: first is its mirror, and the widths,
 * colours and title opacity are interpolated from these two. The titles change at once with
 * nextStage, while the widths follow on a spring.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette, Typography } from '#/ui/theme';

/**
 * Shared with the arrow, whose top and bottom borders of 25 each add up to the bar's height.
 */
const height = 50;
/** How far a segment has grown when it has room for its title: 70% of the bar, on its way from 13% to 78%. */
const roomForTitle = (70 - 13) / (78 - 13);

/** From 0 for the narrow segment to 1 for the wide one. */
type Growth = Animated.AnimatedInterpolation<number>;

/**
 * A spring can overshoot 0 and 1; the clamp keeps the colour between its two ends.
 */
const colorAt = (growth: Growth) =>
  growth.interpolate({
    inputRange: [0, 1],
    outputRange: [Palette.lightPeriwinkle, Palette.themeColor],
    extrapolate: 'clamp',
  });

/** Says which of the two days is being chosen. */
export function PayPolicyStepBar({ nextStage }: { nextStage: boolean }) {
  // Created once and set to the current stage, so the bar opens at rest and moves only when
  // nextStage changes.
  const [second] = useState(() => new Animated.Value(nextStage ? 1 : 0));
  useEffect(() => {
    // The native driver can't animate width, so it has to stay off. The cleanup stops this spring
    // before the next one starts.
    const spring = Animated.spring(second, { toValue: nextStage ? 1 : 0, useNativeDriver: false });
    spring.start();
    return () => spring.stop();
  }, [second, nextStage]);
  // As one segment grows the other shrinks by the same amount, so together they keep 13% + 78% =
  // 91% of the bar, and the arrow's ground fills the remaining 9%.
  const first = second.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });

  return (
    <View style={styles.bar} accessibilityLiveRegion="polite">
      <Segment number={1} growth={first} title={nextStage ? undefined : strings.payPolicyStepTitle1} />
      <Animated.View style={[styles.arrowGround, { backgroundColor: colorAt(second) }]}>
        <Animated.View style={[styles.arrow, { borderLeftColor: colorAt(first) }]} />
      </Animated.View>
      <Segment number={2} growth={second} title={nextStage ? strings.payPolicyStepTitle2 : undefined} />
    </View>
  );
}

function Segment({ number, growth, title }: { number: number; growth: Growth; title?: string }) {
  const width = growth.interpolate({ inputRange: [0, 1], outputRange: ['13%', '78%'] });
  // The title stays invisible up to a growth of 57 / 65, about 0.88, and then fades in; without
  // this it would be seen squeezed into a narrow segment.
  const opacity = growth.interpolate({ inputRange: [roomForTitle, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <Animated.View style={[styles.segment, { width, backgroundColor: colorAt(growth) }]}>
      {title ? (
        <Animated.Text numberOfLines={2} style={[styles.text, { opacity }]}>{`${number}. ${title}`}</Animated.Text>
      ) : (
        <Text style={styles.text}>{number}</Text>
      )}
    </Animated.View>
  );
}

/**
 * The arrow is a box without size: its coloured left border between two transparent ones leaves a
 * triangle pointing right. It takes the first segment's colour and its ground the second's, so the
 * one seems to run into the other.
 */
const styles = StyleSheet.create({
  bar: { height, flexDirection: 'row', borderRadius: 3, overflow: 'hidden' },
  segment: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8, overflow: 'hidden' },
  text: { ...Typography['font-15-600'], textAlign: 'center', color: Palette.white },
  arrowGround: { flex: 1 },
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: 18,
    borderTopWidth: height / 2,
    borderBottomWidth: height / 2,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
});
