/*
 * Registers the phone tests for the stops chosen for `schedule`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('schedule');
