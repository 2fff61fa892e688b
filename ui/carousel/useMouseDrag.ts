import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Fingers scroll by themselves, and phones have no mouse. */
export function useMouseDrag(_scroller: RefObject<ScrollView | null>, _itemWidth: number): void {}
