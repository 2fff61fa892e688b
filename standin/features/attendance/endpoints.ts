import type { BackEnds } from '../../endpoint';

export const attendanceBackEnds: BackEnds = {};
