/*
 * Draws the form for a new workplace and leaves all state and rules to `useStoreCreation`. Each
 * input shows a value from the hook and hands changes straight back to its setter. The screen is
 * busy both while regions load and while the workplace is being registered.
 */
import type { Id } from '#/api/clients/endpoint';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { RegionBoxes } from '#/domain/address/ChoiceBox';
import { BoxedInput, FormHeading, formLayout, SubmitButton } from '#/domain/address/formParts';
import { FormScreen } from '#/ui/layout/FormScreen';
import { useStoreCreation } from './useStoreCreation';

/**
 * Merges this scene's properties into the shared `SceneProps`, so that opening it is type-checked.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    /** `groupId` is the company that the workplace joins. */
    storeCreation: { groupId?: Id; haveStore?: boolean };
  }
}

/** Creates a workplace in Korea that the search did not find. */
export function StoreCreationScreen({ groupId }: SceneProps['storeCreation']) {
  // The whole result is spread into `RegionBoxes` below, so renaming a field of the hook can
  // affect that component as well.
  const form = useStoreCreation(groupId);
  return (
    <FormScreen isBusy={form.isSpinnerShow} contentStyle={formLayout.form}>
      <FormHeading text={strings.inputStoreInfo} />
      <BoxedInput placeholder={strings.inputStoreName} value={form.storeName} onChangeText={form.setStoreName} />
      <BoxedInput
        placeholder={strings.inputStorePhoneNum}
        keyboardType="numeric"
        value={form.storeContact}
        onChangeText={form.setStoreContact}
      />
      <FormHeading text={strings.address} />
      <RegionBoxes {...form} />
      <BoxedInput placeholder={strings.detailAddress} value={form.address3} onChangeText={form.setAddress3} />
      <SubmitButton text={strings.createStore} isAllFormValid={form.isAllFormValid} onPress={form.onPressCreation} />
    </FormScreen>
  );
}
