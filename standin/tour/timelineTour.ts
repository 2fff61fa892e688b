/*
 * Holds no rows, which type-checks only while no timeline scene has a `screen`, since `TourRows`
 * demands a row for each that does.
 */
import type { timelineScenes } from '#/app/scenes/timelineScenes';
import type { TourRows } from './tourRow';

export const timelineTour: TourRows<typeof timelineScenes> = {};
