/*
 * Registers the phone tests for the stops chosen for `sales`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('sales');
