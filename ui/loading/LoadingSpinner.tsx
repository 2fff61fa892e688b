import { ActivityIndicator, StyleSheet, View, type ColorValue, type DimensionValue } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette } from '#/ui/theme';

interface LoadingSpinnerProps {
  backgroundColor?: ColorValue;
  height?: DimensionValue;
}

/** Covers its parent, or the top of it, while that loads. */
export function LoadingSpinner({ backgroundColor = Palette.white, height = '100%' }: LoadingSpinnerProps) {
  return (
    <View style={[styles.layer, { backgroundColor, height }]}>
      <ActivityIndicator size="large" color="#999999" accessibilityLabel={strings.waitASecond} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
