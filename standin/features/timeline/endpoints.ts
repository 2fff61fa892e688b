/*
 * Joins the timeline's endpoints into two back ends: posts and comments under main, and pictures,
 * linked pages and the address search under web.
 */
import type { BackEnds } from '../../endpoint';
import { commentEndpoints } from './commentEndpoints';
import { geocoderEndpoints } from './geocoder';
import { linkedPageEndpoints } from './linkedPages';
import { pictureEndpoints } from './pictures';
import { postEndpoints } from './postEndpoints';

export const timelineBackEnds: BackEnds = {
  main: [...postEndpoints, ...commentEndpoints],
  web: [...pictureEndpoints, ...linkedPageEndpoints, ...geocoderEndpoints],
};
