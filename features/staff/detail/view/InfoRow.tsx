import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Palette, Typography } from '#/ui/theme';

interface InfoRowProps {
  label: string;
  value: string;
  /** The most that the value may take. */
  lines?: number;
  onPress?: () => void;
}

export function InfoRow({ label, value, lines = 2, onPress }: InfoRowProps) {
  const text = (
    <Text numberOfLines={lines} style={[styles.value, onPress && styles.link]}>
      {value}
    </Text>
  );
  return (
    <View style={styles.row}>
      <Text numberOfLines={label.split('\n').length} style={styles.label}>
        {label}
      </Text>
      {onPress && value ? (
        <TouchableOpacity accessibilityRole="link" hitSlop={10} onPress={() => onPress()}>
          {text}
        </TouchableOpacity>
      ) : (
        text
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 20, paddingVertical: 9 },
  label: { ...Typography.body2, width: 104, flexShrink: 0, color: Palette.battleshipGrey },
  value: { ...Typography.body2, flexShrink: 1, color: Palette.dark },
  link: { color: Palette.deepSkyBlue },
});
