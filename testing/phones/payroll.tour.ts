/*
 * Registers the phone tests for the stops chosen for `payroll`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('payroll');
