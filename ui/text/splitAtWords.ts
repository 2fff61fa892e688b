export interface TextRun {
  text: string;
  isHighlighted: boolean;
}

/** Escapes a word for use in a regular expression. */
const literally = (word: string): string => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Cuts a text where any of the words stands, whatever its case. The runs put together are the text again. */
export function splitAtWords(text: string, words: readonly string[]): TextRun[] {
  const isHighlighted = new Array<boolean>(text.length).fill(false);
  for (const word of words.filter(Boolean)) {
    for (const { index, 0: found } of text.matchAll(new RegExp(literally(word), 'gi'))) {
      isHighlighted.fill(true, index, index + found.length);
    }
  }
  const starts = isHighlighted.flatMap((mark, index) => (mark !== isHighlighted[index - 1] ? [index] : []));
  return starts.map((start, run) => ({
    text: text.slice(start, starts[run + 1]),
    isHighlighted: isHighlighted[start] === true,
  }));
}

const marked = /\{\{.*?\}\}/g;
const withoutMarkers = (text: string) => text.replace(/\{\{|\}\}/g, '');

/** Reads a text of the string table that marks its emphasised words with "{{" and "}}". */
export function readMarkedWords(text: string): { text: string; words: string[] } {
  return { text: withoutMarkers(text), words: (text.match(marked) ?? []).map(withoutMarkers) };
}
