/** Finds cities anywhere in the world by name. */
import { createHttpClient } from '#/api/httpClient';

export interface City {
  region_name: string;
  state?: string;
  country_code?: string;
  countryName?: string;
  city_code?: number;
  city_detail_code?: number;
  latitude?: number;
  longitude?: number;
}

const path = '/api/v3/store/getSearchCityInfo';

/** Fails without an alert: the next letter typed asks again. */
export async function searchCities(name: string, signal: AbortSignal): Promise<City[]> {
  const params = { region_name: name };
  const client = await createHttpClient(path, 'post', params);
  const { body } = await client.send({ method: 'post', path, params, signal });
  const { cityInfoList } = body as { cityInfoList?: City[] };
  if (!Array.isArray(cityInfoList)) throw new Error('The reply holds no cities');
  return cityInfoList;
}
