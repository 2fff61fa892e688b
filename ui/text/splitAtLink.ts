export interface LinkRun {
  text: string;
  isLink: boolean;
}

/** The text in lower case, with each letter in its old place: one that would become longer stays as it is. */
const folded = (text: string) =>
  Array.from(text, (letter) => (letter.toLowerCase().length === letter.length ? letter.toLowerCase() : letter)).join(
    '',
  );

/**
 * The last occurrence of the link, as the text writes it. A regular expression would fail for the very long addresses
 * that other people's pages may have.
 */
function writtenLink(text: string, linkText: string): string {
  const start = linkText ? folded(text).lastIndexOf(folded(linkText)) : -1;
  return start < 0 ? '' : text.slice(start, start + linkText.length);
}

const isPrefix = (text?: string) => text?.toLowerCase() === 'www.';

/**
 * Cuts what is shown of a text at its link, which is looked for in the whole text whatever its case. A "www." that
 * stands alone before the link belongs to it.
 */
export function splitAtLink(wholeText: string, shownText: string, linkText: string): LinkRun[] {
  const link = writtenLink(wholeText, linkText);
  if (!link) return [{ text: shownText, isLink: false }];

  const plainTexts = shownText.split(link);
  return plainTexts.flatMap((text, index) => {
    const before = plainTexts[index - 1];
    const linkRun = { text: isPrefix(before) ? `${before}${link}` : link, isLink: true };
    const isPartOfNextLink = isPrefix(text) && index < plainTexts.length - 1;
    return [...(index > 0 ? [linkRun] : []), ...(text && !isPartOfNextLink ? [{ text, isLink: false }] : [])];
  });
}
