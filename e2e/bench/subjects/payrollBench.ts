/*
 * Joins the pay run measurements and the passcode measurement into one list.
 */
import type { Measurement } from '../measure';
import { passcodeBench } from './passcodeBench';
import { payRunBench } from './payRunBench';

export const payrollBench: Measurement[] = [...payRunBench, passcodeBench];
