/*
 * Launches the app with the host's 'ko_KR' and 'KR', waits for the workplace list, and checks that
 * the store then holds 'ko' and 'KR' and that the list was asked for.
 */
import { launch, prepareJourneys, standin } from '../../app';

prepareJourneys();

test('starts in the language and for the country of the host, and reads its sign-in', async () => {
  const page = await launch({ usedLanguage: 'ko_KR', countryCodeOfAccount: 'KR' });
  await page.waitForFunction(() => window.host.scenes().includes('mainStoreList'));
  expect(await page.evaluate(() => window.host.store.get('used_language'))).toBe('ko');
  expect(await page.evaluate(() => window.host.store.get('country_code'))).toBe('KR');
  const [call] = await standin.calls('/api/v3/store/owner/newlist');
  expect(call).toBeDefined();
});
