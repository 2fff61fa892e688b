import type { documentsScenes } from '#/app/scenes/documentsScenes';
import { writingTour } from './documentWritingTour';
import type { TourRows } from './tourRow';

export const documentsTour: TourRows<typeof documentsScenes> = {
  ...writingTour,
};
