/*
 * Holds an empty table of rows, typed by the expense scenes.
 */
import type { expenseScenes } from '#/app/scenes/expenseScenes';
import type { TourRows } from './tourRow';

export const expenseTour: TourRows<typeof expenseScenes> = {};
