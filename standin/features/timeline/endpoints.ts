import type { BackEnds } from '../../endpoint';

export const timelineBackEnds: BackEnds = {};
