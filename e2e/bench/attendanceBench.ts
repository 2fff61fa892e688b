import type { Measurement } from './measure';

export const attendanceBench: Measurement[] = [];
