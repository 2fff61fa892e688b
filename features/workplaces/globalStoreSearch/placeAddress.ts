/** Reads the parts of an address as the place search and the geocoder give them. */
import type { GeocodedAddress } from '#/api/clients/geocoding';
import type { AddressComponent, PlaceDetail } from '#/api/clients/store';
import type { GlobalRegistration } from '#/api/clients/workplaceCreation';
import { digitsOf } from '#/core/digitsOf';
import { listOf, recordsOf, textOf } from '#/core/serverValues';

const areaTypes = ['sublocality_level_1', 'locality', ...[4, 3, 2, 1].map((n) => `administrative_area_level_${n}`)];

const is = ({ types }: AddressComponent, ...wanted: string[]) => wanted.some((type) => types?.includes(type));

/** From the smallest area to the largest. */
const areasOf = (components: AddressComponent[], types: string[]) =>
  components.filter((component) => is(component, 'political') && is(component, ...types));

const shortNames = (components: AddressComponent[]) => components.map(({ short_name }) => textOf(short_name));

/** A place without the parts of its address cannot be registered. */
export function registrationOf(google_place_id: string, detail: PlaceDetail | undefined): GlobalRegistration {
  const components = recordsOf(detail?.address_components);
  const areas = areasOf(components, areaTypes);
  const first = (type: string) => components.find((component) => is(component, type));
  return {
    country_code: textOf(first('country')?.short_name),
    store_name: textOf(detail?.name),
    store_phone: digitsOf(textOf(detail?.international_phone_number)),
    city_name: textOf(areas.at(-1)?.long_name),
    detail_name: textOf(areas[0]?.long_name),
    detail_address: shortNames(components.filter((part) => !is(part, 'political', 'postal_code'))).join(' '),
    detail_address2: '',
    postal_code: textOf(first('postal_code')?.long_name),
    google_place_id,
    latitude: detail?.geometry?.location?.lat ?? null,
    longitude: detail?.geometry?.location?.lng ?? null,
  };
}

/** What to call the area that an address lies in; empty when nothing is known of it. */
export function areaNameOf(address: GeocodedAddress | undefined): string {
  const areas = areasOf(listOf(address?.address_components), [...areaTypes, 'country']);
  return shortNames(areas).join(', ') || textOf(address?.formatted_address);
}
