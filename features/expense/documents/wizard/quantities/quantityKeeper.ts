/** Keeps the quantities on the screen and those of the draft the same, however fast they are typed and whatever fails. */
import { ignoreFailure } from '#/core/failures';
import { recordsOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { getSelectedProductList, patchProductInfo, type DocumentItems } from '../../../service/drafts';
import { payloadOf, type ExpenseReply } from '../../../service/storeCall';

export interface Quantities {
  /** What the server said last. */
  saved?: DocumentItems;
  /** By item, the newest count that has not been answered yet. */
  underWay: Readonly<Record<number, { quantity: number }>>;
  isReading: boolean;
  /** A change has failed, perhaps only on its way back, and nothing has been heard of the draft since. */
  isInDoubt: boolean;
  /** Since they were loaded. Until then an item at 0 is no mistake of the user's. */
  isChanged: boolean;
}

export const unread: Quantities = { underWay: {}, isReading: true, isInDoubt: false, isChanged: false };

// Kept by draft, not by screen: a screen that is opened anew must wait for what the one before it is still sending.
const lastCalls = new Map<number, Promise<unknown>>();

function inTurn(documentId: number, call: () => Promise<ExpenseReply<DocumentItems>>) {
  const answer = Promise.resolve(lastCalls.get(documentId))
    .then(async () => {
      const items = required(payloadOf(await call()));
      return { ...items, documentItems: recordsOf(items.documentItems) };
    })
    .catch(ignoreFailure);
  lastCalls.set(documentId, answer);
  return answer.finally(() => lastCalls.get(documentId) === answer && lastCalls.delete(documentId));
}

export function createQuantityKeeper(documentId: number, show: (quantities: Quantities) => void) {
  // The user may be in another workplace by the time a change has its turn.
  const storeId = currentStoreId();
  let now = unread;
  function update(change: Partial<Quantities>) {
    now = { ...now, ...change };
    show(now);
  }

  async function read(): Promise<void> {
    update({ isReading: true });
    const saved = await inTurn(documentId, async () => getSelectedProductList(documentId, await storeId));
    if (!saved) return update({ isReading: false });
    // A change without an answer may have arrived all the same.
    const hasArrived = now.saved !== undefined && JSON.stringify(now.saved) !== JSON.stringify(saved);
    update({ isReading: false, saved, isInDoubt: false, isChanged: now.isChanged || hasArrived });
  }

  async function change(documentItemId: number, quantity: number): Promise<void> {
    const own = { quantity };
    update({ underWay: { ...now.underWay, [documentItemId]: own } });
    const body = { documentItems: [{ documentItemId, quantity }] };
    const saved = await inTurn(documentId, async () => patchProductInfo(documentId, body, await storeId));

    const underWay = Object.fromEntries(Object.entries(now.underWay).filter(([, count]) => count !== own));
    if (saved) return update({ saved, underWay, isInDoubt: false, isChanged: true });
    update({ underWay, isInDoubt: true });
    // Otherwise the answer to the next change tells where the draft stands.
    if (Object.keys(underWay).length === 0) await read();
  }

  return { read, change };
}
