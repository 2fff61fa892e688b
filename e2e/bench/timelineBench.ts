/*
 * Holds the timeline's list of measurements, which is exported empty.
 */
import type { Measurement } from './measure';

export const timelineBench: Measurement[] = [];
