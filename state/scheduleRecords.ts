/** What the schedule screens and their workers hand one another. Instants are epoch milliseconds. */
import type { ScheduleDayGroup, ScheduleKinds } from '#/api/clients/schedules';
import type { TimeValue } from '#/core/time';

// The weekly editor

/** A chip: one schedule in a day's cell. */
export interface ScheduleCellItem extends ScheduleKinds {
  /** The server's id, or the staged row's. Two chips of a cell may have the same. */
  id: number;
  name: string;
  /** The colour. */
  line: string;
  /** "HH:mm-HH:mm"; an end on the next day counts on from 24. */
  time: string;
  start_time: number;
  end_time: number;
  schedule_template_id: number;
  /** Staged, and not saved yet. */
  is_temp: boolean;
}

export interface ScheduleDayCell {
  /** "YYYY-MM-DD" */
  date: string;
  list: ScheduleCellItem[];
  /** Whether a cell is selected stands in the `SelectionMap`. */
  cellState: 'none';
  /** It holds a staged chip. */
  isModified?: true;
}

export interface ScheduleWorkerRow {
  /** The user id. */
  id: number;
  name: string;
  position: number;
  profileImg: string;
  /** Seven days, Sunday first. */
  weekArray: ScheduleDayCell[];
}

/** The rows of each loaded week, under its Sunday as "YYYYMMDD". */
export type WorkerMap = Record<string, ScheduleWorkerRow[]>;

export type CellState = 'NONE' | 'SELECT' | 'SWITCH';
/** Under the weekdays, 0 being Sunday. */
export type RowSelection = Readonly<Record<number, CellState>>;
/** By the row's place in the week that is shown. A row that a change does not touch stays the same object. */
export type SelectionMap = Record<number, RowSelection>;

export interface TemplatePanelItem extends ScheduleKinds {
  /** 0 for a template that is only staged; it has a `localId` instead. */
  id: number;
  localId?: number;
  name: string;
  line: string;
  time: string;
  /** Paid time off. */
  pay: boolean;
  template_start_time: string;
  template_end_time: string;
}

export type ScheduleTemplateChip = TemplatePanelItem;

// What screens ask for

/** Hears the server's words when it refuses editing. */
type OnRefusal = (message: string) => void;

export interface AwaitedRequest {
  /** The worker has ended, whichever way. */
  onSettled?: () => void;
}

export interface TutorialCheck extends AwaitedRequest {
  /** Hears whether the tutorial is still due. Nothing is heard when the server has not said so. */
  onAnswer?: (isDue: boolean) => void;
}

export interface WeekLoad extends AwaitedRequest {
  /** The first instant of a Sunday. */
  startTime: number;
  /** Whether to give notice of edits that were staged earlier. */
  isAlert?: boolean;
  callback?: () => void;
  invalidPermission?: OnRefusal;
}

export interface DayLoad {
  startTime: number;
  /** Called with the list that is now in the state store. */
  callback?: (scheduleList: ScheduleDayGroup[]) => void;
}

export interface StagedEdit extends AwaitedRequest {
  /** The Sunday of the week that is shown. */
  currentPageStartDate: TimeValue;
  callback?: OnRefusal;
}

/**
 * The kinds are numbers from a template of the panel and names from the create form. Where both are given the name
 * counts.
 */
export interface ScheduleInsertInput extends StagedEdit, Partial<ScheduleKinds> {
  name: string;
  time: { startTime: string; endTime: string };
  workState?: 'work' | 'holiday' | 'edu' | 'out';
  paidState?: 'work' | 'unPaid' | 'paid';
  /** The colour of the template that was chosen. */
  line?: string;
  template_id?: number;
  /** The last day of a repetition, as in "2025.3.9". Without it the schedule is for this week only. */
  endDate?: string | null;
  callback: OnRefusal;
}

export interface ScheduleDeletion extends StagedEdit {
  /** Also the same schedules on all later days. */
  isAll: boolean;
}

export interface ScheduleSwapSide {
  userId: number;
  /** "YYYY-MM-DD" */
  date: string;
  schedules: readonly ScheduleCellItem[];
}

export interface ScheduleSwap extends StagedEdit {
  prev: ScheduleSwapSide;
  next: ScheduleSwapSide;
}

export interface SelectionEntry {
  userIndex: number;
  weekIndex: number;
  /** "TOGGLE" unless said otherwise. */
  type?: 'TOGGLE' | 'SELECT' | 'SWITCH';
  /** What "SELECT" sets the cell to. */
  value?: CellState;
}

export interface SelectionChange {
  data?: readonly SelectionEntry[];
  /** Clears every cell first. */
  isInitial?: boolean;
}

export interface SpinnerChange {
  type: 'lookup' | 'edit';
  isSpinnerShow: boolean;
}

// What the workers answer

export interface LoadedWeek {
  worker: WorkerMap;
  selectedCell: SelectionMap;
  saveRequestPeriod?: string;
  isTempData: boolean;
  isAlert: boolean;
}

export interface LoadedTemplates {
  template: TemplatePanelItem[];
  /** How many of them the server holds. */
  templateCount: number;
}

export interface LoadedDay {
  scheduleList: ScheduleDayGroup[];
  isFirst?: boolean;
}
