/** How the screens that show work records open the editor, and hear of its changes. */
import { openScene } from '#/core/scenes';
import type { EditedRoll } from './workLogs';

export interface WorkRecordEditProps {
  /** The day that is edited: the pickers of a row without times open on it. */
  current_date?: number | Date | null;
  /** Which of `rolls` are edited. */
  passed_rolls_id?: number | readonly number[];
  /** One for all of those, or one for each. */
  record_status?: string | readonly string[];
  staff_id?: number;
  schedule_type?: number;
  /** One new record is created, and no other is shown. */
  byCreateWorkLogButton?: boolean;
  prevSceneName?: string;
  rolls?: readonly EditedRoll[];
}

declare module '#/core/scenes' {
  interface SceneProps {
    workRecordAndCalendarEdit: WorkRecordEditProps;
  }
  interface SceneRefresh {
    /** The editor has saved work records. */
    fromWorkRecored: boolean;
  }
}

/** Every property, with its default in place of a value that is missing or empty. */
export function withEditorDefaults(given: WorkRecordEditProps): Required<WorkRecordEditProps> {
  return {
    current_date: given.current_date || null,
    passed_rolls_id: given.passed_rolls_id || 0,
    record_status: given.record_status || 'normal',
    staff_id: given.staff_id || 0,
    schedule_type: given.schedule_type || 1,
    byCreateWorkLogButton: given.byCreateWorkLogButton || false,
    prevSceneName: given.prevSceneName || '',
    rolls: given.rolls || [],
  };
}

/** The editor checks no authority: whoever opens it has done so. */
export function openWorkRecordEditor(props: WorkRecordEditProps): void {
  openScene('workRecordAndCalendarEdit', withEditorDefaults(props));
}

type StoredRecord = EditedRoll & { status: string };

/** The properties for the records of one schedule. */
export function editingOf(records: readonly StoredRecord[]): WorkRecordEditProps {
  return {
    passed_rolls_id: records.map(({ rolls_id }) => rolls_id),
    record_status: records.map(({ status }) => status),
    rolls: records.map(({ rolls_id, start_time_e, end_time_e }) => ({ rolls_id, start_time_e, end_time_e })),
  };
}

/** The properties for a single record out of a list. */
export function editingOfOne(record: EditedRoll & { status?: string; user_id: number }): WorkRecordEditProps {
  const { rolls_id, start_time_e, end_time_e } = record;
  return {
    current_date: start_time_e || end_time_e,
    passed_rolls_id: rolls_id,
    record_status: record.status,
    staff_id: record.user_id,
    rolls: [{ rolls_id, start_time_e, end_time_e }],
  };
}
