/*
 * Holds the state of the workplace search and turns the user's choices into calls. A name and a
 * region lead to a search, and a chosen workplace to a registration, with a question in between if
 * it already has owners. Searching and loading the regions are tracked apart, and either one shows
 * the spinner.
 */
import { useState } from 'react';
import type { Id } from '#/api/clients/endpoint';
import { loadingLocation } from '#/api/clients/store';
import { domesticCountryCode } from '#/core/configuration';
import { listOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { showPickerOfAddress1, showPickerOfAddress2, type ChosenRegion } from '#/domain/address/regionWheels';
import { useSending } from '#/ui/loading/useSending';
import { useNewestSearch } from '../registration/useNewestSearch';
import { useRegistration } from '../registration/useRegistration';
import { findStores, type StoreSearchItem } from './findStores';

/** Finds a workplace in Korea by region and name, and makes the user its owner. */
export function useStoreSearch(groupId?: Id) {
  const [text, setText] = useState('');
  const [region, setRegion] = useState<ChosenRegion>({});
  /** The workplace whose owners are shown. It stays while the dialog moves away. */
  const [duplicate, setDuplicate] = useState<StoreSearchItem>();
  const [isModalVisible, setIsModalVisible] = useState(false);
  const { found, isSearching, search } = useNewestSearch<StoreSearchItem[]>();
  const regions = useSending();
  const { registerAtHome } = useRegistration('search');

  const searchIn = (where: ChosenRegion) => {
    // Without a name nothing is sent, even when the region changes.
    if (text) search(() => findStores(text, where));
  };

  const chooseRegion = (chosen: ChosenRegion) => {
    setRegion(chosen);
    // Passes the new region on directly: `region` keeps the old value until the next render, so a
    // search that read it would look in the wrong place.
    searchIn(chosen);
  };

  const chooseAddress1 = () =>
    regions.send(async () => {
      const { locationList } = await loadingLocation({ country_code: domesticCountryCode });
      // Put ahead of the server's regions, this entry lets the user widen a search again. It has
      // no sub-regions to choose from.
      const everywhere = { region_name: strings.allRegions, city_code: '0', detail: [] };
      showPickerOfAddress1([everywhere, ...listOf(locationList)], region, chooseRegion);
    });

  const register = ({ store_db_id }: StoreSearchItem) =>
    registerAtHome('select_store', groupId, async () => {
      // The id is stored before it is handed back; if storing fails, `registerAtHome` gets a
      // rejection instead of an id.
      await AuthService.getInstance().setStoreDbId(store_db_id);
      return store_db_id;
    });

  const chooseStore = (store: StoreSearchItem) => {
    // With no owners there is nothing to ask. With one or more, registering waits for
    // `registerDuplicate`.
    if (listOf(store.already_resister_stores).length === 0) return void register(store);
    setDuplicate(store);
    setIsModalVisible(true);
  };

  return {
    text,
    address1: region.main?.region_name ?? strings.allRegions,
    address2: region.sub?.region_name ?? strings.regionSubCategory,
    /** Nothing before the first search. */
    stores: found,
    isSpinnerShow: isSearching || regions.isSending,
    duplicate,
    isModalVisible,
    setText,
    onPressButton: () => searchIn(region),
    chooseAddress1: () => void chooseAddress1(),
    chooseAddress2: () => showPickerOfAddress2(region, chooseRegion),
    chooseStore,
    closeModal: () => setIsModalVisible(false),
    registerDuplicate() {
      setIsModalVisible(false);
      if (duplicate) void register(duplicate);
    },
  };
}
