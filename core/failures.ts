/**
 * Two kinds of things go wrong. A call fails: it rejects with a text that the user has read, with the server's reply, or
 * with a plain `Error` of a facility. Or the app's own code is at fault, and that must never pass unseen.
 */
import { reportFault } from '#/platform/faults';

export function isProgrammingError(reason: unknown): reason is Error {
  return reason instanceof TypeError || reason instanceof ReferenceError || reason instanceof RangeError;
}

/** For `.catch(…)` where a failed call needs no answer of the screen's. A programming error is still reported. */
export function ignoreFailure(reason: unknown): undefined {
  if (isProgrammingError(reason)) reportFault(reason);
  return undefined;
}
