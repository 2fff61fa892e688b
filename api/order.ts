/** Sends what must not arrive twice: wages, taxes, invoices, new records. */
import { ignoreFailure } from '#/core/failures';
import { reportFault } from '#/platform/faults';
import { abandonedAt, countSent, isRefused, wasSent, whenRefused } from './refusals';

/**
 * What the server's state shows about an order. `arrived` holds what the call would have returned; after `absent` it may
 * be sent. With `underWay` the order, or somebody else's like it, is still being carried out. `unclear` knows nothing.
 */
export type Trace<Result> = { arrived: Result } | 'absent' | 'underWay' | 'unclear';

interface Look<Before> {
  /** What `survey` found before the try went out; nothing when it failed, or when there was no try. */
  before?: Before;
  /** Show no alert when the look fails: the order then simply goes out. */
  isSilent: boolean;
}

interface OrderCalls<Contents extends object, Result, Before> {
  /**
   * The record that an order concerns. Two orders about one record are tries of the same, also when the user has changed
   * what they say. Without it only an order with the same contents is.
   */
  about?(contents: Contents): string | number;
  /** Reads what is there already, where `look` could take that for the order. */
  survey?(contents: Contents): Promise<Before>;
  /**
   * Makes the call. Its parameters must be one of these two records, and no copy: by that record a refusal is known. Send
   * `contents` where the call takes the whole order. Else send `empty`, filled with what the call needs, if anything.
   */
  send(contents: Contents, empty: object): Promise<Result>;
  /** Looks for exactly this order among what the server has. `arrived` only for what is known to have arrived. */
  look(contents: Contents, look: Look<Before>): Promise<Trace<Result>>;
  /**
   * Others may place this order too: a first try also looks, and is held back when the order stands or is under way. So
   * is one while the answer to another is awaited, and `about` has to name the record as no other order names one.
   */
  isShared?: boolean;
}

/**
 * When the shared orders without an answer went out, also those of a screen that has been closed meanwhile. Where a
 * gateway has answered in place of the service, the time of that answer.
 */
const onTheirWay = new Map<string | number, number>();

/** In milliseconds. After that an answer counts as lost: calls have no time limit, and nobody may be kept out for ever. */
const longestWait = 120_000;

// The phone's clock may be put back meanwhile.
const isOnItsWay = (record: string | number) =>
  Math.abs(Date.now() - (onTheirWay.get(record) ?? -Infinity)) < longestWait;

/** Every refusal of such an order would pass for a lost answer. */
function reportCopy(): void {
  const fault = new TypeError('A client has sent a copy of its order');
  if (__DEV__) throw fault;
  reportFault(fault);
}

/** `contents` are those that have arrived: of an earlier try, if the user has changed them since. */
type Placed<Contents, Result> = { arrived: Result; contents: Contents } | 'underWay' | 'unclear';

interface Order<Contents, Result> {
  (contents: Contents): Promise<Placed<Contents, Result>>;
  /** What the last try about this record said, as long as nobody knows whether it has arrived. */
  unanswered(record: string | number): Contents | undefined;
  /** For when the user has seen since how this record stands: the next order is then a first one. */
  forget(record: string | number): void;
}

/**
 * Returns the function that places an order. After a refusal the order is simply sent again. After a lost answer the
 * next try first calls `look`. Where that finds `underWay` or `unclear`, nothing is sent and the lost try is forgotten:
 * the screen has to say so and to show the server's state.
 *
 * The tries are remembered as long as the function is kept: a new record's by its form, those of a record that can be
 * opened again by the module.
 */
export function createOrder<Contents extends object, Result, Before = undefined>({
  about = (contents) => JSON.stringify(contents),
  survey,
  send,
  look,
  isShared,
}: OrderCalls<Contents, Result, Before>): Order<Contents, Result> {
  const unanswered = new Map<string | number, { contents: Contents; before?: Before }>();
  /** The records that a refusal has left looking as if the order were under way, as far as that could be seen. */
  const leftByRefusal = new Set<string | number>();

  const lookSilently = (contents: Contents) => look(contents, { isSilent: true }).catch(ignoreFailure);

  async function lookAhead(contents: Contents): Promise<Trace<Result>> {
    const found = isShared ? await lookSilently(contents) : undefined;
    const holdsBack = typeof found === 'object' || (found === 'underWay' && !leftByRefusal.has(about(contents)));
    return holdsBack ? found : 'absent';
  }

  /** Has to look at once: while the user reads the refusal, somebody else may order. */
  async function seeWhatIsLeft(record: string | number, contents: Contents): Promise<void> {
    leftByRefusal.add(record);
    const found = await lookSilently(contents);
    if (found !== undefined && found !== 'underWay') leftByRefusal.delete(record);
  }

  async function place(contents: Contents): Promise<Placed<Contents, Result>> {
    const record = about(contents);
    if (isShared && isOnItsWay(record)) return 'underWay';
    const tried = unanswered.get(record);
    const trace = await (tried ? look(tried.contents, { before: tried.before, isSilent: false }) : lookAhead(contents));
    unanswered.delete(record);
    if (typeof trace === 'object') return { ...trace, contents: tried?.contents ?? contents };
    if (trace !== 'absent') return trace;

    const before = await survey?.(contents).catch(ignoreFailure);
    const [sent, empty] = [{ ...contents }, {}];
    const sentBefore = countSent();
    const sentAt = Date.now();
    if (isShared) {
      onTheirWay.set(record, sentAt);
      for (const one of [sent, empty]) whenRefused(one, () => void seeWhatIsLeft(record, contents));
    }
    try {
      const arrived = await send(sent, empty);
      if (countSent() > sentBefore && !wasSent(sent) && !wasSent(empty)) reportCopy();
      return { arrived, contents };
    } catch (reason) {
      if (!isRefused(sent) && !isRefused(empty)) unanswered.set(record, { contents, before });
      throw reason;
    } finally {
      const abandoned = abandonedAt(sent) ?? abandonedAt(empty);
      if (isShared && abandoned) onTheirWay.set(record, abandoned);
      // After a long wait another try may be on its way by now.
      else if (onTheirWay.get(record) === sentAt) onTheirWay.delete(record);
    }
  }

  return Object.assign(place, {
    unanswered: (record: string | number) => unanswered.get(record)?.contents,
    forget: (record: string | number) => void unanswered.delete(record),
  });
}
