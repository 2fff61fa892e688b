/** The address of a position, from the map service's geocoder. */
import { fetchOutsideText } from '#/api/outsideWeb';
import { readJson } from '#/api/readJson';
import { GEOCODING_URL } from '#/core/configuration';
import { geocoderKey } from '#/platform/geocoder';
import type { AddressComponent } from './store';

export interface GeocodedAddress {
  address_components?: AddressComponent[];
  formatted_address?: string;
}

interface Position {
  latitude: number;
  longitude: number;
}

/** Nothing where it knows no address. Rejects without an alert. */
export async function addressAt({ latitude, longitude }: Position): Promise<GeocodedAddress | undefined> {
  const query = `latlng=${latitude},${longitude}&key=${encodeURIComponent(geocoderKey())}`;
  const text = await fetchOutsideText(`${GEOCODING_URL}?${query}`);
  const reply = readJson(text) as { status?: string; results?: GeocodedAddress[] } | null;
  return reply?.status === 'OK' ? reply.results?.[0] : undefined;
}
