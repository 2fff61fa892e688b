/*
 * Runs the hook for orders abroad against mocked server calls and checks the price, the validity
 * and the delivery that come out. Most of the cases turn on order: an address or a price is held
 * back and answered after the user or a country field has already acted. The tables at the end
 * follow a phone number from the stored or typed text to the digits that are sent.
 */
import { act } from '@testing-library/react-native';
import { myStoreAddress } from '#/api/clients/store';
import { getProfile } from '#/api/clients/user';
import { countryService } from '#/core/country';
import { hold } from '#/testing/heldCall';
import { alerts, renderSceneHook } from '#/testing/scene';
import { fetchShippingPrice } from '../../devicesService';
import { deliveryOf, mobileNumberText } from './globalForm';
import { useGlobalOrderForm } from './useGlobalOrderForm';

// Only the server calls are replaced. `usePrefill`, `globalForm` and `fetchMyStoreAddress` run as
// they are, so the tests cover how they work together.
jest.mock('#/api/clients/store');
jest.mock('#/api/clients/user');
jest.mock('../../devicesService');

const country = (country_code: string, country_phone_code: string) => ({
  country_code,
  country_name: country_code,
  country_phone_code,
});
const [america, japan, thailand] = [country('US', '1'), country('JP', '81'), country('TH', '66')];
const korea = country('KR', '82');

const storeAddressVO = {
  country_code: 'US',
  city_name: 'NY',
  city_detail: 'New York',
  detail_address_e: '14 Juniper Street',
  detail_address2: 'Floor 2',
  postal_code: '10001',
  store_phone: '+1 212-555-0140',
};

const priced = (shippingPrice: number) => ({ return_code: 200, shippingPriceEntity: { shippingPrice } });
/**
 * Keyed by country code. Thailand's reply is a refusal: its code is not 200 and it carries no
 * price.
 */
const prices: Record<string, object> = {
  US: priced(28),
  JP: priced(14),
  TH: { return_code: 1504, return_message: 'Not there' },
};

async function openForm() {
  const hook = await renderSceneHook(() => useGlobalOrderForm(false));
  // `void` drops the promise of the handler, so `act` does not wait for it. A reported country may
  // have to wait for a held address, and awaiting it here would never end.
  const report = (reported: typeof japan, isChosen: boolean) =>
    act(async () => void hook.current.onCountryValueChange(reported, isChosen));
  return { hook, report };
}

beforeEach(() => {
  // Korea is listed so that a stored number beginning with 82 can be split, though the workplace
  // is in the US.
  countryService.loadCountriesWith(async () => ({ countryInfo: [america, japan, thailand, korea] }));
  jest.mocked(getProfile).mockResolvedValue({ profileVO: { first_name: 'Ana', last_name: 'Silva' } } as never);
  jest.mocked(myStoreAddress).mockResolvedValue({ storeAddressVO } as never);
  jest.mocked(fetchShippingPrice).mockImplementation(async (code) => prices[code] as never);
});

test.each(['before', 'after'])(
  "the phone's country, reported %s the address, does not replace the workplace's",
  async (when) => {
    const answerAddress = hold(myStoreAddress);
    const { hook, report } = await openForm();
    if (when === 'after') await answerAddress({ storeAddressVO });
    // Even with the address filled in, the order stays blocked: only a price reply with code 200,
    // asked for through the country field, lifts the initial block.
    expect(hook.current.isValidForms).toBe(false);
    await report(thailand, false);
    // Before the address, Thailand's calling code is taken and then replaced by the address; after
    // it, the report is ignored. Both ways the stored number goes out unchanged.
    act(() => hook.current.onPhoneCodeValueChange(thailand, false));
    if (when === 'before') await answerAddress({ storeAddressVO });
    expect(hook.current).toMatchObject({ shippingCharge: 'USD 28', isValidForms: true, isLoading: false });
    expect(deliveryOf(hook.current.form)).toMatchObject({
      name: 'Ana Silva',
      country_code: 'US',
      address2: 'Floor 2',
      phone: '12125550140',
    });
    expect(alerts.told()).toEqual([]);
  },
);

