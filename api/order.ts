/** The one rule for what must not arrive twice: wages, taxes, invoices, new records. */
import { isRefused } from './refusals';

/**
 * What the server's state says of a try that nobody answered: it has arrived, with what the call would have answered;
 * it has not, and may be sent; or neither is certain.
 */
export type Trace<Result> = { arrived: Result } | 'absent' | 'unclear';

interface OrderCalls<Contents extends object, Result> {
  /**
   * Makes the call with this very record as its parameters: by it a refusal is told from a lost answer. A call that says
   * all in its address takes `empty` instead; one that sends a part of the order fills it.
   */
  send(contents: Contents, empty: object): Promise<Result>;
  /** Looks for exactly this order among what the server has. `arrived` only for what is known to have arrived. */
  look(contents: Contents): Promise<Trace<Result>>;
}

/**
 * Gives the function that places an order. A refused one is simply sent again. After a try without an answer the next
 * one with the same contents first looks at the server. It settles as `unclear`, with nothing sent, when that does not
 * tell: the screen then says so and shows the server's state, and the try is forgotten.
 */
export function createOrder<Contents extends object, Result>({ send, look }: OrderCalls<Contents, Result>) {
  let unanswered: Contents | undefined;

  return async (contents: Contents): Promise<{ arrived: Result } | 'unclear'> => {
    const isRepeated = unanswered !== undefined && JSON.stringify(unanswered) === JSON.stringify(contents);
    const trace = isRepeated ? await look(contents) : 'absent';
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
