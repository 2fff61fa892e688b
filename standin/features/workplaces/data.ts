import type { SharedWorld } from '../../data/world';

export type WorkplaceData = object;

export function createWorkplaceData(_shared: SharedWorld): WorkplaceData {
  return {};
}