test("without a profile the form is empty and starts with the phone's country", async () => {
  // The failed profile ends the filling before the address is asked for, yet the filling still
  // settles, so the reported country need not wait for ever.
  jest.mocked(getProfile).mockRejectedValue('No network');
  const { hook, report } = await openForm();
  await report(japan, false);
  expect(hook.current).toMatchObject({
    sameAsStoreAddress: false,
    shippingCharge: 'USD 14',
    form: { address1: '', countryInfo: japan },
  });
});

test('a country that is refused, or gets no answer, blocks the order until another has a price', async () => {
  const { hook, report } = await openForm();
  await report(thailand, true);
  expect(alerts.told()).toEqual(['Not there']);
  // `address2` held 'Floor 2' from the workplace; choosing a country by hand empties it.
  expect(hook.current).toMatchObject({ shippingCharge: '-', isValidForms: false, form: { address2: '' } });
  await report(japan, true);
  expect(hook.current.isValidForms).toBe(true);
  // A request that fails outright gives no reply to quote, so the dash and the block appear
  // without a further alert.
  jest.mocked(fetchShippingPrice).mockRejectedValueOnce(new Error('No network'));
  await report(america, true);
  expect(hook.current).toMatchObject({ shippingCharge: '-', isValidForms: false, isLoading: false });
});

test('the price of a country that is no longer shown counts for nothing', async () => {
  const { hook, report } = await openForm();
  const answerPrice = hold(fetchShippingPrice);
  await report(japan, true);
  await report(thailand, true);
  // By now Thailand is shown, so a price of 14 that was asked for Japan no longer matches the
  // country and is dropped.
  await answerPrice(priced(14));
  expect(hook.current).toMatchObject({ shippingCharge: '-', isValidForms: false });
});

test('an address that comes after the check was turned off does not overwrite what is typed', async () => {
  const answerAddress = hold(myStoreAddress);
  const { hook } = await openForm();
  // The check box is already on while the address is loading, so this press turns it off and makes
  // the pending answer outdated.
  await act(() => hook.current.toggleCheckButton());
  act(() => hook.current.change({ address1: 'My home' }));
  await answerAddress({ storeAddressVO });
  expect(hook.current.form.address1).toBe('My home');
});

// The third number does not begin with the workplace's calling code. It is shown behind +1, but
// must go out without it, as must the fourth keep its 0 after the 1.
test.each([
  ['+1 212-555-0140', '+1 2125550140', '12125550140'],
  ['821012345678', '+82 1012345678', '821012345678'],
  ['010-1234-5678', '+1 01012345678', '01012345678'],
  ['1-0212', '+1 0212', '10212'],
])("a workplace's number %s is shown as %s, and goes out as it is stored", async (store_phone, shown, sent) => {
  jest.mocked(myStoreAddress).mockResolvedValue({ storeAddressVO: { ...storeAddressVO, store_phone } } as never);
  const { hook } = await openForm();
  expect([mobileNumberText(hook.current.form), deliveryOf(hook.current.form).phone]).toEqual([shown, sent]);
  // Typing ends the use of the stored digits. Only the ending is checked because the calling code
  // in front differs between the rows, 1 or 82.
  act(() => hook.current.typeNumber('415 555 0100'));
  expect(deliveryOf(hook.current.form).phone).toMatch(/4155550100$/);
});

// The third number has exactly 17 characters, the longest that is accepted. In the fourth the
// country has two codes, and the first, 1-809, is sent as 1809.
test.each([
  ['415 555 0100', '1', '14155550100'],
  ['090-1234-5678', '81', '819012345678'],
  ['12345678901234567', '1', '112345678901234567'],
  ['5550100', '1-809,1-829', '18095550100'],
])('%s with the calling code %s is sent as %s', async (typed, codes, phone) => {
  const { hook } = await openForm();
  // `isChosen` must be true here, since the address has already set a phone country that a mere
  // report would leave alone.
  act(() => hook.current.onPhoneCodeValueChange(country('XX', codes), true));
  act(() => hook.current.typeNumber(typed));
  expect(deliveryOf(hook.current.form).phone).toBe(phone);
});
