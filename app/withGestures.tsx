import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { GestureRoot } from '#/platform/GestureRoot';

export function withGestures<Properties extends object>(Root: ComponentType<Properties>) {
  return function RootWithGestures(properties: Properties) {
    return (
      <GestureRoot style={styles.fill}>
        <Root {...properties} />
      </GestureRoot>
    );
  };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
