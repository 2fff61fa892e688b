/** The tour's steps are written in Korean; this finds what their buttons and fields are called in another language. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { namesForReaders } from '../../core/texts/namesForReaders';
import type { LanguageCode } from '../../core/texts/strings';

type Pair = [korean: string, other: string];

const textsOf = (language: string) =>
  JSON.parse(readFileSync(join(__dirname, `../../core/texts/${language}.json`), 'utf8')) as Record<string, string>;

function pairsOf(language: LanguageCode): Pair[] {
  const [korean, english, other] = [textsOf('ko'), textsOf('en'), textsOf(language)];
  return [
    ...Object.entries(korean).map(([key, text]): Pair => [text, other[key] || english[key] || text]),
    ...Object.values(namesForReaders).map((name): Pair => [name.ko, name[language]]),
  ];
}

const patternOf = (text: string) =>
  text
    .trim()
    .replace(/[.*+?^${}()|[\]\\/]/g, '\\$&')
    .replace(/\s+/g, '\\s+');

/** A day of the month is worded by the date library, not by the texts: 10일 is 10º or 10th. */
const ordinalsOf = (text: string) => (/^\d+일$/.test(text) ? [`${parseInt(text, 10)}(?:º|st|nd|rd|th|日|\\.)`] : []);

/** Matches the step as it stands, as a whole in the other language, or with only its start or some words translated. */
export function wordingOf(step: string, language: string): string | RegExp {
  if (language === 'ko') return step;
  const pairs = pairsOf(language as LanguageCode);
  const anyOf = (text: string) => {
    const translations = pairs.filter(([korean]) => String(korean).trim() === text).map(([, other]) => other);
    return `(?:${[text, ...translations].map(patternOf).concat(ordinalsOf(text)).join('|')})`;
  };
  const byItsStart = pairs
    .filter(([korean]) => String(korean).trim() && step.startsWith(korean))
    .map(([korean, other]) => patternOf(other + step.slice(korean.length)));
  const forms = [anyOf(step), step.split(' ').map(anyOf).join('\\s+'), ...byItsStart];
  return new RegExp(`^\\s*(?:${forms.join('|')})\\s*$`);
}
