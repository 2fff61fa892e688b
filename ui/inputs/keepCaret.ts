import type { TextInputChangeEvent } from 'react-native';

/** Phones keep the caret in its place when the app rewrites a field. */
export function keepCaret(_event: TextInputChangeEvent): void {}
