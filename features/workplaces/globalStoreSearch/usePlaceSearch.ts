/*
 * Joins the two steps of the search and the registration that follows. `useSearchArea` supplies
 * the area, `findPlaces` asks for the businesses in it, and a pressed result is looked up in
 * detail and turned into a registration. `found` stays undefined until a search has been answered,
 * which keeps "not searched yet" apart from "nothing found".
 */
import { useState } from 'react';
import { findStoreByGoogle, findStoreDetailByGoogle, type PlaceSearchItem } from '#/api/clients/store';
import { ignoreFailure } from '#/core/failures';
import { listOf } from '#/core/serverValues';
import { useNewestSearch } from '../registration/useNewestSearch';
import { useRegistration } from '../registration/useRegistration';
import { registrationOf } from './placeAddress';
import { useSearchArea, type SearchArea } from './useSearchArea';

/** No lists at all when nothing was found or the search has failed. */
async function findPlaces(area: SearchArea, text: string): Promise<PlaceSearchItem[][]> {
  // An empty name is answered without a request, and counts as a search that found nothing.
  if (!text) return [];
  const { latitude, longitude, city_code, country_code, city_detail_code } = area;
  // An area around the device is told by its coordinates, a chosen city by its codes.
  const where = area.useCurrentLocation
    ? { latitude, longitude }
    : { city_code, country_code, detail_code: city_detail_code };
  const reply = await findStoreByGoogle({ ...where, store_name: text.trim() }).catch(ignoreFailure);
  return listOf(reply?.entities);
}

/** Finds a business abroad, first its city and then its name, and registers it as a workplace. */
export function usePlaceSearch() {
  const [text, setText] = useState('');
  const [pressedId, setPressedId] = useState<string>();
  const { found, isSearching, search, forget } = useNewestSearch<PlaceSearchItem[][]>();
  const { isRegistering, registerAbroad } = useRegistration('search');
  // Each change of the city field drops the found places, which belong to the area before. The
  // typed name goes only when a new area is taken.
  const city = useSearchArea((isNewArea) => {
    if (isNewArea) setText('');
    forget();
  });
  const { area } = city;

  const onPressStoreCard = ({ place_id }: PlaceSearchItem) =>
    void registerAbroad(async () => {
      setPressedId(place_id);
      const { entities } = await findStoreDetailByGoogle({ place_id });
      return registrationOf(place_id, entities?.[0]);
    });

  return {
    city,
    text,
    searched: found !== undefined,
    places: listOf(found?.[0]),
    hasNoResult: found?.length === 0,
    pressedId,
    isSpinnerShow: isSearching || isRegistering,
    setText,
    // There is no area while the city field holds unfinished text, and the press then does
    // nothing.
    onPressButton: () => area && search(() => findPlaces(area, text)),
    onPressStoreCard,
  };
}
