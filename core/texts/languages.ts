/** The texts of each language, read from the package when the language is first asked for. */
import en from './en.json';
import type { LanguageCode } from './strings';

type Texts = Record<string, unknown>;

const readers: Record<LanguageCode, () => Texts> = {
  en: () => en,
  ko: () => require('./ko.json') as Texts,
  ja: () => require('./ja.json') as Texts,
  es: () => require('./es.json') as Texts,
  zh: () => require('./zh.json') as Texts,
  id: () => require('./id.json') as Texts,
  th: () => require('./th.json') as Texts,
};

export function textsOf(code: LanguageCode): Texts {
  return readers[code]();
}

/** Settles once the language can be switched to. On a phone everything is in the package. */
export async function loadTexts(_code: LanguageCode): Promise<void> {}
