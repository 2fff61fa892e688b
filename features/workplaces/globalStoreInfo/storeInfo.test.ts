import { getStoreInfoForUpdate, type StoreInfoForUpdateRecord } from '#/api/clients/store';
import { countryService } from '#/core/country';
import { formOf, isAllValid, loadStoreInfo, timeZoneText, updateOf } from './storeInfo';

jest.mock('#/api/clients/store');

const country = (country_code: string, country_phone_code: string) => ({
  country_code,
  country_name: `Land ${country_code}`,
  country_phone_code,
});
countryService.loadCountriesWith(async () => ({
  countryInfo: [country('KR', '82'), country('AS', '1-684'), country('DO', '1-809,1-829')],
}));

async function storedForm(country_code: string, store_phone: string) {
  const address = { detail_address: '1 Main St', city_detail_e: 'Town', city_name_e: 'State', postal_code: '100' };
  const storeInfoForUpdateVO = { store_id: 4, store_name: 'Shop', country_code, store_phone, ...address };
  jest
    .mocked(getStoreInfoForUpdate)
    .mockResolvedValue({ storeInfoForUpdateVO: storeInfoForUpdateVO as StoreInfoForUpdateRecord });
  return formOf(await loadStoreInfo('4'));
}

it.each([
  ['KR', '0-82-3-77', '377', '82377'],
  ['AS', '16845550100', '5550100', '1-6845550100'],
  ['DO', '18295550100', '5550100', '1-8295550100'],
])('a number of %s stored as %s is shown as %s and saved whole', async (code, stored, shown, saved) => {
  const form = await storedForm(code, stored);
  expect([form.store_phone, updateOf(4, form).store_phone]).toEqual([shown, saved]);
});

it('saves all digits of a pasted number', async () => {
  const form = { ...(await storedForm('KR', '82377')), store_phone: '(0415) 555 0100' };
  expect(updateOf(4, form).store_phone).toBe('824155550100');
});

it.each([
  [{}, false],
  [{ address2: 'Unit 2' }, true],
  [{ phoneCountryInfo: country('AS', '1-684') }, true],
  [{ zip: '' }, false],
  [{ store_phone: '00' }, false],
])('after the change %j it can be saved: %s', async (change, isValid) => {
  const stored = await storedForm('KR', '82377');
  expect(isAllValid({ ...stored, ...change }, stored)).toBe(isValid);
});

it('writes offsets short', () => {
  const texts = ['+09:00', '-05:00', '+05:30', '+10:00', '+00:00'].map(timeZoneText);
  expect(texts).toEqual(['GMT+9', 'GMT-5', 'GMT+5:30', 'GMT+10', 'GMT+0']);
});
