import type { SharedWorld } from '../../data/world';

/** Each under the workplace's id. */
export interface DashboardData {
  /** Visits of the public page on the last days, today last. */
  visits: Record<string, number[]>;
  /** What only the host's screens deal with: staff who ask for a time to be entered, and shifts that were too short. */
  timeRequests: Record<string, { user_id: number }[]>;
  shortShifts: Record<string, number>;
}

export function createDashboardData(_shared: SharedWorld): DashboardData {
  return {
    visits: { 101: [12, 18, 15, 31, 44, 26, 22, 35, 28, 42] },
    timeRequests: { 101: [{ user_id: 2002 }, { user_id: 2003 }] },
    shortShifts: { 101: 1 },
  };
}
