/** What the schedule screens share with the workers of `features/schedules/engine`. */
import type { Action } from 'redux';
import type { ScheduleDayGroup } from '#/api/clients/schedules';
import * as types from './actionTypes';
import type {
  LoadedDay,
  LoadedTemplates,
  LoadedWeek,
  SelectionMap,
  SpinnerChange,
  TemplatePanelItem,
  WorkerMap,
} from './scheduleRecords';

/**
 * Three spinners are kept apart, one for a save and one for each part, so every outcome has to
 * clear those that its request turned on.
 */
export interface ScheduleState {
  /** The editor's tutorial is still due. */
  isTutorial: boolean;
  /** A save is running. */
  isRootSpinnerShow: boolean;
  /** The overview. */
  lookup: {
    isSpinnerShow: boolean;
    /** Something was saved since the day was loaded, or may have been: the answer can get lost. */
    isRefresh: boolean;
    /** The workplace uses schedules. */
    scheduleOnOff: boolean;
    /**
     * Becomes true when a loaded day does not say, and false through `SET_SCHEDULE_IS_FIRST`.
     */
    isFirst: boolean;
    /**
     * Missing until a day has loaded. The previous list stays while another day loads, and also
     * when that load fails.
     */
    scheduleList?: ScheduleDayGroup[];
  };
  /** The weekly editor. */
  edit: {
    worker: WorkerMap;
    isSpinnerShow: boolean;
    template: TemplatePanelItem[];
    /**
     * Counts what the server holds, so it can be lower than `template.length` when some templates
     * are only staged.
     */
    savedTemplateCount: number;
    /** There are staged edits to save or revert. */
    isTempData: boolean;
    /** The editor has opened on edits that were staged earlier. */
    isAlert: boolean;
    /** A save has just succeeded. */
    isSave: boolean;
    /**
     * Its keys are row positions and not user ids, so it fits only the week it was made for; a
     * week load therefore replaces it together with `worker`.
     */
    selectedCell: SelectionMap;
    /** The days that the staged edits span, as they are shown. */
    saveRequestPeriod?: string;
  };
}

/**
 * Builds new objects on each call, for the initial state and for the reset at the start of each
 * day load.
 */
const emptyEditor = (): ScheduleState['edit'] => ({
  worker: {},
  isSpinnerShow: false,
  template: [],
  savedTemplateCount: 0,
  isTempData: false,
  isAlert: false,
  isSave: false,
  selectedCell: {},
  saveRequestPeriod: '',
});

const initial: ScheduleState = {
  isTutorial: true,
  isRootSpinnerShow: false,
  lookup: { isSpinnerShow: false, isRefresh: false, scheduleOnOff: false, isFirst: false },
  edit: emptyEditor(),
};

/**
 * The payload's shape depends on the type, so each branch casts it to the record that the matching
 * maker in `actions.ts` declares. Nothing checks this at run time.
 */
