/*
 * Joins the policy and set-up endpoints into the main back end, with the geocoder as the web one.
 */
import type { BackEnds } from '../../endpoint';
import { geocoderEndpoints } from './geocoder';
import { policyEndpoints } from './policyEndpoints';
import { setUpEndpoints } from './setUpEndpoints';

export const workplaceBackEnds: BackEnds = { main: [...policyEndpoints, ...setUpEndpoints], web: geocoderEndpoints };
