import type { Measurement } from './measure';

export const scheduleBench: Measurement[] = [];
