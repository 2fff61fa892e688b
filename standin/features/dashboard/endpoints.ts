import type { BackEnds } from '../../endpoint';

export const dashboardBackEnds: BackEnds = {};
