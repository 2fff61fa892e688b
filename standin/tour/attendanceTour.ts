/*
 * Holds an empty table of rows, typed by the attendance scenes.
 */
import type { attendanceScenes } from '#/app/scenes/attendanceScenes';
import type { TourRows } from './tourRow';

export const attendanceTour: TourRows<typeof attendanceScenes> = {};
