/** Every endpoint that is played, by the back end it belongs to. */
import type { BackEnds, Endpoint } from '../endpoint';
import { attendanceBackEnds } from '../features/attendance/endpoints';
import { dashboardBackEnds } from '../features/dashboard/endpoints';
import { expenseBackEnds } from '../features/expense/endpoints';
import { payrollBackEnds } from '../features/payroll/endpoints';
import { salesBackEnds } from '../features/sales/endpoints';
import { scheduleBackEnds } from '../features/schedules/endpoints';
import { staffBackEnds } from '../features/staff/endpoints';
import { timelineBackEnds } from '../features/timeline/endpoints';
import { workplaceBackEnds } from '../features/workplaces/endpoints';
import { blogEndpoints } from './blog';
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

/** What the clients of `api/clients` share; a feature's own stand in its folder. */
const sharedBackEnds: BackEnds = {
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
  web: blogEndpoints,
};

/**
 * A feature's endpoints are played only if its back ends stand in this list. The order carries
 * over into the result of `endpointsOf`: the shared endpoints come first, then those of the
 * features in the order given here.
 */
const all = [
  sharedBackEnds,
  workplaceBackEnds,
  staffBackEnds,
  attendanceBackEnds,
  scheduleBackEnds,
  payrollBackEnds,
  dashboardBackEnds,
  timelineBackEnds,
  salesBackEnds,
  expenseBackEnds,
];

/**
 * Gathers one back end's endpoints across all entries. An entry that has none under this name adds
 * nothing, so a feature need only list the back ends it touches. The name may be any text, which
 * is why it is cast; an unknown one gives an empty list, not an error. For `web` the blog's
 * endpoints lead, followed by what the features add. Nothing is merged: if two entries hold the
 * same method and path, both stay in the list.
 */
export function endpointsOf(backEnd: string): Endpoint[] {
  return all.flatMap((backEnds) => backEnds[backEnd as keyof BackEnds] ?? []);
}
