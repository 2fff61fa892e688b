/** Countries, regions and places: the part of the world that the played back ends know. */
import type { CountryInfo } from '#/core/country';
import type { PlaceDetail, Region } from '#/api/clients/store';

/**
 * Calling codes stay text because one country can have several, separated by commas, as the
 * Dominican Republic does. Each row needs all three values: the `!` marks only quiet the type
 * checker and would let a gap through as undefined.
 */
export const countries: CountryInfo[] = [
  ['KR', 'South Korea', '82'],
  ['US', 'United States', '1'],
  ['CA', 'Canada', '1'],
  ['DO', 'Dominican Republic', '1-809,1-829,1-849'],
  ['JP', 'Japan', '81'],
  ['CN', 'China', '86'],
  ['ES', 'Spain', '34'],
  ['TH', 'Thailand', '66'],
  ['ID', 'Indonesia', '62'],
  ['VN', 'Vietnam', '84'],
  ['GB', 'United Kingdom', '44'],
  ['DE', 'Germany', '49'],
].map(([country_code, country_name, country_phone_code]) => ({
  country_code: country_code!,
  country_name: country_name!,
  country_phone_code: country_phone_code!,
}));

/**
 * Splits `parts` at spaces, so no name may contain one. The detail code comes from the position:
 * the second part of city 21 gets 21 * 100 + 1 + 1 = 2102. New names belong at the end, or the
 * codes of those behind them shift.
 */
const region = (region_name: string, city_code: number, parts: string): Region => ({
  region_name,
  city_code,
  detail: parts.split(' ').map((name, index) => ({ region_name: name, city_detail_code: city_code * 100 + index + 1 })),
});

export const regions: Region[] = [
  region('서울특별시', 11, '강남구 마포구 성동구 송파구 영등포구 종로구'),
  region('부산광역시', 21, '해운대구 수영구 부산진구'),
  region('인천광역시', 23, '연수구 남동구 부평구'),
  region('경기도', 31, '성남시 수원시 고양시 용인시'),
  region('제주특별자치도', 39, '제주시 서귀포시'),
];

export interface City {
  region_name: string;
  state: string;
  country_code: string;
  city_code: number;
  city_detail_code: number;
  latitude: number;
  longitude: number;
}

/**
 * `as const` keeps each row a tuple, so that names come out as strings and coordinates as numbers.
 * Codes follow the order, from 700 and 70000 for New York to 709 and 70009 for Madrid, clear of
 * those in `regions`.
 */
export const cities: City[] = (
  [
    ['New York', 'NY', 'US', 40.71, -74.01],
    ['New Orleans', 'LA', 'US', 29.95, -90.07],
    ['Newport', 'RI', 'US', 41.49, -71.31],
    ['Los Angeles', 'CA', 'US', 34.05, -118.24],
    ['Toronto', 'ON', 'CA', 43.65, -79.38],
    ['Tokyo', '', 'JP', 35.68, 139.69],
    ['Seoul', '', 'KR', 37.57, 126.98],
    ['Bangkok', '', 'TH', 13.76, 100.5],
    ['Jakarta', '', 'ID', -6.21, 106.85],
    ['Madrid', '', 'ES', 40.42, -3.7],
  ] as const
).map(([region_name, state, country_code, latitude, longitude], index) => ({
  region_name,
  state,
  country_code,
  city_code: 700 + index,
  city_detail_code: 70_000 + index,
  latitude,
  longitude,
}));

export interface Place extends Required<PlaceDetail> {
  place_id: string;
  formatted_address: string;
}

/**
 * The address is given twice, as one line and in components, and both use the same index so that
 * they agree: the second place is at number 13 with postal code 10001. An eleventh entry would get
 * a postal code of six digits.
 */
export const places: Place[] = [
  'Juniper Street Bakery',
  'Juniper Coffee',
  'Harbor Light Diner',
  'Corner Flower Shop',
].map((name, index) => ({
  place_id: `place-${index + 1}`,
  name,
  formatted_address: `${12 + index} Juniper Street, New York, NY 1000${index}, USA`,
  address_components: [
    { long_name: String(12 + index), short_name: String(12 + index), types: ['street_number'] },
    { long_name: 'Juniper Street', short_name: 'Juniper St', types: ['route'] },
    { long_name: 'New York', short_name: 'New York', types: ['locality', 'political'] },
    { long_name: 'New York', short_name: 'NY', types: ['administrative_area_level_1', 'political'] },
    { long_name: 'United States', short_name: 'US', types: ['country', 'political'] },
    { long_name: `1000${index}`, short_name: `1000${index}`, types: ['postal_code'] },
  ],
  international_phone_number: `+1 212-555-01${10 + index}`,
  geometry: { location: { lat: 40.71 + index / 100, lng: -74.01 } },
}));
