/** What the lists of the commute statistics share. */

/** The search waits this long after the last keystroke, in milliseconds. */
export const SEARCH_INPUT_DELAY = 120;

const rowHeight = 81;

export function getItemLayout(_data: unknown, index: number) {
  return { length: rowHeight, offset: rowHeight * index, index };
}

export const staffKeyExtractor = ({ user_id }: { user_id: string | number }): string => String(user_id);
export const chartKeyExtractor = ({ title }: { title: string }): string => title;
