import type { BackEnds } from '../../endpoint';

export const expenseBackEnds: BackEnds = {};
