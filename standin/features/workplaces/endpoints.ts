import type { BackEnds } from '../../endpoint';

export const workplaceBackEnds: BackEnds = {};
