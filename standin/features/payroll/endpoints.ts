import type { BackEnds } from '../../endpoint';

export const payrollBackEnds: BackEnds = {};
