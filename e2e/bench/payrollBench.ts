import type { Measurement } from './measure';

export const payrollBench: Measurement[] = [];
