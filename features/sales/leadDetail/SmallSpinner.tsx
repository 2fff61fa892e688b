import { ActivityIndicator, StyleSheet } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette } from '#/ui/theme';

export function SmallSpinner() {
  return (
    <ActivityIndicator
      size="small"
      color={Palette.brownGreyThree}
      accessibilityLabel={strings.waitASecond}
      style={styles.spinner}
    />
  );
}

const styles = StyleSheet.create({ spinner: { alignSelf: 'flex-start', marginLeft: 100, marginVertical: 15 } });
