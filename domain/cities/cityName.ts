/*
 * Joins a city's name, state and country code, skipping empty parts.
 */
import type { City } from '#/api/clients/cities';

export const cityName = ({ region_name, state, country_code }: City) =>
  [region_name, state, country_code].filter(Boolean).join(', ');
