import type { View } from 'react-native';

/** Phones have no keys to walk a list with. */
export const listKeys = {};

export function focusEntry(_entry: View | null): void {}
