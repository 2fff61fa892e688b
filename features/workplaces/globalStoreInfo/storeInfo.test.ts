/*
 * Follows the information of a workplace from the stored record to the form and back to the update
 * that is saved. The client is mocked and the countries are given here, so the tests need no
 * server. Most tests load a record with storedInfo, make a form of it with formOf and check what
 * updateOf or isAllValid says after a change.
 */
import { getStoreInfoForUpdate, type StoreInfoForUpdateRecord } from '#/api/clients/store';
import { countryService } from '#/core/country';
import { formOf, isAllValid, loadStoreInfo, timeZoneText, updateOf } from './storeInfo';

jest.mock('#/api/clients/store');

const country = (country_code: string, country_phone_code: string | null) => ({
  country_code,
  country_name: `Land ${country_code}`,
  country_phone_code,
});
// Covers the shapes that a calling code can have: plain, with a dash, and several in one text.
countryService.loadCountriesWith(async () => ({
  countryInfo: [
    country('KR', '82'),
    country('AS', '1-684'),
    country('DO', '1-809,1-829'),
    country('US', '1'),
    country('IT', '39'),
  ],
}));

/**
 * Each call sets the mock's answer anew, so the cases don't depend on each other.
 */
async function storedInfo(country_code: string, store_phone: string) {
  const address = { detail_address: '1 Main St', city_detail_e: 'Town', city_name_e: 'State', postal_code: '100' };
  const storeInfoForUpdateVO = { store_id: 4, store_name: 'Shop', country_code, store_phone, ...address };
  jest
    .mocked(getStoreInfoForUpdate)
    .mockResolvedValue({ storeInfoForUpdateVO: storeInfoForUpdateVO as StoreInfoForUpdateRecord });
  return loadStoreInfo('4');
}

// AS loses 1684 from 16845550100, and DO is matched by its second code, 1-829. The number stored
// for US as 821012345678 keeps code 82 when it is edited, though the address is in the US. Without
// a calling code, 0312345678 is shown whole and gets 1 in place of its 0 when it is changed, while
// the number of IT keeps its 0 behind 39.
it.each([
  ['KR', '0-82-3-77', '377', '823771'],
  ['AS', '16845550100', '5550100', '1-68455501001'],
  ['DO', '18295550100', '5550100', '1-82955501001'],
  ['US', '821012345678', '1012345678', '8210123456781'],
  ['US', '0312345678', '0312345678', '13123456781'],
  ['IT', '390612345678', '0612345678', '3906123456781'],
])('a number of %s stored as %s is shown as %s, and saved anew only when it was changed', async (...phone) => {
  const [code, stored, shown, saved] = phone;
  const info = await storedInfo(code, stored);
  const form = { ...formOf(info), store_name: 'New name' };
  // Only the name differs here, so the number must come back exactly as stored, dashes included.
  expect([form.store_phone, updateOf(4, form, info).store_phone]).toEqual([shown, stored]);
  expect(updateOf(4, { ...form, store_phone: `${shown}1` }, info).store_phone).toBe(saved);
});

it('saves each part of the address under its own name', async () => {
  const info = await storedInfo('US', '12125550100');
  expect(updateOf(4, { ...formOf(info), address2: 'Unit 2' }, info)).toEqual({
    ...{ store_id: 4, store_name: 'Shop', store_phone: '12125550100', country_code: 'US', postal_code: '100' },
    ...{ detail_address: '1 Main St', detail_address2: 'Unit 2', detail_code: 0, city_code: 0 },
    ...{ detail_name: 'Town', city_name: 'State' },
  });
});

it('saves all digits of a pasted number, and the calling code that was chosen', async () => {
  const info = await storedInfo('KR', '82377');
  const store_phone = '(0415) 555 0100';
  // The digits are 04155550100; the leading 0 goes and 82 comes before the rest.
  expect(updateOf(4, { ...formOf(info), store_phone }, info).store_phone).toBe('824155550100');
  const phoneCountryInfo = country('AS', '1-684');
  expect(updateOf(4, { ...formOf(info), phoneCountryInfo }, info).store_phone).toBe('1-684377');
  // A country without a calling code leaves the bare number.
  const withoutCode = country('AQ', null);
  expect(updateOf(4, { ...formOf(info), phoneCountryInfo: withoutCode }, info).store_phone).toBe('377');
});

// An unchanged form cannot be saved, nor one with an empty zip or a number of zeros only.
it.each([
  [{}, false],
  [{ address2: 'Unit 2' }, true],
  [{ phoneCountryInfo: country('AS', '1-684') }, true],
  [{ zip: '' }, false],
  [{ store_phone: '00' }, false],
])('after the change %j it can be saved: %s', async (change, isValid) => {
  const stored = formOf(await storedInfo('KR', '82377'));
  expect(isAllValid({ ...stored, ...change }, stored)).toBe(isValid);
});

// The hour loses its leading zero and full hours lose their minutes, but +10:00 must keep its 0.
it('writes offsets short', () => {
  const texts = ['+09:00', '-05:00', '+05:30', '+10:00', '+00:00'].map(timeZoneText);
  expect(texts).toEqual(['GMT+9', 'GMT-5', 'GMT+5:30', 'GMT+10', 'GMT+0']);
});
