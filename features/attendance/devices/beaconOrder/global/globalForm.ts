/*
 * Translates between the workplace's stored address, the fields of the order form abroad, and the
 * delivery that is sent. `addressOf` fills the fields and keeps the stored phone number beside
 * them; `deliveryOf` reads the fields back and picks the stored or the typed number. The functions
 * hold no state, and those that take the form only read it.
 */
import type { StoreAddress } from '#/api/clients/store';
import { countryService, type CountryInfo } from '#/core/country';
import { digitsOf } from '#/core/digitsOf';
import { callingCodeOf, dialledDigits } from '#/core/phoneNumber';
import { numberOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import type { ShippingPrice } from '../../devicesService';
import type { Delivery } from '../order';

/** The fields that the check box for the workplace's address fills in and empties. */
export const noAddress = { address1: '', address2: '', cityName: '', region: '', zip: '', store_phone: '' };

interface PhoneFields {
  store_phone: string;
  /** Whose calling code stands before `store_phone`. */
  phoneCountryInfo?: CountryInfo;
}

export type GlobalForm = typeof noAddress &
  PhoneFields & {
    receiverName: string;
    /** Where the beacon goes. */
    countryInfo?: CountryInfo;
    /** The workplace's own number, and how the fields show it. */
    storedPhone?: PhoneFields & { digits: string };
  };

/**
 * Counts characters as typed, so hyphens and spaces use up the limit too.
 */
export const longestNumber = 17;

/**
 * The same `phoneFields` go into the form and into `storedPhone`, so that `phoneOf` can later see
 * whether either was changed. With the US, '+1 212-555-0140' becomes the digits 12125550140, shown
 * as 2125550140 behind +1.
 */
export async function addressOf(
  workplace: StoreAddress,
  country: CountryInfo,
): Promise<Omit<GlobalForm, 'receiverName'>> {
  const digits = digitsOf(textOf(workplace.store_phone));
  const phone = await countryService.partPhoneNumber(digits, country);
  const phoneFields = { store_phone: phone.number, phoneCountryInfo: phone.country };
  return {
    address1: textOf(workplace.detail_address_e),
    address2: textOf(workplace.detail_address2),
    cityName: textOf(workplace.city_detail),
    region: textOf(workplace.city_name),
    zip: textOf(workplace.postal_code),
    countryInfo: country,
    ...phoneFields,
    storedPhone: { ...phoneFields, digits },
  };
}

/**
 * A reply without a price counts as 0 and gives the dash, so `{}` is a valid argument for a
 * request that failed.
 */
export function getShippingChargeText({ shippingPriceEntity }: ShippingPrice): string {
  const price = numberOf(shippingPriceEntity?.shippingPrice);
  return price === 0 ? '-' : `${strings.currencyUnitForGlobal.global} ${price}`;
}

/**
 * `address2` is left out on purpose of the list: it may stay empty. The phone number counts by its
 * dialled digits, not by its raw text.
 */
export function isAllFormValid(form: GlobalForm): boolean {
  const { receiverName, address1, cityName, region, zip, store_phone, countryInfo } = form;
  return [receiverName, address1, cityName, region, zip, dialledDigits(store_phone), countryInfo?.country_code].every(
    Boolean,
  );
}

const callingCode = ({ phoneCountryInfo }: GlobalForm) => callingCodeOf(textOf(phoneCountryInfo?.country_phone_code));

export const mobileNumberText = (form: GlobalForm) =>
  form.phoneCountryInfo ? `+${callingCode(form)} ${form.store_phone}` : '-';

/** An untouched number goes out as it is stored: put together from the fields it could become another. */
function phoneOf(form: GlobalForm): string {
  const { store_phone, phoneCountryInfo, storedPhone } = form;
  // The country is compared by reference, so choosing another object counts as a change even if
  // its code is equal. Without a stored phone the first comparison fails and the number is put
  // together.
  const isUntouched = store_phone === storedPhone?.store_phone && phoneCountryInfo === storedPhone.phoneCountryInfo;
  // With the calling code 81, a typed 090-1234-5678 loses its leading zero and goes out as
  // 819012345678.
  return isUntouched ? storedPhone.digits : digitsOf(callingCode(form)) + dialledDigits(store_phone);
}

export function deliveryOf(form: GlobalForm): Delivery {
  return {
    name: form.receiverName,
    address1: form.address1,
    address2: form.address2,
    phone: phoneOf(form),
    country_code: form.countryInfo?.country_code,
    city_detail_name: form.cityName,
    city_name: form.region,
    postal_code: form.zip,
  };
}
