/** Every text the app shows, by key, in the display language. */
import { SUPPORT_EMAIL, SUPPORT_PHONE } from '#/core/configuration';
import type en from './en.json';
import { textsOf } from './languages';

type Texts = typeof en;
export type TextKey = Exclude<keyof Texts, 'currencyUnitForGlobal'>;
export type LanguageCode = 'en' | 'ko' | 'ja' | 'es' | 'zh' | 'id' | 'th';

/** The table's mark for a text that a language does without. iOS ends a line at it, and some faces draw it as a box. */
const blank = '\0';

function asShown(text: unknown): unknown {
  if (text === blank) return '';
  // Where users find help differs between builds: a few texts leave a place for it.
  if (typeof text !== 'string' || !text.includes('{support')) return text;
  return text.replaceAll('{supportEmail}', SUPPORT_EMAIL).replaceAll('{supportPhone}', SUPPORT_PHONE);
}

const lookUp = {
  /** From now on every read gives this language's text, or the English one where it has none. A blank is empty. */
  setLanguage(code: LanguageCode): void {
    const texts: Record<string, unknown> = strings;
    for (const language of [textsOf('en'), textsOf(code)]) {
      for (const key in language) if (language[key]) texts[key] = asShown(language[key]);
    }
  },

  /** Fills the numbered places of a text, `{0}` with the first value and so on. Values go in as they are. */
  formatString(text: string, ...values: (string | number)[]): string {
    return text.replace(/\{(\d+)\}/g, (place, index: string) => String(values[Number(index)] ?? place));
  },
};

export const strings = { ...lookUp } as Readonly<Texts & typeof lookUp>;
strings.setLanguage('en');
