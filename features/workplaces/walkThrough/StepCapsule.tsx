/*
 * Draws a small rounded label with the number of a step, in the colours it is given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Typography } from '#/ui/theme';

interface StepCapsuleProps {
  step: number;
  color: string;
  backgroundColor: string;
  borderColor: string;
}

export function StepCapsule({ step, color, backgroundColor, borderColor }: StepCapsuleProps) {
  return (
    <View style={[styles.capsule, { backgroundColor, borderColor }]}>
      <Text allowFontScaling={false} style={[styles.text, { color }]}>{`STEP ${step}`}</Text>
    </View>
  );
}

/**
 * The size is fixed, which is why the text does not scale with the system's font. A radius of 13
 * exceeds half the height of 24, so the ends are fully round.
 */
const styles = StyleSheet.create({
  capsule: { width: 58, height: 24, borderRadius: 13, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  text: { ...Typography['font-11-bold'], textAlign: 'center' },
});
