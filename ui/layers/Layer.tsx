import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createRegistryContext, useEntry } from './registry';

export const LayersContext = createRegistryContext<ReactNode>();

/**
 * Draws its children over the whole app, above the layers that were there before. They are drawn at the root: contexts
 * that a screen provides do not reach them.
 */
export function Layer({ children }: { children: ReactNode }) {
  const isAtRoot = useEntry(LayersContext, children);
  return isAtRoot ? null : <View style={StyleSheet.absoluteFill}>{children}</View>;
}
