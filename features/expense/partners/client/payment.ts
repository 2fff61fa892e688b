/** How a client pays and is paid. */

export const depositorNamesOf = (stored: unknown): string[] =>
  Array.isArray(stored) ? stored.filter((name): name is string => typeof name === 'string') : [];

/** A closing comma turns the text before it into a tag. */
export function tagsAfterTyping(tagList: string[], typed: string): { tagText: string; tagList: string[] } {
  if (!typed.endsWith(',')) return { tagText: typed, tagList };
  const tag = typed.slice(0, -1);
  return { tagText: '', tagList: tag === '' || tagList.includes(tag) ? tagList : [...tagList, tag] };
}

/** The bank before the user picks one. A stored bank that the list lacks gives none, so that it stays on the server. */
export function startingBank(banks: readonly { value: string }[], storedCode: string): string | undefined {
  return (storedCode ? banks.find(({ value }) => value === storedCode) : banks[0])?.value;
}
