import { createOrder } from '#/api/order';
import { ask } from '#/ui/alerts';
import type { Sending } from '#/ui/loading/useSending';

interface UnseenOrder<Contents extends object, Result> {
  /** As in `createOrder`. */
  about(contents: Contents): string | number;
  send(contents: Contents): Promise<Result>;
  /** Asked after a lost answer: whether the order shall go out once more. */
  question: string;
}

/** An order that no call can look up. Gives nothing where it may have arrived and the user does not want it twice. */
export function createUnseenOrder<Contents extends object, Result>({
  question,
  ...calls
}: UnseenOrder<Contents, Result>) {
  const place = createOrder<Contents, Result>({ ...calls, look: async () => 'unclear' });

  return async (contents: Contents, { waitFor }: Sending): Promise<Result | undefined> => {
    let placed = await place(contents);
    if (placed === 'unclear' && (await waitFor(ask(question)))) placed = await place(contents);
    return typeof placed === 'object' ? placed.arrived : undefined;
  };
}
