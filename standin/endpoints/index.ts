/** Every endpoint that is played, by the back end it belongs to. */
import type { Endpoint } from '../endpoint';
import { dashboardEndpoints } from './dashboard';
import { deviceEndpoints } from './devices';
import { joiningEndpoints } from './joining';
import { managerEndpoints } from './managers';
import { payrollLinkEndpoints } from './payrollLinks';
import { payRunEndpoints } from './payRuns';
import { profileEndpoints } from './profile';
import { salesEndpoints } from './sales';
import { settingEndpoints } from './settings';
import { staffEndpoints } from './staff';
import { staffPayEndpoints } from './staffPay';
import { storeEndpoints } from './stores';
import { userEndpoints } from './user';
import { withholdingEndpoints } from './withholding';
import { workplaceCreationEndpoints } from './workplaceCreation';
import { workRecordEndpoints } from './workRecords';

export const endpoints: Record<string, Endpoint[]> = {
  main: [
    ...userEndpoints,
    ...storeEndpoints,
    ...dashboardEndpoints,
    ...profileEndpoints,
    ...managerEndpoints,
    ...settingEndpoints,
    ...deviceEndpoints,
    ...staffEndpoints,
    ...joiningEndpoints,
    ...workRecordEndpoints,
    ...workplaceCreationEndpoints,
    ...salesEndpoints,
  ],
  payroll: [...payrollLinkEndpoints, ...payRunEndpoints, ...withholdingEndpoints, ...staffPayEndpoints],
  expense: [],
  sales: [],
  bank: [],
};
