import type { StoreAddress } from '#/api/clients/store';
import type { CountryInfo } from '#/core/country';
import { digitsOf } from '#/core/digitsOf';
import { callingCodeOf, dialledDigits, getStorePhoneNum } from '#/core/phoneNumber';
import { numberOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import type { ShippingPrice } from '../../devicesService';
import type { Delivery } from '../order';

/** The fields that the check box for the workplace's address fills in and empties. */
export const noAddress = { address1: '', address2: '', cityName: '', region: '', zip: '', store_phone: '' };

export type GlobalForm = typeof noAddress & {
  receiverName: string;
  /** Where the beacon goes. */
  countryInfo?: CountryInfo;
  /** Whose calling code stands before `store_phone`. */
  phoneCountryInfo?: CountryInfo;
};

export const longestNumber = 17;

export function addressOf(workplace: StoreAddress, country: CountryInfo): Omit<GlobalForm, 'receiverName'> {
  const phone = textOf(workplace.store_phone);
  const country_phone_code = callingCodeOf(textOf(country.country_phone_code), phone);
  return {
    address1: textOf(workplace.detail_address_e),
    address2: textOf(workplace.detail_address2),
    cityName: textOf(workplace.city_detail),
    region: textOf(workplace.city_name),
    zip: textOf(workplace.postal_code),
    store_phone: getStorePhoneNum(phone, country_phone_code),
    countryInfo: country,
    phoneCountryInfo: { ...country, country_phone_code },
  };
}

export function getShippingChargeText({ shippingPriceEntity }: ShippingPrice): string {
  const price = numberOf(shippingPriceEntity?.shippingPrice);
  return price === 0 ? '-' : `${strings.currencyUnitForGlobal.global} ${price}`;
}

export function isAllFormValid(form: GlobalForm): boolean {
  const { receiverName, address1, cityName, region, zip, store_phone, countryInfo } = form;
  return [receiverName, address1, cityName, region, zip, dialledDigits(store_phone), countryInfo?.country_code].every(
    Boolean,
  );
}

const callingCode = ({ phoneCountryInfo }: GlobalForm) => callingCodeOf(textOf(phoneCountryInfo?.country_phone_code));

export const mobileNumberText = (form: GlobalForm) =>
  form.phoneCountryInfo ? `+${callingCode(form)} ${form.store_phone}` : '-';

export function deliveryOf(form: GlobalForm): Delivery {
  return {
    name: form.receiverName,
    address1: form.address1,
    address2: form.address2,
    phone: digitsOf(callingCode(form)) + dialledDigits(form.store_phone),
    country_code: form.countryInfo?.country_code,
    city_detail_name: form.cityName,
    city_name: form.region,
    postal_code: form.zip,
  };
}
