/** A workplace's information abroad: as it is stored, as the page and the form hold it, and as it is saved. */
import type { Id } from '#/api/clients/endpoint';
import { getStoreInfoForUpdate, type StoreInfoUpdateRequest } from '#/api/clients/store';
import { countryService, type CountryInfo } from '#/core/country';
import { digitsOf } from '#/core/digitsOf';
import { callingCodeOf, dialledDigits } from '#/core/phoneNumber';
import { required, textOf } from '#/core/serverValues';

/** What the page hands to the form. `store_phone` is the number without its calling code. */
export interface InterfaceProps {
  store_id: Id;
  store_name: string;
  store_phone: string;
  address1: string;
  address2: string;
  cityName: string;
  region: string;
  postal_code: string;
  country_code: string;
  country_name: string;
  country_phone_code: string;
  /** Whose calling code the number has. It can be of another country than the workplace. */
  phoneCountryInfo?: CountryInfo;
  /** The whole number as it is stored. */
  storedPhone?: string;
}

export async function loadStoreInfo(store_id: string): Promise<InterfaceProps & { nick_id: string }> {
  const record = required((await getStoreInfoForUpdate({ store_id })).storeInfoForUpdateVO);
  const country = required((await countryService.getCountryListByCountryCode())?.[record.country_code]);
  const phone = textOf(record.store_phone);
  const callingCode = callingCodeOf(country.country_phone_code, phone);
  const digits = digitsOf(phone);
  // A zero may stand before the calling code.
  const hasZero = digits.startsWith(`0${digitsOf(callingCode)}`);
  const parted = await countryService.partPhoneNumber(hasZero ? digits.slice(1) : digits, country);
  return {
    store_id: record.store_id ?? store_id,
    store_name: textOf(record.store_name),
    store_phone: parted.number,
    address1: textOf(record.detail_address),
    address2: textOf(record.detail_address2),
    cityName: textOf(record.city_detail_e),
    region: textOf(record.city_name_e),
    postal_code: textOf(record.postal_code),
    country_code: country.country_code,
    country_name: textOf(country.country_name),
    country_phone_code: callingCode,
    phoneCountryInfo: parted.country,
    storedPhone: phone,
    nick_id: textOf(record.nick_id),
  };
}

export interface StoreInfoForm {
  store_name: string;
  store_phone: string;
  address1: string;
  address2: string;
  cityName: string;
  region: string;
  zip: string;
  countryInfo: CountryInfo;
  phoneCountryInfo: CountryInfo;
}

export function formOf(info: Partial<InterfaceProps>): StoreInfoForm {
  const country = {
    country_code: textOf(info.country_code),
    country_name: textOf(info.country_name),
    country_phone_code: textOf(info.country_phone_code),
  };
  return {
    store_name: textOf(info.store_name),
    store_phone: textOf(info.store_phone),
    address1: textOf(info.address1),
    address2: textOf(info.address2),
    cityName: textOf(info.cityName),
    region: textOf(info.region),
    zip: textOf(info.postal_code),
    countryInfo: country,
    phoneCountryInfo: info.phoneCountryInfo ?? country,
  };
}

const comparable = ({ countryInfo, phoneCountryInfo, ...texts }: StoreInfoForm) =>
  JSON.stringify([texts, countryInfo.country_name, phoneCountryInfo.country_name]);

/** Something was changed, and nothing but the second address line is empty. */
export function isAllValid(form: StoreInfoForm, stored: StoreInfoForm): boolean {
  const { store_name, store_phone, address1, cityName, region, zip, countryInfo, phoneCountryInfo } = form;
  const needed = [store_name, dialledDigits(store_phone), address1, cityName, region, zip];
  const countries = [countryInfo.country_name, phoneCountryInfo.country_name];
  return comparable(form) !== comparable(stored) && [...needed, ...countries].every(Boolean);
}

/** An unchanged number is saved as it is stored: put together from the form's fields it could become another. */
function phoneOf({ store_phone, phoneCountryInfo }: StoreInfoForm, info: Partial<InterfaceProps>): string {
  const stored = formOf(info);
  const isUntouched =
    store_phone === stored.store_phone && phoneCountryInfo.country_name === stored.phoneCountryInfo.country_name;
  if (isUntouched && info.storedPhone) return info.storedPhone;
  const callingCode = callingCodeOf(phoneCountryInfo.country_phone_code);
  // In some countries a zero belongs to the number also after the calling code.
  const keepsZero = digitsOf(textOf(info.storedPhone)).startsWith(`${digitsOf(callingCode)}0`);
  return callingCode + (keepsZero ? digitsOf(store_phone) : dialledDigits(store_phone));
}

/** `info` is what the form started from. */
export function updateOf(store_id: Id, form: StoreInfoForm, info: Partial<InterfaceProps>): StoreInfoUpdateRequest {
  return {
    store_id,
    store_name: form.store_name,
    store_phone: phoneOf(form, info),
    country_code: form.countryInfo.country_code,
    detail_address: form.address1,
    detail_address2: form.address2,
    detail_name: form.cityName,
    detail_code: 0,
    city_name: form.region,
    city_code: 0,
    postal_code: form.zip,
  };
}

/** An offset such as "+05:30" in short, "GMT+5:30". */
export const timeZoneText = (offset: string) => `GMT${offset.replace(':00', '').replace(/^([+-])0/, '$1')}`;
