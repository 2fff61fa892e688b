/**
 * A failed call rejects with a text for the user. The text does not say whether the server refused the call or whether
 * the answer was lost. So each call is noted here by the very record that it sent, and again when it is refused.
 */
const sent = new WeakSet<object>();
let sentSoFar = 0;
const refused = new WeakSet<object>();
const listeners = new WeakMap<object, () => void>();
const abandoned = new WeakMap<object, number>();

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

export function noteSending(record: unknown): void {
  if (!isRecord(record)) return;
  sent.add(record);
  sentSoFar += 1;
}

export function noteRefusal(record: unknown): void {
  if (!isRecord(record)) return;
  refused.add(record);
  listeners.get(record)?.();
}

/** Calls `listener` at the moment of the refusal: the call itself fails only once the user has read why. */
export const whenRefused = (record: object, listener: () => void) => void listeners.set(record, listener);

/** A gateway has stopped waiting for the service, which may go on with the call. */
export function noteAbandoned(record: unknown): void {
  if (isRecord(record)) abandoned.set(record, Date.now());
}

export const countSent = () => sentSoFar;
export const wasSent = (record: object) => sent.has(record);
export const isRefused = (record: object) => refused.has(record);
export const abandonedAt = (record: object) => abandoned.get(record);
