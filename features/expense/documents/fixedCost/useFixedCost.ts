/*
 * Loads a stored fixed cost, lays the user's changes over it and posts the result. Three layers
 * make up the entries: defaults, stored values and typing, each overriding the one before. Saving
 * goes through `whenLoaded`, then posts, and closes the wizard only after the server has accepted.
 */
import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { listOf, required, textOf } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { getDocumentDetail } from '../../service/documents';
import { postFixedCost } from '../../service/drafts';
import { payloadOf } from '../../service/storeCall';
import { expenseRoutineType } from '../documentValues';
import { storedDay } from '../wizard/reservedDay';

interface Entries {
  /** Nothing while the field is empty. */
  amount: number | undefined;
  itemName: string;
  repeats: boolean;
  /** Today until the document or the user names a day. */
  chargeDate?: Date;
}

/**
 * Also the result for a document without items, so such a document starts as repeating whatever
 * its `isRoutine` says.
 */
const emptyEntries: Entries = { amount: undefined, itemName: '', repeats: true };

async function loadEntries(documentId: number): Promise<Entries> {
  const document = required(payloadOf(await getDocumentDetail(documentId)));
  // Only the first item counts; further ones are ignored.
  const [item] = listOf(document.productInfos);
  if (!item) return emptyEntries;
  // Everything from the decimal point on goes first, then every other non-digit: '1,234.50'
  // becomes '1234'. Dropping only the point would give 123450. An empty rest must not reach
  // `Number`, which would turn it into 0.
  const wholePrice = textOf(item.price).replace(/\..*|\D/g, '');
  return {
    amount: wholePrice === '' ? undefined : Number(wholePrice),
    itemName: textOf(item.productName),
    repeats: Boolean(document.isRoutine),
    chargeDate: storedDay(document),
  };
}

export function useFixedCost({
  route,
  documentInfo: { documentId, periodType },
  onRefresh,
}: SceneProps['fixedCostProcess']) {
  const stored = useLoad(() => loadEntries(documentId), documentId);
  // Holds only what the user has touched, so a later load fills the other fields without undoing
  // any typing.
  const [typed, setTyped] = useState<Partial<Entries>>({});
  // Kept in state so that the default day stays the same across renders.
  const [today] = useState(() => new Date());
  const scene = useOwnScene();
  const { isSending, send } = useSending(onRefresh);
  // A cleared amount is a present key with the value undefined, so it still overrides the stored
  // one and the field stays empty.
  const entries = { ...emptyEntries, ...stored.value, ...typed };
  const { chargeDate = today } = entries;
  // An unknown or missing period has an empty label and falls back to 'MONTHLY'.
  const period = expenseRoutineType(periodType) ? periodType : 'MONTHLY';

  const save = () =>
    send(async ({ seal }) => {
      const { itemName, amount, repeats } = entries;
      const body = {
        itemName,
        amount: textOf(amount),
        periodType: repeats ? period : null,
        chargeDate: chargeDate.toISOString(),
      };
      // A refusal throws here, so the scene stays open with the entries intact.
      payloadOf(await postFixedCost(documentId, body));
      seal();
      scene.closeDownTo(route);
    });

  return {
    ...entries,
    // Building on `before` keeps both of two changes made ahead of the next render.
    enter: (change: Partial<Entries>) => setTyped((before) => ({ ...before, ...change })),
    period,
    chargeDate,
    isBusy: stored.isLoading || isSending,
    // Fields that could not be filled must not overwrite what is stored: the press reads it again.
    save: () => stored.whenLoaded(save),
  };
}
