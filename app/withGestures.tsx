import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** The touch-gesture system works below this view only. */
export function withGestures<Properties extends object>(Root: ComponentType<Properties>) {
  return function GestureRoot(properties: Properties) {
    return (
      <GestureHandlerRootView style={styles.fill}>
        <Root {...properties} />
      </GestureHandlerRootView>
    );
  };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
