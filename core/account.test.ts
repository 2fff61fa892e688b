/*
 * Checks how the display language, the account's country and the country list steer what users
 * read. The services are shared by the tests here and keep their state from one to the next, so a
 * test that needs a certain language or loader sets it first.
 */
import { countryService } from './country';
import { languageService } from './language';
import { strings } from './texts/strings';
import { storeTime } from './time';

const countries = [
  { country_code: 'US', country_name: 'United States', country_phone_code: '1' },
  { country_code: 'AS', country_name: 'American Samoa', country_phone_code: '1-684, 1-685' },
];

// Matching is exact: 'KO' and 'ko-KR' fall back to English, while 'ko_KR' is taken as Korean.
test.each([
  ['ko_KR', 'ko', '화'],
  ['zh_TW', 'zh', '周二'],
  ['ja', 'ja', '火'],
  ['KO', 'en', 'Tue'],
  ['ko-KR', 'en', 'Tue'],
  ['pt', 'en', 'Tue'],
])('the host asks for %s and gets %s, dates included', (asked, language, tuesday) => {
  languageService.setCurrentLan(asked);
  expect(languageService.defaultLan).toBe(language);
  expect(storeTime('2026-12-29').format('ddd')).toBe(tuesday);
});

test('the account country decides on global screens and currency words', () => {
  languageService.setCurrentLan('ko');
  const price = () =>
    countryService.getStringByAccount(strings.formatString(strings.priceUnit, '1,000'), strings.currencyUnitForGlobal);
  countryService.setCountryCodeBelongToAccount(undefined);
  expect([countryService.isGlobalAccount, price()]).toEqual([false, '1,000원']);
  countryService.setCountryCodeBelongToAccount('us');
  expect([countryService.isGlobalAccount, price()]).toEqual([true, '1,000USD']);
  expect(countryService.resetCurrentCountryCode()).toBe(true);
  expect(countryService.getCurrentCountryCode()).toBe('US');
  // An empty code is kept, since only null and undefined become the home country; the account is
  // then not global and there is nothing to reset to.
  countryService.setCountryCodeBelongToAccount('');
  expect([countryService.isGlobalAccount, countryService.resetCurrentCountryCode()]).toEqual([false, false]);
  expect(() => countryService.setCurrentCountryCode('')).toThrow('countryCode is falsy value');
});

test('the country list loads on need, and again after a failure; the longest calling code wins', async () => {
  // An undefined reply leaves the list empty, and an empty list is asked for again at the next
  // need.
  countryService.loadCountriesWith(async () => undefined);
  await expect(countryService.getCountryInfo()).rejects.toThrow('countryInfo is undefined');
  countryService.loadCountriesWith(async () => ({ countryInfo: countries }));
  // The digits 16845550100 are tried from the full length down, so 1684 matches before the 1 of
  // the United States.
  expect(await countryService.findCountryCodeAndCallingCode('+1 684 555-0100')).toEqual({
    countryCode: 'AS',
    callingCode: '1684',
    phoneNumWithoutCountryCode: '5550100',
  });
});
