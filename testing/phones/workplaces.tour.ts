/*
 * Registers the phone tests for the stops chosen for `workplaces`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('workplaces');
