import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Palette, Typography } from '#/ui/theme';

/** Names the person's authority and leads to where it is changed. Without a label its place stays empty. */
export function AuthorityButton({ label, onPress }: { label?: string; onPress: () => void }) {
  return (
    <View style={styles.band}>
      {label !== undefined && (
        <TouchableOpacity accessibilityRole="button" onPress={() => onPress()} style={styles.button}>
          <Text style={styles.label}>{label}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { minHeight: 40, marginHorizontal: 16, marginVertical: 12 },
  button: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Palette.deepSkyBlue,
    borderRadius: 4,
  },
  label: { ...Typography.subtitle3, color: Palette.deepSkyBlue },
});
