/** By code units, so that the order is the same on every phone and in every language. */
export const compareTexts = (a: string, b: string) => (a < b ? -1 : Number(a > b));
