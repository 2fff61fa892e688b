import { createOrder } from '#/api/order';
import { ask } from '#/ui/alerts';
import type { Sending } from '#/ui/loading/useSending';

interface UnseenOrder<Contents extends object, Result> {
  /** This and `send` are as in `createOrder`. */
  about(contents: Contents): string | number;
  send(contents: Contents, empty: object): Promise<Result>;
  /** Asked as long as the answer to an earlier try is missing: whether the order shall go out once more. */
  question: string;
}

/** An order that no call can look up. Gives nothing where it may have arrived and the user does not want it twice. */
export function createUnseenOrder<Contents extends object, Result>({
  question,
  ...calls
}: UnseenOrder<Contents, Result>) {
  // The user is asked before it comes to a look.
  const place = createOrder<Contents, Result>({ ...calls, look: async () => 'absent' });

  return async (contents: Contents, { waitFor }: Sending): Promise<Result | undefined> => {
    if (place.unanswered(calls.about(contents)) && !(await waitFor(ask(question)))) return undefined;
    const placed = await place(contents);
    return typeof placed === 'object' ? placed.arrived : undefined;
  };
}
