/** The chosen ids after a press on one: it is let go when it was chosen, else it joins the others or takes their place. */
export function selectionAfterPress(selection: readonly number[], id: number, isSingle: boolean): number[] {
  if (selection.includes(id)) return selection.filter((other) => other !== id);
  return isSingle ? [id] : [...selection, id];
}
