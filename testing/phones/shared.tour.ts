/*
 * Registers the phone tests for the stops chosen for `shared`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('shared');
