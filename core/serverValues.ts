/** Reads what server records hold where a text or a list belongs: nothing, another type, or worse. */

/** Only texts and numbers can be read; anything else is an empty text. */
export const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** The records of a reply's list. Without a list the reply cannot be shown, and the load that asked for it ends. */
export function recordsOf<Entry>(list: readonly Entry[] | null | undefined): Entry[] {
  if (!Array.isArray(list)) throw new TypeError('The reply has no list');
  return list.filter(isRecord) as Entry[];
}

/** The records of a list that may be left out. */
export const listOf = <Entry>(list: readonly Entry[] | null | undefined): Entry[] =>
  Array.isArray(list) ? recordsOf<Entry>(list) : [];
