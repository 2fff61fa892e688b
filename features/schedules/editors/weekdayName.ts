import { strings } from '#/core/texts/strings';

const keys = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const;

/** 0 is Sunday, in every language. */
export const weekdayName = (weekday: number): string => strings[keys[weekday]!];
