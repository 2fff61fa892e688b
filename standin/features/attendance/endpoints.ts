import type { BackEnds } from '../../endpoint';
import { staffPeriodEndpoints } from './staffPeriods';

export const attendanceBackEnds: BackEnds = { main: [...staffPeriodEndpoints] };
