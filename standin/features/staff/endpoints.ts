import type { BackEnds } from '../../endpoint';

export const staffBackEnds: BackEnds = {};
