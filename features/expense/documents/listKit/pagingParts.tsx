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

/** Below the list. */
export function NextPageSpinner() {
  return (
    <ActivityIndicator size="large" color="#999999" accessibilityLabel={strings.waitASecond} style={styles.next} />
  );
}

const styles = StyleSheet.create({ first: { height: 150 }, next: { marginTop: 10, marginBottom: 30 } });
