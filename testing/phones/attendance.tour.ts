/*
 * Registers the phone tests for the stops chosen for `attendance`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('attendance');
