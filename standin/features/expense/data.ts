import type { SharedWorld } from '../../data/world';

export type ExpenseData = object;

export function createExpenseData(_shared: SharedWorld): ExpenseData {
  return {};
}
