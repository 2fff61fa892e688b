import type { BackEnds } from '../../endpoint';

export const salesBackEnds: BackEnds = {};
