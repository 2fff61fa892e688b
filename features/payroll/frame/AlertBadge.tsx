import { StyleSheet, Text, View } from 'react-native';
import { Palette, Typography } from '#/ui/theme';

/** A white "!" on a disc. With a label it is read out; without, it is an ornament. */
export function AlertBadge({ color, label }: { color: string; label?: string }) {
  return (
    <View
      accessible={Boolean(label)}
      role="img"
      aria-label={label}
      aria-hidden={!label}
      style={[styles.badge, { backgroundColor: color }]}
    >
      <Text style={styles.mark}>!</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  mark: { ...Typography.subtitle4, color: Palette.white },
});
