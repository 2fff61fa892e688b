/*
 * Holds the form for a workplace abroad and turns it into the data for its registration. The city
 * arrives from the city search as a scene refresh, and the country from the calling-code field. A
 * country picked by the user clears the city, and any change of city clears the detailed address,
 * so the form has to be completed again before it can be sent.
 */
import { useEffect, useState } from 'react';
import type { City } from '#/api/clients/cities';
import { countryService, type CountryInfo } from '#/core/country';
import { digitsOf } from '#/core/digitsOf';
import { ignoreFailure } from '#/core/failures';
import { useSceneRefresh } from '#/core/ownScene';
import { callingCodeOf } from '#/core/phoneNumber';
import { required } from '#/core/serverValues';
import { useRegistration } from '../registration/useRegistration';

/** The form for a workplace abroad that the place search did not find. */
export function useGlobalStoreCreation() {
  const [storeName, setStoreName] = useState('');
  const [storeContact, setStoreContact] = useState('');
  const [country, setCountry] = useState<CountryInfo>();
  const [cityInfo, setCityInfo] = useState<City>();
  const [detailAddress, setDetailAddress] = useState('');
  const { isRegistering, registerAbroad } = useRegistration('form');
  // The country is not required here, since onPressCreation can look it up when none was reported.
  const isAllFormValid = Boolean(storeName && storeContact && detailAddress && cityInfo);

  // Other forms start from the app's current country, which the calling-code field changes.
  useEffect(() => () => void countryService.resetCurrentCountryCode(), []);

  // A detailed address belongs to its city, so it must not outlive it.
  const changeCity = (city?: City) => {
    setCityInfo(city);
    setDetailAddress('');
  };

  // The same city can arrive as a new object, which a comparison by reference would take for a
  // change. Comparing the JSON texts keeps the detailed address that was already typed.
  useSceneRefresh(({ cityInfo: chosen }) => {
    if (chosen && JSON.stringify(chosen) !== JSON.stringify(cityInfo)) changeCity(chosen);
  });

  // The field also reports countries that the user did not pick; these are kept without touching
  // the city.
  const changeCountry = (reported: CountryInfo, isChosen: boolean) => {
    setCountry(reported);
    if (isChosen) changeCity(undefined);
  };

  const onPressCreation = () => {
    // A valid form implies a city, but the compiler needs the second test to accept the reads of
    // cityInfo below.
    if (!isAllFormValid || !cityInfo) return;
    countryService.resetCurrentCountryCode();
    void registerAbroad(async () => {
      // A phone that names no country leaves the field empty: then the account's country holds.
      const { country_code, country_phone_code } = required(
        country ?? (await countryService.getCurrentCountryInfo().catch(ignoreFailure)),
      );
      return {
        country_code: cityInfo.country_code || country_code,
        store_name: storeName,
        store_phone: digitsOf(callingCodeOf(country_phone_code)) + digitsOf(storeContact).replace(/^0/, ''),
        city_name: cityInfo.state || '',
        detail_name: cityInfo.region_name || '',
        detail_address: detailAddress,
        detail_address2: '',
        postal_code: '',
        city_code: cityInfo.city_code ?? 0,
        detail_code: cityInfo.city_detail_code ?? 0,
        latitude: cityInfo.latitude ?? null,
        longitude: cityInfo.longitude ?? null,
      };
    });
  };

  return {
    storeName,
    storeContact,
    cityInfo,
    detailAddress,
    isAllFormValid,
    isRegistering,
    setStoreName,
    setStoreContact,
    setDetailAddress,
    changeCountry,
    onPressCreation,
  };
}
