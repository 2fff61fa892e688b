/** Every text the app shows, by key, in the display language. */
import { SUPPORT_EMAIL, SUPPORT_PHONE } from '#/core/configuration';
import en from './en.json';
import { textsOf } from './languages';

type Texts = typeof en;
export type TextKey = Exclude<keyof Texts, 'currencyUnitForGlobal'>;
export type LanguageCode = 'en' | 'ko' | 'ja' | 'es' | 'zh' | 'id' | 'th';

/** Where users find help differs between builds: a few texts leave a place for it. */
function fillInContacts(texts: Record<string, unknown>): void {
  for (const [key, text] of Object.entries(texts)) {
    if (typeof text !== 'string' || !text.includes('{support')) continue;
    texts[key] = text.replaceAll('{supportEmail}', SUPPORT_EMAIL).replaceAll('{supportPhone}', SUPPORT_PHONE);
  }
}

const lookUp = {
  /** From now on every read gives this language's text, or the English one where it has none. */
  setLanguage(code: LanguageCode): void {
    const own = Object.entries(textsOf(code)).filter(([, text]) => text);
    Object.assign(strings, en, Object.fromEntries(own));
    fillInContacts(strings);
  },

  /** Fills the numbered places of a text, `{0}` with the first value and so on. Values go in as they are. */
  formatString(text: string, ...values: (string | number)[]): string {
    return text.replace(/\{(\d+)\}/g, (place, index: string) => String(values[Number(index)] ?? place));
  },
};

export const strings: Readonly<Texts & typeof lookUp> = { ...en, ...lookUp };

/** A text whose key is put together while the app runs; nothing for a key that does not exist. */
export function textByName(name: string): string | undefined {
  const text = (strings as Record<string, unknown>)[name];
  return typeof text === 'string' ? text : undefined;
}
