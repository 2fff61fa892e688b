import type { SharedWorld } from '../../data/world';

export interface TimelineData {
  /** How many posts the user has not seen yet, under the workplace's id. */
  newPosts: Record<string, number>;
}

export function createTimelineData(_shared: SharedWorld): TimelineData {
  return { newPosts: { 101: 2 } };
}
