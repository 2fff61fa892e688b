/*
 * Lays out the form that edits a stored workplace abroad, while useStoreInfoForm loads, holds and
 * saves the data. The props of the scene are passed on to that hook untouched. Plain text rows
 * come from a small helper and write through change, whereas the phone number goes through
 * typeNumber. If loading fails, a retry appears above the form, which stays in place.
 */
import { View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { BoxedInput, FormHeading, formLayout, FormNote, SubmitButton } from '#/domain/address/formParts';
import { CountryCodePickerField, CountryCodePickerType } from '#/domain/countries/CountryCodePickerField';
import { FormScreen } from '#/ui/layout/FormScreen';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import type { InterfaceProps } from './storeInfo';
import { useStoreInfoForm } from './useStoreInfoForm';

declare module '#/core/scenes' {
  interface SceneProps {
    /**
     * Partial, so the scene that opens this one may leave out any of the properties.
     */
    storeInfoSettingEditGlobal: Partial<InterfaceProps>;
  }
}

/**
 * Each name is a key of the form, which lets one helper both read the value and write it back.
 */
type TextField = 'store_name' | 'address1' | 'address2' | 'cityName' | 'region' | 'zip';

/** Changes the name, number and address of a workplace abroad. */
export function GlobalStoreInfoEditScreen(given: SceneProps['storeInfoSettingEditGlobal']) {
  const { form, isAllFormValid, hasFailed, isSending, reload, change, typeNumber, save } = useStoreInfoForm(given);

  // Called as a function, not rendered as a component: a component created here would be a new
  // type on each render, and React would remount the input and drop its focus at every letter.
  // Typing 100 into the zip row calls change({ zip: '100' }).
  const field = (name: TextField, label: string, placeholder = strings.required) => (
    <>
      <FormHeading text={label} />
      <BoxedInput
        accessibilityLabel={label}
        placeholder={placeholder}
        value={form[name]}
        onChangeText={(text) => change({ [name]: text })}
      />
    </>
  );

  // The country of the phone number and that of the address are separate keys, so a workplace can
  // have a foreign number. Only the second address line is marked as optional.
  return (
    <FormScreen isBusy={isSending} contentStyle={formLayout.form}>
      {hasFailed && <LoadFailed onRetry={reload} />}
      {field('store_name', strings.storeName)}
      <FormHeading text={strings.mobileNumber} />
      <View style={formLayout.phone}>
        <CountryCodePickerField
          type={CountryCodePickerType.PhoneCode}
          value={form.phoneCountryInfo}
          onValueChange={(phoneCountryInfo) => change({ phoneCountryInfo })}
          style={formLayout.callingCode}
        />
        <BoxedInput
          accessibilityLabel={strings.mobileNumber}
          placeholder={strings.required}
          keyboardType="numeric"
          value={form.store_phone}
          onChangeText={typeNumber}
          style={formLayout.number}
        />
      </View>
      {field('address1', strings.addressLine1)}
      <FormNote text={strings.timezoneInfoText} />
      {field('address2', strings.addressLine2, strings.optional)}
      {field('cityName', strings.cityName)}
      {field('region', strings.stateProvinceRegion)}
      {field('zip', strings.zip)}
      <FormHeading text={strings.country} />
      <CountryCodePickerField value={form.countryInfo} onValueChange={(countryInfo) => change({ countryInfo })} />
      <SubmitButton text={strings.save} isAllFormValid={isAllFormValid} onPress={save} />
    </FormScreen>
  );
}
