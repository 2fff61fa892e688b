export const ArrayHelper = {
  /** Moves one element, in place. Negative positions count from the end; one beyond the end lengthens the list. */
  move<Element>(list: Element[], from: number, to: number): Element[] {
    const { length } = list;
    if (length === 0) return list;
    const position = (index: number) => (index < 0 ? ((index % length) + length) % length : index);
    list.length = Math.max(length, position(to) + 1);
    list.splice(position(to), 0, ...list.splice(position(from), 1));
    return list;
  },
};
