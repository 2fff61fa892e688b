import { literally } from './splitAtWords';

export interface LinkRun {
  text: string;
  isLink: boolean;
}

const isPrefix = (text?: string) => text?.toLowerCase() === 'www.';

/**
 * Cuts what is shown of a text at its link, which is looked for in the whole text whatever its case. A "www." that
 * stands alone before the link belongs to it.
 */
export function splitAtLink(wholeText: string, shownText: string, linkText: string): LinkRun[] {
  const occurrences = linkText ? [...wholeText.matchAll(new RegExp(literally(linkText), 'gi'))] : [];
  const link = occurrences.at(-1)?.[0];
  if (!link) return [{ text: shownText, isLink: false }];

  const plainTexts = shownText.split(link);
  return plainTexts.flatMap((text, index) => {
    const before = plainTexts[index - 1];
    const linkRun = { text: isPrefix(before) ? `${before}${link}` : link, isLink: true };
    const isPartOfNextLink = isPrefix(text) && index < plainTexts.length - 1;
    return [...(index > 0 ? [linkRun] : []), ...(text && !isPartOfNextLink ? [{ text, isLink: false }] : [])];
  });
}
