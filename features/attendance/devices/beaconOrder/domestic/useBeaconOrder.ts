/*
 * Holds the state of the domestic order form and carries the order from entry to completion.
 * Prefilled values, picked regions and typed text all merge into one form, which is checked afresh
 * at each render. A successful order closes the wheel and shows the completion notice; once that
 * has hidden, the user is led on unless the host asked for the form.
 */
import { useState } from 'react';
import { loadingLocation, type Region } from '#/api/clients/store';
import { domesticCountryCode } from '#/core/configuration';
import { ignoreFailure } from '#/core/failures';
import { useBackKey, useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { listOf, textOf } from '#/core/serverValues';
import { showPickerOfAddress1, showPickerOfAddress2, type ChosenRegion } from '#/domain/address/regionWheels';
import { leaveForLastTab } from '#/domain/tabBar/leaveForLastTab';
import { openHomeWith } from '#/domain/walkthrough/steps';
import { useSending } from '#/ui/loading/useSending';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { completeDeviceStep, useDeviceSending } from '../../registration';
import { useCompletionNotice } from '../../useCompletionNotice';
import { fetchMyStoreAddress, orderBeacon, usualNoticeTime } from '../order';
import { usePrefill } from '../usePrefill';
import { addressOf, deliveryOf, emptyForm, isAllFormValid, noAddress, type DomesticForm } from './domesticForm';

export function useBeaconOrder(properties: SceneProps['deviceRequest']) {
  const scene = useOwnScene();
  const [form, setForm] = useState(emptyForm);
  // Merges into the latest form, not the one last rendered, so a late prefill cannot undo what was
  // typed meanwhile in other fields.
  const change = (changes: Partial<DomesticForm>) => setForm((before) => ({ ...before, ...changes }));
  const completion = useCompletionNotice(properties.walkThroughDelay ?? usualNoticeTime);
  const leadsOn = !properties.fromNative;
  // The back key can lead to the form again, which must then order nothing more.
  const [isOrdered, setIsOrdered] = useState(false);
  // Separate from the order's own sending, so loading the regions does not set isSpinnerShow.
  const regions = useSending();
  const { isSending, send } = useDeviceSending(properties);

  const prefill = usePrefill({
    isCheckedAtStart: true,
    // A name already typed wins over the one that arrives later.
    takeName: (name) => setForm((before) => ({ ...before, receiverName: before.receiverName || name })),
    loadAddress: fetchMyStoreAddress,
    takeAddress: (workplace) => change(addressOf(workplace)),
    clearAddress: () => change(noAddress),
  });

  const backAction = () => void leaveForLastTab(scene).catch(ignoreFailure);
  useBackKey(() => {
    backAction();
    // True marks the key press as handled, so the default back action does not run as well.
    return true;
  });

  // Sets both texts and both codes together. A missing part falls back to an empty text and code
  // 0, which keeps the form invalid.
  const takeRegion = ({ main, sub }: ChosenRegion) =>
    change({
      address1: textOf(main?.region_name),
      address1Key: main?.city_code ?? 0,
      address2: textOf(sub?.region_name),
      address2Key: sub?.city_detail_code ?? 0,
    });

  // Loads the regions anew for each opening, and finds the current one by its code so the wheel
  // can start there. While the code is 0 and no region carries it, main is undefined.
  const withRegions = (showPicker: (all: Region[], chosen: ChosenRegion) => void) =>
    void regions.send(async () => {
      const all = listOf((await loadingLocation({ country_code: domesticCountryCode })).locationList);
      const main = all.find(({ city_code }) => city_code === form.address1Key);
      const sub = { region_name: form.address2, city_detail_code: form.address2Key };
      // The answer may come after another scene has opened on top, and the wheel must not appear
      // over that one.
      if (scene.isOnTop()) showPicker(all, { main, sub });
    });

  const isValidForms = !isOrdered && isAllFormValid(form);

  return {
    form,
    change,
    isValidForms,
    isSpinnerShow: prefill.isLoading || isSending,
    isModalVisible: completion.isVisible,
    sameAsStoreAddress: prefill.sameAsStoreAddress,
    toggleCheckButton: prefill.toggleCheckButton,
    backAction,
    chooseAddress1: () => withRegions((all, chosen) => showPickerOfAddress1(all, chosen, takeRegion)),
    // The district wheel works from the chosen region, so the full list is not needed.
    chooseAddress2: () => withRegions((_, chosen) => showPickerOfAddress2(chosen, takeRegion)),

    onPressSubmitButton: () =>
      void send(async () => {
        // Checked again here, so a press that gets past the button's own state still orders
        // nothing.
        if (!isValidForms) return;
        if (!(await orderBeacon(deliveryOf(form)))) return;
        // Set just after the server has accepted, so a refused order can be sent again. With
        // fromNative it stays false, and the form remains usable.
        setIsOrdered(leadsOn);
        WheelPicker.hide();
        await completion.show();
      }),

    onCompleteModalHide() {
      if (leadsOn) completeDeviceStep(properties, scene, () => openHomeWith({ walkThrough: true }));
    },
  };
}
