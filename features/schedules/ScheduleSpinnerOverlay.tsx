import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Palette } from '#/ui/theme';

/** Veils its parent, and takes its touches, while something is loaded or saved. */
export function ScheduleSpinnerOverlay({ visible }: { visible: boolean }) {
  if (!visible) return null;
  return (
    <View style={styles.veil} onStartShouldSetResponder={() => true}>
      <ActivityIndicator size="large" color={Palette.black} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    inset: 0,
    zIndex: 99,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
