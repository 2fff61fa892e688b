/*
 * Lays out the form for a workplace abroad, whose state and checks are in useGlobalStoreCreation.
 * Name, phone number and detailed address are typed here, but the city is chosen in another scene
 * and comes back through the hook's scene refresh, not through a callback. The submit button gets
 * the validity and the press handler from the same hook.
 */
import { View } from 'react-native';
import type { City } from '#/api/clients/cities';
import { openScene } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { ChoiceBox } from '#/domain/address/ChoiceBox';
import { BoxedInput, FormHeading, formLayout, FormNote, SubmitButton } from '#/domain/address/formParts';
import { cityName } from '#/domain/cities/cityName';
import { CountryCodePickerField, CountryCodePickerType } from '#/domain/countries/CountryCodePickerField';
import { FormScreen } from '#/ui/layout/FormScreen';
import { useGlobalStoreCreation } from './useGlobalStoreCreation';

declare module '#/core/scenes' {
  // The scene is opened without props, which the never type enforces.
  interface SceneProps {
    'storeCreation@Global': Record<string, never>;
  }
}

/** Creates a workplace abroad, in a city from the city search. */
export function GlobalStoreCreationScreen() {
  const form = useGlobalStoreCreation();
  // The calling-code field is given no value; it only reports to changeCountry, so the hook has to
  // remember the country.
  return (
    <FormScreen isBusy={form.isRegistering} contentStyle={formLayout.form}>
      <FormHeading text={strings.inputStoreInfo} />
      <BoxedInput placeholder={strings.inputStoreName} value={form.storeName} onChangeText={form.setStoreName} />
      <View style={formLayout.phone}>
        <CountryCodePickerField
          type={CountryCodePickerType.PhoneCode}
          onValueChange={form.changeCountry}
          style={formLayout.callingCode}
        />
        <BoxedInput
          placeholder={strings.inputStorePhoneNum}
          keyboardType="numeric"
          value={form.storeContact}
          onChangeText={form.setStoreContact}
          style={formLayout.number}
        />
      </View>
      <CitySelectField cityInfo={form.cityInfo} />
      <BoxedInput placeholder={strings.detailAddress} value={form.detailAddress} onChangeText={form.setDetailAddress} />
      <FormNote text={strings.timezoneInfoText} />
      <SubmitButton text={strings.createStore} isAllFormValid={form.isAllFormValid} onPress={form.onPressCreation} />
    </FormScreen>
  );
}

/**
 * An empty country name also falls through to the name of the city, and without a city the prompt
 * to select one is shown.
 */
function CitySelectField({ cityInfo }: { cityInfo?: City }) {
  return (
    <ChoiceBox
      text={cityInfo?.countryName || (cityInfo && cityName(cityInfo)) || strings.selectCity}
      onPress={() => openScene('selectCity', { currentLocation: false, prevSceneName: '' })}
    />
  );
}
