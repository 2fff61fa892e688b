/*
 * An empty list, so running this subject measures nothing.
 */
import type { Measurement } from './measure';

export const dashboardBench: Measurement[] = [];
