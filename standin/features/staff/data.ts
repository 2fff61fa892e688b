import type { SharedWorld } from '../../data/world';

export type StaffData = object;

export function createStaffData(_shared: SharedWorld): StaffData {
  return {};
}
