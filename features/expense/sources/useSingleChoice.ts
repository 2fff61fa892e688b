import { useState } from 'react';

/** At most one of the rows; a press on the chosen one takes the choice back. */
export function useSingleChoice<Row>(rows: readonly Row[]) {
  const [selectedIndex, setSelectedIndex] = useState(-1);
  const chosen: Row | undefined = rows[selectedIndex];
  const toggle = (index: number) => setSelectedIndex((before) => (before === index ? -1 : index));
  return { selectedIndex, chosen, toggle };
}
