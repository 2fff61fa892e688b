/*
 * Holds the language tables against each other, then checks what `strings` makes of them. The
 * first test reads the raw tables, with English as the measure for the keys and Korean for the
 * marks. The others use the one shared `strings` object, which stays in the language last set, so
 * a test that depends on a language sets it first.
 */
import en from './en.json';
import es from './es.json';
import id from './id.json';
import ja from './ja.json';
import ko from './ko.json';
import { strings } from './strings';
import th from './th.json';
import zh from './zh.json';

const languages: Record<string, Record<string, unknown>> = { en, ko, ja, es, zh, id, th };

/** Rows whose given texts themselves differ between the languages. */
const marksDiffer = ['findRemoteStoreDesc', 'inOfficeDesc', 'phoneSettingsKelvoStaffGrenholt', 'managerAddComplete'];

/** What a screen fills in or styles, in any order; a language may use a value twice or leave it out. */
const placesOf = (text: string) => [...new Set(text.match(/\{\d\}/g))].sort().join();
const countOf = (mark: RegExp, text: string) => text.match(mark)?.length ?? 0;

test.each(Object.keys(languages))('%s has every text, with the marks its screens resolve', (language) => {
  const texts = languages[language]!;
  // Both sides are arrays, so the order of the keys counts too.
  expect(Object.keys(texts)).toEqual(Object.keys(en));
  const faults = Object.entries(texts).filter(([key, text]) => {
    if (key === 'currencyUnitForGlobal') return false;
    // An empty text is a fault because `setLanguage` skips falsy values and would leave the
    // English one showing.
    if (typeof text !== 'string' || text === '' || text.includes('\r')) return true;
    const korean = (ko as unknown as Record<string, string>)[key]!;
    const isBlankSomewhere = text === '\0' || korean === '\0';
    if (isBlankSomewhere || marksDiffer.includes(key)) return false;
    // These marks must occur equally often, while numbered places are compared as a set: `{0}/{0}`
    // agrees with `{0}`.
    const hasOtherMarks = [/#[^#]+#/g, /\{\{/g, /\}\}/g].some((mark) => countOf(mark, text) !== countOf(mark, korean));
    return hasOtherMarks || placesOf(text) !== placesOf(korean);
  });
  expect(faults).toEqual([]);
});

test('switches every text with the language, and blank rows stay blank', () => {
  strings.setLanguage('ko');
  expect([strings.confirm, strings.disagreePayPolicy]).toEqual(['확인', '']);
  strings.setLanguage('en');
  expect([strings.confirm, strings.calendarTitleYear]).toEqual(['OK', '']);
});

test.each(['en', 'ko', 'ja', 'es', 'zh', 'id', 'th'] as const)(
  'no null character reaches a screen in %s',
  (language) => {
    strings.setLanguage(language);
    expect(Object.entries(strings).filter(([, text]) => typeof text === 'string' && text.includes('\0'))).toEqual([]);
  },
);

test('fills every place of a number and leaves other braces alone', () => {
  expect(strings.formatString('({0}건/{0}건)', 3)).toBe('(3건/3건)');
  // `replace` does not scan again what it has put in, so the `{1}` that came in as a value stays,
  // between the two outer pairs of braces.
  expect(strings.formatString('{{{0}}} {1}', '{1}', '#')).toBe('{{{1}}} #');
});

test.each(['en', 'ko', 'ja', 'es', 'zh', 'id', 'th'] as const)("%s names the build's own help desk", (language) => {
  strings.setLanguage(language);
  expect(strings.batteryRemainingDay).toContain('help@kelvo.example');
  expect(strings.customerTelephone).toContain('1600-0000');
  // The pattern stops before the closing brace, so a place with a slip behind the word is found as
  // well.
  expect(Object.values(strings).filter((text) => /\{support(Email|Phone)/.test(String(text)))).toEqual([]);
});
