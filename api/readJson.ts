/** Where every reply is read, so that no screen meets a hole in a list of records. */

const nullInList = /[[,]\s*null/;
const isRecordOrNull = (value: unknown) => typeof value === 'object';

/** In a list of figures or texts a null is a gap with a meaning, and stays. */
function withoutHoles(_name: string, value: unknown): unknown {
  const hasHoles = Array.isArray(value) && value.includes(null) && value.every(isRecordOrNull);
  return hasHoles ? value.filter((entry) => entry !== null) : value;
}

/** Throws, as `JSON.parse` does, when the text is no JSON. */
export function readJson(text: string): unknown {
  // Looking at every value is several times slower than parsing, and hardly ever needed.
  return nullInList.test(text) ? JSON.parse(text, withoutHoles) : JSON.parse(text);
}
