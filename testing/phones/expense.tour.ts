/*
 * Registers the phone tests for the stops chosen for `expense`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('expense');
