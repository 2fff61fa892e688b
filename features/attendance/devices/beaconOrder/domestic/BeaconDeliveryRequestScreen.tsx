/*
 * Lays out the order form for a beacon delivered within Korea. All state and every action come
 * from useBeaconOrder: the fields show its form and send partial changes back through change, so
 * nothing typed is kept here. A press on the submit button starts the order, the completion modal
 * reports it, and the hiding of that modal lets the hook lead the user on.
 */
import { StyleSheet, Text } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { RegionBoxes } from '#/domain/address/ChoiceBox';
import { BoxedInput, FormHeading, formLayout, SubmitButton } from '#/domain/address/formParts';
import { ImageAssets } from '#/ui/images';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { useOrientation } from '#/ui/layout/useOrientation';
import { HighlightWord } from '#/ui/text/HighlightWord';
import { Palette, Typography } from '#/ui/theme';
import type { OrderProps } from '../order';
import { AddressHeading, OrderCompletedModal, RecipientField } from '../orderParts';
import { MobileNumberFields } from './MobileNumberFields';
import { useBeaconOrder } from './useBeaconOrder';

/**
 * Adds this scene's properties to the shared SceneProps, so whoever opens deviceRequest is checked
 * against them.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    deviceRequest: OrderProps & {
      /** The host has asked for the form, which then stays after the order. */
      fromNative?: boolean;
    };
  }
}

/** Orders the maker's beacon to an address in Korea. */
export function BeaconDeliveryRequestScreen(properties: SceneProps['deviceRequest']) {
  // Asks for portrait for this form.
  useOrientation('portrait');
  // The scene's properties go to the hook whole, because it reads both the walkthrough settings
  // and fromNative from them.
  const order = useBeaconOrder(properties);
  const { form, change } = order;
  // The header's back button uses the same backAction as the back key, so both leave by one path.
  // A region not yet chosen is an empty string, and || then shows the category's name in its box;
  // that label never enters the form, so it cannot pass for a chosen region.
  return (
    <FormScreen
      header={
        <CloseTitleHeader
          title={strings.deviceRequest}
          backButtonImage={ImageAssets.btn_navi_back}
          backAction={order.backAction}
        />
      }
      isBusy={order.isSpinnerShow}
      contentStyle={formLayout.form}
    >
      <RecipientField name={form.receiverName} onChange={(receiverName) => change({ receiverName })} />
      <AddressHeading
        text={strings.shippingAddress}
        sameAsStoreAddress={order.sameAsStoreAddress}
        onToggle={order.toggleCheckButton}
      />
      <RegionBoxes
        address1={form.address1 || strings.regionMainCategory}
        address2={form.address2 || strings.regionSubCategory}
        chooseAddress1={order.chooseAddress1}
        chooseAddress2={order.chooseAddress2}
      />
      <BoxedInput
        placeholder={strings.detailAddress}
        value={form.detailAddress}
        onChangeText={(detailAddress) => change({ detailAddress })}
      />
      <FormHeading text={strings.mobileNumber} />
      <MobileNumberFields number={form} onChange={change} />
      <Text style={styles.note}>
        {'* '}
        <HighlightWord
          string={strings.deviceRequestInstruction}
          highlight={strings.deviceRequestInstructionHighlight}
          highlightStyle={styles.bold}
        />
      </Text>
      <SubmitButton text={strings.request} isAllFormValid={order.isValidForms} onPress={order.onPressSubmitButton} />
      <OrderCompletedModal isModalVisible={order.isModalVisible} onModalHide={order.onCompleteModalHide} />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  note: { ...Typography['font-13'], marginTop: 10, lineHeight: 19, color: Palette.metallicBlue },
  bold: { fontSize: 13, lineHeight: 19, fontWeight: 'bold', color: Palette.metallicBlue },
});
