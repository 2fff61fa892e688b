import type { SharedWorld } from '../../data/world';

export type ReportRows = (string | number)[][];

export interface AttendanceData {
  /** The spreadsheets that were ordered, by the id in their address. */
  reports: Record<string, ReportRows>;
}

export function createAttendanceData(_shared: SharedWorld): AttendanceData {
  return { reports: {} };
}
