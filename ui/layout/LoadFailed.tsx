import { StyleSheet, Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette, Typography } from '#/ui/theme';

interface LoadFailedProps {
  onRetry: () => unknown;
  message?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands where something could not be loaded, so that it is not taken for an empty list, and offers another try. */
export function LoadFailed({ onRetry, message, style }: LoadFailedProps) {
  return (
    <View style={[styles.failure, style]}>
      <Text style={styles.message}>{message ?? strings.invalidAttempt}</Text>
      <TouchableOpacity accessibilityRole="button" onPress={() => onRetry()}>
        <Text style={styles.retry}>{strings.checkAgain}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: 4, padding: 24 },
  message: { ...Typography.body1, textAlign: 'center', color: Palette.metallicBlue },
  retry: { ...Typography.subtitle2, padding: 12, color: Palette.deepSkyBlue },
});
