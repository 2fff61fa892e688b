import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';

/** Stands above or below a list's rows while more of them come. */
export function ListSpinner() {
  return (
    <View style={styles.box}>
      <LoadingSpinner />
    </View>
  );
}

const styles = StyleSheet.create({ box: { height: 80 } });
