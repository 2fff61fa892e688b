/*
 * Registers the phone tests for the stops chosen for `schedules`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('schedules');
