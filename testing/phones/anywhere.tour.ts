/*
 * Registers the phone tests for the stops chosen for `anywhere`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('anywhere');