export function schedule(state = initial, { type, payload }: Action & { payload?: unknown }): ScheduleState {
  // Both helpers merge changes into a part as it was before the action and return a one-key object
  // for spreading. Give all changes to a part in one call: a second spread of the same helper
  // would undo the first.
  const lookup = (changes: Partial<ScheduleState['lookup']>) => ({ lookup: { ...state.lookup, ...changes } });
  const edit = (changes: Partial<ScheduleState['edit']>) => ({ edit: { ...state.edit, ...changes } });

  switch (type) {
    case types.GET_SCHEDULE_EDIT.REQUEST:
      // Resets the flags of the week before, but keeps its rows and selection until the new ones
      // arrive.
      return { ...state, ...edit({ isTempData: false, isAlert: false, isSave: false, isSpinnerShow: true }) };
    case types.GET_SCHEDULE_EDIT.SUCCESS: {
      const { worker, selectedCell, saveRequestPeriod, isTempData, isAlert } = payload as LoadedWeek;
      // Notice is given only if there are staged edits: `isAlert` true with `isTempData` false
      // ends as false.
      const staged = { saveRequestPeriod, isTempData, isAlert: isAlert && isTempData };
      // `worker` replaces the whole map and is not merged, so the payload must include every week
      // that is to stay loaded.
      return { ...state, ...edit({ worker, selectedCell, ...staged, isSpinnerShow: false }) };
    }
    case types.GET_SCHEDULE_TEMPLATE.SUCCESS: {
      const { template, templateCount } = payload as LoadedTemplates;
      return { ...state, ...edit({ template, savedTemplateCount: templateCount }) };
    }
    case types.SET_SELECTED_CELL.SUCCESS:
      return { ...state, ...edit({ selectedCell: payload as SelectionMap }) };

    // SUCCESS of these three has no branch here, so the editor's spinner stays on until something
    // else clears it, such as a loaded week or `SET_SPINNER`.
    case types.INSERT_SCHEDULE.REQUEST:
    case types.DELETE_SCHEDULE.REQUEST:
    case types.REVERT_SCHEDULE.REQUEST:
      return { ...state, ...edit({ isSpinnerShow: true }) };
    case types.GET_SCHEDULE_EDIT.FAILURE:
    case types.INSERT_SCHEDULE.FAILURE:
    case types.DELETE_SCHEDULE.FAILURE:
    case types.REVERT_SCHEDULE.FAILURE:
      // Clears all three spinners, whichever of them were on.
      return {
        ...state,
        isRootSpinnerShow: false,
        ...lookup({ isSpinnerShow: false }),
        ...edit({ isSpinnerShow: false }),
      };
    case types.GET_SCHEDULE_PERMISSION.FAILURE:
      return { ...state, ...edit({ isSpinnerShow: false }) };
    case types.POST_SCHEDULE_PERMISSION.FAILURE:
      // The payload is the workplace's flag and not an error: false switches schedules off, and
      // any non-empty message would count as on.
      return { ...state, ...lookup({ scheduleOnOff: Boolean(payload) }), ...edit({ isSpinnerShow: false }) };

    case types.SAVE_SCHEDULE.REQUEST:
      return { ...state, isRootSpinnerShow: true };
    case types.SAVE_SCHEDULE.SUCCESS:
      // The overview's list is now out of date, hence `isRefresh`; the list itself stays until the
      // next load.
      return { ...state, isRootSpinnerShow: false, ...lookup({ isRefresh: true }), ...edit({ isSave: true }) };
    case types.SAVE_SCHEDULE.FAILURE:
      // Leaves `isSave` as it was, so the editor is not told of a success.
      return { ...state, isRootSpinnerShow: false, ...lookup({ isRefresh: true, isSpinnerShow: false }) };
    case types.IS_SAVE_RESET.SUCCESS:
      return { ...state, ...edit({ isSave: false }) };

    case types.GET_SCHEDULE_LIST.REQUEST:
      // `edit` is replaced, not merged, so weeks, templates and selection all go. `isRefresh`
      // falls when the load starts and not when it ends, so a save that finishes meanwhile can
      // raise it again and the answer will not erase that.
      return { ...state, ...lookup({ isRefresh: false, isSpinnerShow: true }), edit: emptyEditor() };
    case types.GET_SCHEDULE_LIST.SUCCESS: {
      // The default applies only where `isFirst` is missing; an explicit false is kept.
      const { scheduleList, isFirst = true } = payload as LoadedDay;
      return { ...state, ...lookup({ scheduleList, isFirst, isSpinnerShow: false }) };
    }
    case types.GET_SCHEDULE_LIST.FAILURE:
      return { ...state, isRootSpinnerShow: false, ...lookup({ isSpinnerShow: false }) };

    case types.SET_SPINNER.SUCCESS: {
      // Renamed to `part` because the action's own `type` is already in scope.
      const { type: part, isSpinnerShow } = payload as SpinnerChange;
      // Picks the helper by part: { type: 'edit', isSpinnerShow: false } stops the editor's
      // spinner and leaves the overview's alone.
      return { ...state, ...(part === 'edit' ? edit : lookup)({ isSpinnerShow }) };
    }
    case types.CHECK_SCHEDULE_TUTORIAL.SUCCESS:
      // True means still due, so the answer is stored as it comes and not inverted.
      return { ...state, isTutorial: Boolean(payload) };
    case types.SET_SCHEDULE_TUTORIAL.SUCCESS:
      return { ...state, isTutorial: false };
    case types.SET_SCHEDULE_SETTING.SUCCESS:
      return { ...state, ...lookup({ scheduleOnOff: Boolean(payload) }) };
    case types.SET_SCHEDULE_IS_FIRST.SUCCESS:
      return { ...state, ...lookup({ isFirst: false }) };
    default:
      return state;
  }
}
