/** Every endpoint that is played, by the back end it belongs to. */
import type { Endpoint } from '../endpoint';
import { userEndpoints } from './user';

export const endpoints: Record<string, Endpoint[]> = {
  main: [...userEndpoints],
  payroll: [],
  expense: [],
  sales: [],
  bank: [],
};
