/** What a server record holds where a text belongs: nothing, a number, or worse. Only texts and numbers can be read. */
export const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');
