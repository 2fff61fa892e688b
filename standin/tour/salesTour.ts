import type { salesScenes } from '#/app/scenes/salesScenes';
import type { TourRows } from './tourRow';

export const salesTour: TourRows<typeof salesScenes> = {};
