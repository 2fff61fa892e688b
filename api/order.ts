/** Sends what must not arrive twice: wages, taxes, invoices, new records. */
import { ignoreFailure } from '#/core/failures';
import { isRefused } from './refusals';

/**
 * What the server's state shows about a try whose answer was lost. `arrived` holds what the call would have returned;
 * after `absent` the order may be sent again; with `unclear` neither is certain.
 */
export type Trace<Result> = { arrived: Result } | 'absent' | 'unclear';

interface OrderCalls<Contents extends object, Result> {
  /**
   * Makes the call. Its parameters must be one of these two records, and no copy: `refusals.ts` notes a refused call by
   * that record. Send `contents` where the call takes the whole order. Else send `empty`, filled with what the call
   * needs, if anything.
   */
  send(contents: Contents, empty: object): Promise<Result>;
  /**
   * Looks for exactly this order among what the server has. `arrived` only for what is known to have arrived. A silent
   * look shows no alert when it fails.
   */
  look(contents: Contents, isSilent: boolean): Promise<Trace<Result>>;
  /** Others may place this order too. So its first try also looks, and is held back if the order is known to stand. */
  isShared?: boolean;
}

/**
 * Returns the function that places an order. After a refusal the order is simply sent again. After a lost answer the
 * next try with the same contents first calls `look`. Where that finds `unclear`, nothing is sent and the lost try is
 * forgotten: the screen has to say so and to show the server's state.
 */
export function createOrder<Contents extends object, Result>({ send, look, isShared }: OrderCalls<Contents, Result>) {
  let unanswered: Contents | undefined;

  async function findTrace(contents: Contents): Promise<Trace<Result>> {
    if (JSON.stringify(unanswered) === JSON.stringify(contents)) return look(contents, false);
    const found = isShared && (await look(contents, true).catch(ignoreFailure));
    return typeof found === 'object' ? found : 'absent';
  }

  return async (contents: Contents): Promise<{ arrived: Result } | 'unclear'> => {
    const trace = await findTrace(contents);
    unanswered = undefined;
    if (trace !== 'absent') return trace;

    const [sent, empty] = [{ ...contents }, {}];
    try {
      return { arrived: await send(sent, empty) };
    } catch (reason) {
      if (!isRefused(sent) && !isRefused(empty)) unanswered = contents;
      throw reason;
    }
  };
}
