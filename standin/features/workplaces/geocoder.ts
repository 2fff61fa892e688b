/** The map service's geocoder: it knows the played cities, and nothing between them. */
import { cities } from '../../data/geography';
import { open } from '../../endpoint';

export const geocoderEndpoints = [
  open('GET', '/geocode', ({ query }) => {
    // A missing or malformed `latlng` becomes NaN, and no comparison with NaN holds, so it ends in
    // `ZERO_RESULTS`.
    const [latitude = NaN, longitude = NaN] = String(query.get('latlng')).split(',').map(Number);
    // Distance in plain degrees, first match wins: a point 0.3 off both ways is 0.42 away and
    // still belongs to the city.
    const city = cities.find((one) => Math.hypot(one.latitude - latitude, one.longitude - longitude) < 0.5);
    if (!city) return { status: 'ZERO_RESULTS', results: [] };
    const address_components = [
      { long_name: city.region_name, short_name: city.region_name, types: ['locality', 'political'] },
      { long_name: city.country_code, short_name: city.country_code, types: ['country', 'political'] },
    ];
    return { status: 'OK', results: [{ address_components, formatted_address: city.region_name }] };
  }),
];
