/*
 * Groups payroll's endpoint lists under the back ends main, payroll and web.
 */
import type { BackEnds } from '../../endpoint';
import { accountantEndpoints } from './accountantEndpoints';
import { bankPageEndpoints, workLogEndpoints } from './outsideSteps';

export const payrollBackEnds: BackEnds = {
  main: accountantEndpoints,
  payroll: workLogEndpoints,
  web: bankPageEndpoints,
};
