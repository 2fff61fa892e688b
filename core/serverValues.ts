/** Reads what server records hold where a text, a number or a list belongs: nothing, another type, or worse. */

/**
 * The reply lacks what the screen cannot do without. The load or sending ends as failed; it is no fault of the app's
 * code.
 */
export class UnreadableReply extends Error {}

/** Only texts and numbers can be read; anything else is an empty text. */
export const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** A number, also one sent as text; anything else is 0. */
export function numberOf(value: unknown): number {
  const number = Number(textOf(value));
  return Number.isFinite(number) ? number : 0;
}

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** The records of a list that may be missing. */
export function listOf<Entry>(list: readonly Entry[] | null | undefined): Entry[] {
  return Array.isArray(list) ? (list.filter(isRecord) as Entry[]) : [];
}

/** The records of a list without which the reply cannot be shown. */
export function recordsOf<Entry>(list: readonly Entry[] | null | undefined): Entry[] {
  if (!Array.isArray(list)) throw new UnreadableReply('The reply has no list');
  return listOf<Entry>(list);
}

/** A member without which the reply cannot be shown. */
export function required<Value>(value: Value | null | undefined): Value {
  if (value === null || value === undefined) throw new UnreadableReply('The reply lacks a member');
  return value;
}
