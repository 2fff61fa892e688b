/*
 * Joins two tables of rows into one; a key in both would take the writing row.
 */
import type { documentsScenes } from '#/app/scenes/documentsScenes';
import { listsTour } from './documentListsTour';
import { writingTour } from './documentWritingTour';
import type { TourRows } from './tourRow';

export const documentsTour: TourRows<typeof documentsScenes> = {
  ...listsTour,
  ...writingTour,
};
