/*
 * Holds an empty table of rows, typed by the dashboard scenes.
 */
import type { dashboardScenes } from '#/app/scenes/dashboardScenes';
import type { TourRows } from './tourRow';

export const dashboardTour: TourRows<typeof dashboardScenes> = {};
