/*
 * Keeps the fields of the creation form, loads the regions for its first picker and sends the
 * finished record. Creating the workplace yields a `store_db_id`, which `registerAtHome` then uses
 * to make the user its owner. Loading and registering have separate sending states, joined only
 * for the spinner.
 */
import { useState } from 'react';
import type { Id } from '#/api/clients/endpoint';
import { create } from '#/api/clients/workplaceCreation';
import { directPost } from '#/api/directPost';
import { messageOf } from '#/api/failure';
import { domesticCountryCode } from '#/core/configuration';
import { listOf, required } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import {
  showPickerOfAddress1,
  showPickerOfAddress2,
  type ChosenRegion,
  type RegionEntry,
} from '#/domain/address/regionWheels';
import { tell } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { useRegistration } from '../registration/useRegistration';

const shortestContact = 8;

/**
 * A refusal arrives as an ordinary answer with another `return_code`, so it is turned into an
 * error here. Without that, `listOf` would be given the missing list and the refusal would look
 * like a country without regions.
 */
async function loadRegions(): Promise<RegionEntry[]> {
  const { return_code, return_message, locationList } = await directPost<{ locationList: RegionEntry[] }>(
    '/api/v3/store/loadingLocation',
    { country_code: domesticCountryCode },
  );
  if (return_code !== 200) throw new Error(return_message || strings.invalidAttempt);
  return listOf(locationList);
}

/** The form for a workplace in Korea that the service does not know yet. */
export function useStoreCreation(groupId?: Id) {
  const [storeName, setStoreName] = useState('');
  const [storeContact, setStoreContact] = useState('');
  const [region, setRegion] = useState<ChosenRegion>({});
  const [address3, setAddress3] = useState('');
  const regions = useSending();
  const { isRegistering, registerAtHome } = useRegistration('form');

  const { main, sub } = region;
  // The contact is measured in characters: seven are too few, eight will do. Both regions must be
  // chosen and no text may be empty.
  const isAllFormValid = Boolean(storeName && storeContact.length >= shortestContact && main && sub && address3);

  // The regions are requested at each press, and the picker opens only once they are there. A
  // failure is told to the user, and the region chosen before stays.
  const chooseAddress1 = async () => {
    const outcome = await regions.send(loadRegions);
    if (outcome.status === 'done') showPickerOfAddress1(outcome.result, region, setRegion);
    if (outcome.status === 'failed') await tell(messageOf(outcome.reason));
  };

  const onPressCreation = () => {
    // `isAllFormValid` already covers the regions, but as a plain boolean it does not narrow their
    // types for the record below.
    if (!isAllFormValid || !main || !sub) return;
    const record = {
      city_code: main.city_code,
      city_name: main.region_name,
      country_code: domesticCountryCode,
      detail_name: sub.region_name,
      detail_code: sub.city_detail_code,
      tel: storeContact,
      name: storeName,
      detail_address: address3,
    };
    // The region wheel may still be open when the button is pressed.
    WheelPicker.hide();
    // Creation runs as the `find` of the registration, within the same sending, so one press
    // covers both calls.
    void registerAtHome('create_store', groupId, ({ step }) =>
      step('create', record, async () => required((await create(record)).store_db_id)),
    );
  };

  return {
    storeName,
    storeContact,
    address1: main?.region_name ?? strings.regionMainCategory,
    address2: sub?.region_name ?? strings.regionSubCategory,
    address3,
    isAllFormValid,
    isSpinnerShow: regions.isSending || isRegistering,
    setStoreName,
    setStoreContact,
    setAddress3,
    chooseAddress1: () => void chooseAddress1(),
    chooseAddress2: () => showPickerOfAddress2(region, setRegion),
    onPressCreation,
  };
}
