/** What the schedule screens share with one another. */
export interface ScheduleState {
  /** The editor's tutorial is still due. */
  isTutorial: boolean;
  isRootSpinnerShow: boolean;
  lookup: {
    worker: object;
    retiree: object;
    workingNum: object;
    dayOffNum: object;
    isSpinnerShow: boolean;
    isRefresh: boolean;
    /** The workplace uses schedules. */
    scheduleOnOff: boolean;
    isFirst: boolean;
  };
  edit: {
    worker: object;
    isSpinnerShow: boolean;
    template: unknown[];
    savedTemplateCount: number;
    isTempData: boolean;
    isAlert: boolean;
    isSave: boolean;
    selectedCell: object;
    saveRequestPeriod: string;
  };
}

const initial: ScheduleState = {
  isTutorial: true,
  isRootSpinnerShow: false,
  lookup: {
    worker: {},
    retiree: {},
    workingNum: {},
    dayOffNum: {},
    isSpinnerShow: false,
    isRefresh: false,
    scheduleOnOff: false,
    isFirst: false,
  },
  edit: {
    worker: {},
    isSpinnerShow: false,
    template: [],
    savedTemplateCount: 0,
    isTempData: false,
    isAlert: false,
    isSave: false,
    selectedCell: {},
    saveRequestPeriod: '',
  },
};

export function schedule(state = initial): ScheduleState {
  return state;
}

/** Watchers that run as long as the app, side by side. */
export const scheduleWorkers: (() => Generator)[] = [];
