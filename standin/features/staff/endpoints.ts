/*
 * Sorts the staff endpoints into two back ends: contracts, reports and variables under main, the
 * contract files under web.
 */
import type { BackEnds } from '../../endpoint';
import { contractEndpoints, contractFiles } from './contractEndpoints';
import { reportEndpoints } from './reportEndpoints';
import { variableEndpoints } from './variableEndpoints';

export const staffBackEnds: BackEnds = {
  main: [...contractEndpoints, ...reportEndpoints, ...variableEndpoints],
  web: contractFiles,
};
