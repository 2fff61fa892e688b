import type { Measurement } from './measure';

export const expenseBench: Measurement[] = [];
