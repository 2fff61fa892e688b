/*
 * Gives payroll an empty data object and ignores the shared world.
 */
import type { SharedWorld } from '../../data/world';

export type PayrollData = object;

export function createPayrollData(_shared: SharedWorld): PayrollData {
  return {};
}
