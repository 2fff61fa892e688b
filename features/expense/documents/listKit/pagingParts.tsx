/** What a list shows while rows are under way. */
import { ActivityIndicator, StyleSheet, View, type ColorValue } from 'react-native';
import { strings } from '#/core/texts/strings';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';

/** In the place of the rows. */
export function FirstPageSpinner({ backgroundColor }: { backgroundColor?: ColorValue }) {
  return (
    <View style={styles.first}>
      <LoadingSpinner backgroundColor={backgroundColor} />
    </View>
  );
}

/**
 * Stands after the list, over its lower edge. If it took room there, the list would grow when it goes, report its end
 * again, and after a failure ask for the page once more, with an alert each time.
 */
export function NextPageSpinner() {
  return (
    <View style={styles.edge}>
      <ActivityIndicator size="large" color="#999999" accessibilityLabel={strings.waitASecond} style={styles.next} />
    </View>
  );
}

const styles = StyleSheet.create({
  first: { height: 150 },
  edge: { height: 0, pointerEvents: 'none' },
  next: { position: 'absolute', right: 0, bottom: 30, left: 0 },
});
