/**
 * A failed call rejects with a text for the user. The text does not say whether the server refused the call or whether
 * the answer was lost. So each call is noted here by the very record that it sent, and again when it is refused.
 */
const sent = new WeakSet<object>();
let sentSoFar = 0;
const refused = new WeakSet<object>();

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

export function noteSending(record: unknown): void {
  if (!isRecord(record)) return;
  sent.add(record);
  sentSoFar += 1;
}

export function noteRefusal(record: unknown): void {
  if (isRecord(record)) refused.add(record);
}

export const countSent = () => sentSoFar;
export const wasSent = (record: object) => sent.has(record);
export const isRefused = (record: object) => refused.has(record);
