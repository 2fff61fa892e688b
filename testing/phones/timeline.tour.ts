/*
 * Registers the phone tests for the stops chosen for `timeline`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('timeline');
