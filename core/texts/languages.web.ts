/** In a browser a language is its own file, fetched before the app starts in it. */
import type { LanguageCode } from './strings';

type Texts = Record<string, unknown>;

const loaders: Record<LanguageCode, () => Promise<{ default: Texts }>> = {
  en: () => import('./en.json'),
  ko: () => import('./ko.json'),
  ja: () => import('./ja.json'),
  es: () => import('./es.json'),
  zh: () => import('./zh.json'),
  id: () => import('./id.json'),
  th: () => import('./th.json'),
};

const loaded: Partial<Record<LanguageCode, Texts>> = {};

/** None until the language has arrived. */
export function textsOf(code: LanguageCode): Texts {
  return loaded[code] ?? {};
}

async function fetchTexts(code: LanguageCode): Promise<void> {
  loaded[code] = (await loaders[code]()).default;
}

/** Every language has every text, so English is fetched in addition only when the wanted one does not come. */
export async function loadTexts(code: LanguageCode): Promise<void> {
  // Tells screen readers how to speak, and the browser which form of a Chinese character to draw.
  document.documentElement.lang = code;
  await fetchTexts(code).catch(() => fetchTexts('en'));
}
