import { useRef, useState } from 'react';
import type { City } from '#/api/clients/cities';
import { addressAt } from '#/api/clients/geocoding';
import { ignoreFailure } from '#/core/failures';
import { strings } from '#/core/texts/strings';
import { cityName } from '#/domain/cities/cityName';
import { findPosition } from '#/domain/cities/findPosition';
import { useCitySearch } from '#/domain/cities/useCitySearch';
import { areaNameOf } from './placeAddress';

/** Where places are looked for: in a city, or around the device. */
export type SearchArea = City & { viewCityText: string; useCurrentLocation: boolean };

const isSameSpot = (one: City, other: City) => one.latitude === other.latitude || one.longitude === other.longitude;

/** The city field of the place search. `afterChangeSearchText` hears of each change of its text, and of each new area. */
export function useSearchArea(afterChangeSearchText: (isNewArea: boolean) => void) {
  const [text, setText] = useState('');
  const [area, setArea] = useState<SearchArea>();
  /** The field shows an area that was taken, not what the user types. */
  const [isTaken, setIsTaken] = useState(false);
  const [isLocating, setIsLocating] = useState(false);
  const { cities, changeText } = useCitySearch();
  // A position can be long in coming, and must not take the place of what was typed or chosen meanwhile.
  const turn = useRef(0);

  const show = (shown: string, taken?: SearchArea) => {
    turn.current += 1;
    setIsLocating(false);
    setText(shown);
    setIsTaken(taken !== undefined);
    if (taken) setArea(taken);
    afterChangeSearchText(taken !== undefined);
  };

  const type = (typed: string) => {
    show(typed);
    changeText(typed);
  };

  const locate = async () => {
    const mine = (turn.current += 1);
    setIsLocating(true);
    const coords = await findPosition();
    const address = coords && (await addressAt(coords).catch(ignoreFailure));
    if (mine !== turn.current) return;
    if (!coords) return setIsLocating(false);
    const name = areaNameOf(address) || strings.currentLocation;
    const { latitude, longitude } = coords;
    show(name, { region_name: name, latitude, longitude, viewCityText: name, useCurrentLocation: true });
  };

  const isPositionUsed = isTaken && area?.useCurrentLocation === true;
  return {
    text,
    /** Nothing while the field's text is not that of the area. */
    area: area?.viewCityText === text ? area : undefined,
    resultList: isTaken ? undefined : cities?.filter((city) => !area || !isSameSpot(city, area)),
    isPositionUsed,
    isLocating,
    type,
    focus: () => isPositionUsed && type(''),
    choose: (city: City) => show(cityName(city), { ...city, viewCityText: cityName(city), useCurrentLocation: false }),
    locate: () => void locate(),
  };
}
