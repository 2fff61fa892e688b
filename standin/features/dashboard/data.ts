import type { SharedWorld } from '../../data/world';

export type DashboardData = object;

export function createDashboardData(_shared: SharedWorld): DashboardData {
  return {};
}
