/**
 * Two kinds of things go wrong. A call fails: it rejects with a text that the user has read, with the server's reply, or
 * with a plain `Error` of a facility. Or the app's own code is at fault, and that must never pass unseen.
 */
import { reportFault } from '#/platform/faults';
import { strings } from './texts/strings';

export function isProgrammingError(reason: unknown): reason is Error {
  return reason instanceof TypeError || reason instanceof ReferenceError || reason instanceof RangeError;
}

/** For `.catch(…)` where a failed call needs no answer of the screen's. A programming error is still reported. */
export function ignoreFailure(reason: unknown): undefined {
  if (isProgrammingError(reason)) reportFault(reason);
  return undefined;
}

/** Codes that go back to the caller without an alert when the reply explains them. */
export const RETURN_CODE: Readonly<Record<number, string>> = {
  1312: 'WRONG_CURRNENT_PASSWORD',
  403: 'AUTH_ERROR',
};

interface Explanation {
  return_code?: number;
  return_message?: string;
}

/** Whether the reply is a business answer that its caller judges: a named code with a message for the user. */
export const isExplainedCode = ({ return_code, return_message }: Explanation): boolean =>
  Boolean(return_message) && Object.hasOwn(RETURN_CODE, String(return_code));

/**
 * What the user has still to be told of a failed call. The access layer has shown all other messages; a code that a
 * screen has asked for itself is that screen's to explain.
 */
export function untoldWordsOf(reason: unknown): string | undefined {
  if (typeof reason !== 'object' || reason === null || reason instanceof Error) return undefined;
  const reply: Explanation = reason;
  if (isExplainedCode(reply)) return String(reply.return_message);
  // The access layer takes this code for a success, and the caller has read a no beside it.
  if (reply.return_code === 200) return reply.return_message || strings.invalidAttempt;
  return reply.return_code === undefined ? strings.invalidAttempt : undefined;
}
