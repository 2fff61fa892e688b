import type { Measurement } from './measure';

export const documentsBench: Measurement[] = [];
