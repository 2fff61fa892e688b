/*
 * An empty list of the shared type: nothing is measured here.
 */
import type { Measurement } from './measure';

export const salesBench: Measurement[] = [];
