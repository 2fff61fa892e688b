/*
 * Builds the inquiry anew on each render from empty defaults, the profile and what the user has
 * entered, in rising priority. The form shows this version, while a copy whose name has lost its
 * vowel dots is checked for completeness and sent.
 */
import { useEffect, useState } from 'react';
import { kelvoInquery } from '#/api/clients/user';
import { AuthService } from '#/core/storage/AuthService';
import { CheckEmail } from '#/ui/inputs/CheckEmail';
import { useLoad } from '#/ui/loading/useLoad';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { useOwnContact } from '../useOwnContact';
import { useThankYou } from '../useThankYou';
import { businessSizes, canSend, emptyInquiry, withoutVowelDots, type ConsultingInquiryRecord } from './inquiryFields';

export function useConsultingInquiry() {
  const contact = useOwnContact();
  const workplace = useLoad(AuthService.getInstance().getStoreName);
  // Holds changed fields only. A field that the user empties is stored as an empty string, so the
  // profile's value does not return.
  const [entered, setEntered] = useState<Partial<ConsultingInquiryRecord>>({});
  const { sendAndThank, ...thanks } = useThankYou(kelvoInquery);
  // The effect does nothing but return its cleanup, which closes the picker when the screen goes.
  useEffect(() => WheelPicker.hide, []);

  // What the user has entered lies over the profile, however late that comes.
  const inqueryInfo: ConsultingInquiryRecord = {
    ...emptyInquiry,
    your_workplace: workplace.value ?? '',
    your_name: contact.name,
    your_email: contact.email,
    tel_yournumber: contact.phone,
    ...entered,
  };
  // A name of nothing but dots becomes empty here and so blocks sending.
  const inquiry = { ...inqueryInfo, your_name: withoutVowelDots(inqueryInfo.your_name) };
  // The profile's own address is not doubted.
  const isValidEmail = entered.your_email === undefined || new CheckEmail(entered.your_email).check();

  const enter = (change: Partial<ConsultingInquiryRecord>) => setEntered((earlier) => ({ ...earlier, ...change }));
  const onSelectStoreScale = () =>
    WheelPicker.show({
      columns: [businessSizes],
      selected: [inqueryInfo.menu_scale],
      hasDimLayer: true,
      onConfirm: ({ texts: [menu_scale] }) => enter({ menu_scale }),
    });

  return {
    inqueryInfo,
    isComplete: canSend(inquiry, isValidEmail),
    enter,
    onSelectStoreScale,
    onSubmit: () => sendAndThank(inquiry),
    ...thanks,
  };
}
