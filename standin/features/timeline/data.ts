import type { SharedWorld } from '../../data/world';

export type TimelineData = object;

export function createTimelineData(_shared: SharedWorld): TimelineData {
  return {};
}
