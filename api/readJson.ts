/** Where every reply is read, so that no screen meets a hole in a list of records. */
import { strings } from '#/core/texts/strings';

const nullInList = /[[,]\s*null/;
const isRecordOrNull = (value: unknown) => typeof value === 'object';

/** In a list of figures or texts a null is a gap with a meaning, and stays. */
function withoutHoles(_name: string, value: unknown): unknown {
  const hasHoles = Array.isArray(value) && value.includes(null) && value.every(isRecordOrNull);
  return hasHoles ? value.filter((entry) => entry !== null) : value;
}

/** How a record or a list of records begins. A text for users may begin with a bracket too: "[안내] …". */
const startOfJson = /^\s*($|\{\s*("|$)|\[\s*(\{|$))/;

/**
 * Throws a `SyntaxError`, as `JSON.parse` does, when the text is no JSON. JSON that stops halfway, or before its first
 * letter, counts as a failure of the network: Android reports no error for a reply that broke off.
 */
export function readJson(text: string): unknown {
  try {
    // Looking at every value is several times slower than parsing, and hardly ever needed.
    return nullInList.test(text) ? JSON.parse(text, withoutHoles) : JSON.parse(text);
  } catch (error) {
    throw startOfJson.test(text) ? new Error(strings.checkYourNetwork) : error;
  }
}

const unendedPage = /^\s*<(!doctype )?html\b(?![^]*<\/html>)/i;

/** The parsed JSON, or the text as it came when it is none. A page that broke off is a failure of the network too. */
export function readJsonOrText(text: string): unknown {
  try {
    return readJson(text);
  } catch (error) {
    if (!(error instanceof SyntaxError)) throw error;
    if (unendedPage.test(text)) throw new Error(strings.checkYourNetwork);
    return text;
  }
}
