/*
 * Holds an empty table of rows, typed by the payroll scenes.
 */
import type { payrollScenes } from '#/app/scenes/payrollScenes';
import type { TourRows } from './tourRow';

export const payrollTour: TourRows<typeof payrollScenes> = {};
