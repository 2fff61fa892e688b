import type { scheduleScenes } from '#/app/scenes/scheduleScenes';
import type { TourRows } from './tourRow';

export const scheduleTour: TourRows<typeof scheduleScenes> = {};
