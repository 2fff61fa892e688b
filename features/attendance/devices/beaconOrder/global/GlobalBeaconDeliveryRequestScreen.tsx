/*
 * Lays out the order form for a beacon sent abroad, with the shipping fee below the fields.
 * useGlobalOrderForm holds what is entered, and useGlobalOrderSending takes that form and its
 * validity and runs the order. Submitting first opens ConfirmAddressModal; its answer goes to
 * onToggleConfirmAddress, and its hiding calls onPressSubmitButton. OrderCompletedModal then has
 * its own hide handler for what follows the order.
 */
import { View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { BoxedInput, FormHeading, formLayout, FormNote, SubmitButton } from '#/domain/address/formParts';
import { CountryCodePickerField, CountryCodePickerType } from '#/domain/countries/CountryCodePickerField';
import { FormScreen } from '#/ui/layout/FormScreen';
import type { OrderProps } from '../order';
import { AddressHeading, OrderCompletedModal, RecipientField } from '../orderParts';
import { ConfirmAddressModal } from './ConfirmAddressModal';
import type { noAddress } from './globalForm';
import { ShippingCosts } from './ShippingCosts';
import { useGlobalOrderForm } from './useGlobalOrderForm';
import { useGlobalOrderSending } from './useGlobalOrderSending';

/**
 * The name contains an @, so it has to be quoted here and wherever the type is looked up.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    'deviceRequest@Global': OrderProps & {
      /** Without it nothing can be ordered until the server has named a fee. */
      isEnableShipping?: boolean;
    };
  }
}

/** Orders the maker's beacon to an address abroad, for a shipping fee. */
export function GlobalBeaconDeliveryRequestScreen(properties: SceneProps['deviceRequest@Global']) {
  // Must run before the sending hook, which needs the form and its validity from this same render.
  // The rest of the result stays together as entry.
  const { form, change, ...entry } = useGlobalOrderForm(properties.isEnableShipping);
  // The submit button follows order.isValidForms, not entry.isValidForms, so the sending hook has
  // the last word on whether an order may start.
  const order = useGlobalOrderSending(properties, form, entry.isValidForms);

  // Builds one text field of the address. Its name is limited to the keys of noAddress, so
  // input('zip', strings.zip) reads form.zip and writes it back, and a misspelt name fails the
  // type check. The placeholder says required unless told otherwise, as for the second address
  // line.
  const input = (name: keyof typeof noAddress, label: string, placeholder = strings.required) => (
    <BoxedInput
      accessibilityLabel={label}
      placeholder={placeholder}
      value={form[name]}
      onChangeText={(text) => change({ [name]: text })}
    />
  );

  // Two countries are kept apart: countryInfo belongs to the address and phoneCountryInfo to the
  // calling code, so a recipient may have a number from another country. The form is busy both
  // while its own data loads and while an order is being sent. The number goes through typeNumber
  // instead of change, so the hook sees each edit of it first.
  return (
    <FormScreen isBusy={entry.isLoading || order.isSending} contentStyle={formLayout.form}>
      <RecipientField name={form.receiverName} onChange={(receiverName) => change({ receiverName })} />
      <AddressHeading
        text={`${strings.addressLine1}:`}
        sameAsStoreAddress={entry.sameAsStoreAddress}
        onToggle={entry.toggleCheckButton}
      />
      {input('address1', strings.addressLine1)}
      <FormHeading text={`${strings.addressLine2}:`} />
      {input('address2', strings.addressLine2, strings.optional)}
      <FormHeading text={`${strings.cityName}:`} />
      {input('cityName', strings.cityName)}
      <FormHeading text={strings.stateProvinceRegion} />
      {input('region', strings.stateProvinceRegion)}
      <FormHeading text={strings.zip} />
      {input('zip', strings.zip)}
      <FormHeading text={`${strings.country}:`} />
      <CountryCodePickerField value={form.countryInfo} onValueChange={entry.onCountryValueChange} />
      <FormHeading text={strings.mobileNumber} />
      <View style={formLayout.phone}>
        <CountryCodePickerField
          type={CountryCodePickerType.PhoneCode}
          value={form.phoneCountryInfo}
          onValueChange={entry.onPhoneCodeValueChange}
          style={formLayout.callingCode}
        />
        <BoxedInput
          accessibilityLabel={strings.mobileNumber}
          placeholder={strings.required}
          keyboardType="numeric"
          value={form.store_phone}
          onChangeText={entry.typeNumber}
          style={formLayout.number}
        />
      </View>
      <ShippingCosts shippingCharge={entry.shippingCharge} />
      <FormNote text={`* ${strings.deviceRequestInstructionGlobal}`} />
      <SubmitButton text={strings.next} isAllFormValid={order.isValidForms} onPress={order.onCheckAddress} />
      <ConfirmAddressModal
        isVisible={order.isConfirmAddressModalVisible}
        form={form}
        onAnswer={order.onToggleConfirmAddress}
        onModalHide={order.onPressSubmitButton}
      />
      <OrderCompletedModal isModalVisible={order.isModalVisible} onModalHide={order.onCompleteModalHide} />
    </FormScreen>
  );
}
