/*
 * Joins the list rows and the writing rows into a single table typed against the document scenes.
 */
import type { documentsScenes } from '#/app/scenes/documentsScenes';
import type { TourRows } from '../tourRow';
import { listsTour } from './documentListsTour';
import { writingTour } from './documentWritingTour';

export const documentsTour: TourRows<typeof documentsScenes> = {
  ...listsTour,
  ...writingTour,
};
