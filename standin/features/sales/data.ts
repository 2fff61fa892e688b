import type { SharedWorld } from '../../data/world';

export type SalesData = object;

export function createSalesData(_shared: SharedWorld): SalesData {
  return {};
}
