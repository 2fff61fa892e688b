import type { ReactNode } from 'react';

export interface SortableListProps<Item extends { key: string }> {
  items: Item[];
  /** What a handle looks like. */
  handle: ReactNode;
  /** What screen readers call an item's handle. */
  nameOf: (item: Item) => string;
  /** Draws a row, with its working handle somewhere in it. */
  renderItem: (item: Item, handle: ReactNode) => ReactNode;
  onMove: (from: number, to: number) => void;
}
