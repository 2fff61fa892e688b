/*
 * Registers the phone tests for the stops chosen for `workplace`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('workplace');
