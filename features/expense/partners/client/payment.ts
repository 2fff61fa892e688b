/** How a client pays and is paid. */

export const depositorNamesOf = (stored: unknown): string[] =>
  Array.isArray(stored) ? stored.filter((name): name is string => typeof name === 'string') : [];

/** A closing comma turns the text before it into a tag. */
export function tagsAfterTyping(tagList: string[], typed: string): { tagText: string; tagList: string[] } {
  if (!typed.endsWith(',')) return { tagText: typed, tagList };
  const tag = typed.slice(0, -1);
  return { tagText: '', tagList: tag === '' || tagList.includes(tag) ? tagList : [...tagList, tag] };
}

/** The bank before the user picks one. None if the list lacks the stored bank, which then stays on the server. */
export function startingBank(banks: readonly { value: string }[], storedCode: string): string | undefined {
  return (storedCode ? banks.find(({ value }) => value === storedCode) : banks[0])?.value;
}
