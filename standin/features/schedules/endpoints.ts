import type { BackEnds } from '../../endpoint';

export const scheduleBackEnds: BackEnds = {};
