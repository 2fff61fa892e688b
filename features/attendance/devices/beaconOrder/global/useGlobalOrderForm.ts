/*
 * Holds the state of the order form abroad and decides whether it may be sent. `usePrefill` brings
 * in the name, the address and a first fee, while the country field asks for a price of its own
 * through `setShippingChargeByCountryCode`. Both paths write the country through `change`, which
 * keeps `shownCountry` in step with the form, and late price replies are checked against it.
 */
import { useRef, useState } from 'react';
import { countryService, type CountryInfo } from '#/core/country';
import { ignoreFailure } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import { required, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { tell } from '#/ui/alerts';
import { fetchShippingPrice } from '../../devicesService';
import { fetchMyStoreAddress } from '../order';
import { usePrefill } from '../usePrefill';
import {
  addressOf,
  getShippingChargeText,
  isAllFormValid,
  longestNumber,
  noAddress,
  type GlobalForm,
} from './globalForm';

/**
 * Address and fee are returned together, so the form shows them at the same moment. A rejection at
 * any step loses both and ends in `onAddressFailure`.
 */
async function loadAddressAndFee() {
  const workplace = await fetchMyStoreAddress();
  const country = required((await countryService.getCountryListByCountryCode())?.[workplace.country_code]);
  const fee = getShippingChargeText(await fetchShippingPrice(country.country_code));
  return { address: await addressOf(workplace, country), fee };
}

/** The address abroad, and what it costs to send a beacon to its country. */
export function useGlobalOrderForm(isEnableShipping = false) {
  const scene = useOwnScene();
  const [form, setForm] = useState<GlobalForm>({ ...noAddress, receiverName: '' });
  const [shippingCharge, setShippingCharge] = useState('-');
  const [unableToShipping, setUnableToShipping] = useState(!isEnableShipping);
  // A count and not a flag, since prices for two countries can be under way at once and the first
  // reply must not end the loading.
  const [pricesAsked, setPricesAsked] = useState(0);
  // A reply must see the country of the moment in which it comes, not of the one in which it was asked for.
  const shownCountry = useRef<CountryInfo>(undefined);

  function change(changes: Partial<GlobalForm>) {
    // The ref changes at once, whereas `form` keeps its old value until the next render. Changes
    // without a country, such as `noAddress`, leave it as it is.
    if (changes.countryInfo) shownCountry.current = changes.countryInfo;
    setForm((before) => ({ ...before, ...changes }));
  }

  const prefill = usePrefill({
    isCheckedAtStart: false,
    // A name typed while the profile was loading is kept.
    takeName: (name) => setForm((before) => ({ ...before, receiverName: before.receiverName || name })),
    loadAddress: loadAddressAndFee,
    takeAddress({ address, fee }) {
      change(address);
      setShippingCharge(fee);
    },
    // `noAddress` has neither country nor name, so both survive when the check box is turned off.
    clearAddress: () => change(noAddress),
    onAddressFailure: () => setUnableToShipping(true),
  });

  async function setShippingChargeByCountryCode(code: string): Promise<void> {
    setPricesAsked((count) => count + 1);
    const reply = await fetchShippingPrice(code).catch(ignoreFailure);
    // Must come before the check below, or an outdated reply would leave the form loading for
    // ever.
    setPricesAsked((count) => count - 1);
    // If Japan was asked for and Thailand is shown by now, the reply for JP changes nothing and
    // raises no alert.
    if (code !== shownCountry.current?.country_code || !scene.isOpen()) return;
    const isPossible = reply?.return_code === 200;
    setUnableToShipping(!isPossible);
    setShippingCharge(getShippingChargeText(reply ?? {}));
    if (reply && !isPossible) await tell(textOf(reply.return_message) || strings.invalidAttempt);
  }

  /** The field starts with the phone's country, which counts only where the workplace's address names none. */
  async function onCountryValueChange(country: CountryInfo, isChosen: boolean): Promise<void> {
    // A chosen country takes effect at once. A reported one waits, because until the first filling
    // has settled `shownCountry` may still be empty and the report would win over the workplace.
    if (isChosen) change({ countryInfo: country, address2: '' });
    else await prefill.untilFilled();
    // With the workplace in the US, a reported Thailand gives way and the price for US is asked;
    // without an address, Thailand is used.
    const countryInfo = shownCountry.current ?? country;
    change({ countryInfo });
    await setShippingChargeByCountryCode(countryInfo.country_code);
  }

  return {
    form,
    change,
    shippingCharge,
    isValidForms: !unableToShipping && isAllFormValid(form),
    isLoading: prefill.isLoading || pricesAsked > 0,
    sameAsStoreAddress: prefill.sameAsStoreAddress,
    toggleCheckButton: prefill.toggleCheckButton,
    onCountryValueChange,

    // The decision is made on the latest state, so an address filled in just before the report
    // already counts.
    onPhoneCodeValueChange: (country: CountryInfo, isChosen: boolean) =>
      setForm((before) => (isChosen || !before.phoneCountryInfo ? { ...before, phoneCountryInfo: country } : before)),

    typeNumber(text: string) {
      // Text that is too long is refused whole, not cut, and the field keeps its last value.
      // Spaces inside the number stay until it is sent.
      if (text.length <= longestNumber) change({ store_phone: text.replaceAll('-', '').trim() });
    },
  };
}
