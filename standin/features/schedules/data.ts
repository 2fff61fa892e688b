import type { SharedWorld } from '../../data/world';

export type ScheduleData = object;

export function createScheduleData(_shared: SharedWorld): ScheduleData {
  return {};
}
