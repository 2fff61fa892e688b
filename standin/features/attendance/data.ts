import type { SharedWorld } from '../../data/world';

export type AttendanceData = object;

export function createAttendanceData(_shared: SharedWorld): AttendanceData {
  return {};
}
