/** What a schedule is for, and whether time off is paid. Forms name them by key, the server by value. */
export const SCHEDULE_TYPE = Object.freeze({ work: 1, holiday: 2, edu: 3, out: 4 });
export const HOLIDAY_TYPE = Object.freeze({ work: 0, unPaid: 1, paid: 2 });

export type WorkState = keyof typeof SCHEDULE_TYPE;
export type PaidState = keyof typeof HOLIDAY_TYPE;

export const isTimeOff = (scheduleType: number) => scheduleType === SCHEDULE_TYPE.holiday;
