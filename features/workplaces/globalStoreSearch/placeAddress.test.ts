/*
 * Checks how the parts of an address become a registration and the name of an area, using one
 * address whose parts run from the smallest to the largest.
 */
import { UnreadableReply } from '#/core/serverValues';
import { areaNameOf, registrationOf } from './placeAddress';

/**
 * Long and short names are given separately because both are used: the state is registered as "New
 * York" but shown as "NY".
 */
const part = (long_name: string, short_name: string, ...types: string[]) => ({ long_name, short_name, types });
/**
 * The neighbourhood stands before Brooklyn and is political too, but its type is not among the
 * wanted ones, so it must not become `detail_name`.
 */
const address_components = [
  part('12', '12', 'street_number'),
  part('Juniper Street', 'Juniper St', 'route'),
  part('Dumbo', 'Dumbo', 'neighborhood', 'political'),
  part('Brooklyn', 'Brooklyn', 'sublocality_level_1', 'political'),
  part('New York', 'NY', 'administrative_area_level_1', 'political'),
  part('United States', 'US', 'country', 'political'),
  part('11201', '11201', 'postal_code'),
];

it('takes city, state and street from the parts of an address', () => {
  const detail = { name: 'Juniper', address_components, international_phone_number: '+1 212-555-0110' };
  expect(registrationOf('p1', detail)).toMatchObject({
    country_code: 'US',
    store_phone: '12125550110',
    city_name: 'New York',
    detail_name: 'Brooklyn',
    detail_address: '12 Juniper St',
    postal_code: '11201',
    latitude: null,
  });
  expect(() => registrationOf('p1', { name: 'Juniper' })).toThrow(UnreadableReply);
});

it.each([
  [{ address_components, formatted_address: '12 Juniper St' }, 'Brooklyn, NY, US'],
  [{ address_components: [], formatted_address: 'Atlantic Ocean' }, 'Atlantic Ocean'],
  [undefined, ''],
])('names the area of a position', (address, name) => expect(areaNameOf(address)).toBe(name));
