import { StyleSheet, Text, View } from 'react-native';
import { Typography } from '#/ui/theme';
import { tones, type Tone } from './payrollColors';

export function Chip({ text, tone = 'blue' }: { text: string; tone?: Tone }) {
  const { color, ground } = tones[tone];
  return (
    <View style={[styles.chip, { backgroundColor: ground }]}>
      <Text style={[Typography.subtitle4, { color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ chip: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 4 } });
