import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Palette } from '#/ui/theme';

/** Covers its parent, and takes its touches, while something is loaded or saved. */
export function ScheduleSpinnerOverlay({ visible }: { visible: boolean }) {
  if (!visible) return null;
  return (
    <View style={styles.cover} onStartShouldSetResponder={() => true}>
      <ActivityIndicator size="large" color={Palette.black} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 99,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
