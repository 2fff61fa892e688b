/*
 * Gathers the payroll measurements into one list, for now just `passcodeBench`.
 */
import type { Measurement } from './measure';
import { passcodeBench } from './passcodeBench';

export const payrollBench: Measurement[] = [passcodeBench];
