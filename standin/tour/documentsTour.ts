import type { documentsScenes } from '#/app/scenes/documentsScenes';
import type { TourRows } from './tourRow';

export const documentsTour: TourRows<typeof documentsScenes> = {};
