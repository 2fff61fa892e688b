/*
 * Registers the phone tests for the stops chosen for `staff`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('staff');
