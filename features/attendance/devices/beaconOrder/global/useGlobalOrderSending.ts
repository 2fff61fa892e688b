import { useEffect, useState } from 'react';
import { EventTracker } from '#/core/analytics';
import { countryService } from '#/core/country';
import { useOwnScene } from '#/core/ownScene';
import { openHomeWith } from '#/domain/walkthrough/steps';
import { completeDeviceStep, useDeviceSending } from '../../registration';
import { useCompletionNotice } from '../../useCompletionNotice';
import { orderBeacon, usualNoticeTime, type OrderProps } from '../order';
import { deliveryOf, type GlobalForm } from './globalForm';

const pauseBeforeNotice = 300;

/** The country fields change the country of the whole app. */
const resetCountry = () => void countryService.resetCurrentCountryCode();

/** Has the address confirmed, orders, and leads on. */
export function useGlobalOrderSending(properties: OrderProps, form: GlobalForm, isComplete: boolean) {
  const scene = useOwnScene();
  // The back key can lead to the form again, which must then order nothing more.
  const [isOrdered, setIsOrdered] = useState(false);
  const isValidForms = isComplete && !isOrdered;
  const [isConfirmAddressModalVisible, setIsConfirmAddressModalVisible] = useState(false);
  const [isAddressConfirmed, setIsAddressConfirmed] = useState(false);
  const completion = useCompletionNotice(properties.walkThroughDelay ?? usualNoticeTime);
  const { isSending, send } = useDeviceSending(properties);

  // Whichever way the scene is left.
  useEffect(() => resetCountry, []);

  return {
    isValidForms,
    isSending,
    isConfirmAddressModalVisible,
    isModalVisible: completion.isVisible,
    onCheckAddress: () => setIsConfirmAddressModalVisible(true),

    onToggleConfirmAddress(isConfirmed: boolean) {
      setIsAddressConfirmed(isConfirmed);
      setIsConfirmAddressModalVisible(false);
    },

    /** Runs once the question has gone. */
    onPressSubmitButton() {
      if (!isValidForms || !isAddressConfirmed) return;
      void send(async () => {
        if (!(await orderBeacon(deliveryOf(form)).finally(resetCountry))) return;
        setIsOrdered(true);
        EventTracker.track(properties.walkThrough ? 'selectDevice_orderBeacon_complete' : 'orderBeacon_order_complete');
        await completion.show(pauseBeforeNotice);
      });
    },

    onCompleteModalHide: () =>
      completeDeviceStep(properties, scene, () => openHomeWith({ walkThrough: true, update: true })),
  };
}
