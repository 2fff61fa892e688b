/** The tables that hold edits until they are saved, and what is handed in to fill them. */
import type { ScheduleKinds } from '#/api/clients/schedules';
import type { Database, Row, Schema } from '#/platform/tables';

const shift = {
  storeId: 'integer',
  name: 'text',
  startTimeText: 'text',
  endTimeText: 'text',
  scheduleType: 'integer',
  holidayType: 'integer',
} as const;

const personsShift = { ...shift, userId: 'integer', scheduleTemplateId: 'integer' } as const;

export const stagingSchema = {
  /** One day of a `ScheduleRequest`: a chip in the editor. */
  Schedule: {
    ...personsShift,
    color: 'text',
    startTime: 'real',
    endTime: 'real',
    requestId: 'integer',
    createdAt: 'real',
  },
  /** A template that the server does not know yet. */
  Template: { ...shift, color: 'text' },
  /** What a save asks the server to create. */
  ScheduleRequest: {
    ...personsShift,
    color: 'text',
    dayOfWeek: 'text',
    scheduleStartTime: 'real',
    scheduleEndTime: 'real',
    createdAt: 'real',
  },
  /** How many colours of the palette a workplace's staged templates have used. */
  TemplateColor: { storeId: 'integer', colorIndex: 'integer' },
  /** What a save asks the server to delete; `requestIds` names the staged requests that it cuts into. */
  DeletedScheduleRequest: { ...personsShift, scheduleStartTime: 'real', isRepeat: 'boolean', requestIds: 'text' },
} as const satisfies Schema;

export type StagingSchema = typeof stagingSchema;
export type StagingDatabase = Database<StagingSchema>;

export type StagedSchedule = Row<StagingSchema['Schedule']>;
export type StagedTemplate = Row<StagingSchema['Template']>;
export type StagedRequest = Row<StagingSchema['ScheduleRequest']>;
export type StagedDeletion = Row<StagingSchema['DeletedScheduleRequest']>;

/** How the server is told of a request that has no id of its own there yet. */
export const temporaryId = (createdAt: number, requestId: number) => `${createdAt}${requestId}`;

export interface ScheduleCreateRequest extends ScheduleKinds {
  store_id: number;
  user_id: number;
  name: string;
  color: string;
  template_id: number;
  /** "HH:mm" */
  start_time: string;
  end_time: string;
  is_repeat?: number;
  /** 1 for Sunday to 7 for Saturday, as in "2,4,6". */
  repeat_day: string;
  /** The first and the last instant. */
  repeat_start_date: number;
  repeat_end_date: number;
}

/** A chip to take away. */
export interface ScheduleDeleteItem extends ScheduleKinds {
  user_id: number;
  name: string;
  /** "HH:mm-HH:mm" */
  time: string;
  schedule_template_id: number;
  /** Staged schedules like it go when they begin in this span; with `is_repeat` the span has no end. */
  start_time: number;
  end_time: number;
  is_repeat?: boolean;
  /** The server is not to hear of it. */
  noRequest?: boolean;
}
