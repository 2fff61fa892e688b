/*
 * Sorts the attendance answers by back end: periods and orders on the main one, finished
 * spreadsheets on the web one.
 */
import type { BackEnds } from '../../endpoint';
import { orderReport, serveReport } from './reports';
import { staffPeriodEndpoints } from './staffPeriods';

export const attendanceBackEnds: BackEnds = { main: [...staffPeriodEndpoints, orderReport], web: [serveReport] };
