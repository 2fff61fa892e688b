/*
 * Registers the phone tests for the stops chosen for `dashboard`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('dashboard');
