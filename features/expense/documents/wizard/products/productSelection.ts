import type { DocumentProductChoice } from '../../../service/drafts';

/** In the order in which they were picked. */
export type Selection = readonly Pick<DocumentProductChoice, 'productId' | 'isRecurring'>[];

export const hasRecurring = (selection: Selection) => selection.some(({ isRecurring }) => isRecurring);

/** After a press on a product. One with a plan is billed by that plan, so it never shares a document with another. */
export function selectionAfter(selection: Selection, pressed: Selection[number]): Selection {
  const others = selection.filter(({ productId }) => productId !== pressed.productId);
  if (others.length < selection.length) return hasRecurring(selection) ? [] : others;
  return pressed.isRecurring || hasRecurring(selection) ? [pressed] : [...selection, pressed];
}

/** For products that were chosen before those on the draft could be read: as if they had been pressed only now. */
export const joinedTo = (onDraft: Selection, chosen: Selection) =>
  chosen
    .filter((product) => !onDraft.some(({ productId }) => productId === product.productId))
    .reduce(selectionAfter, onDraft);
