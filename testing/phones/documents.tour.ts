/*
 * Registers the phone tests for the stops chosen for `documents`.
 */
import { tourOnPhone } from './tourOnPhone';

tourOnPhone('documents');
