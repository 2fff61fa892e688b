/** The numbers by which the payroll service tells steps and their states apart. */

export const PAYROLL_STEP_VALUE = {
  /** No step: the place of the staff filter among a run's rows. */
  FILTER: 0,
  WORK_RECORDS: 1,
  LEDGER: 2,
  DEPOSIT: 3,
  TRANSFER: 4,
  WITHHOLDING: 5,
  COMPLETION: 6,
} as const;

/** Any other number means that the step is in progress. The three in the middle belong to the withholding tax. */
export const PAYROLL_STEP_STATUS = {
  FILTER: -1,
  NOT_STARTED: 0,
  DONE: 1,
  FILED: 2,
  TAX_TO_PAY: 3,
  LOCAL_RETURN_DUE: 4,
  ERROR: 9,
} as const;

/** Any other number means that the run is under way. */
export const PAYROLL_PROJECT_STATUS = { READY: 0, COMPLETED: 1, AUTO_PLAY: 8, ERROR: 9 } as const;

/** The result of a transfer numbers the steps like this, not as the list of runs does. */
export const PROCESS_STEP = {
  INIT: 0,
  REQUEST_DATA: 1,
  CONFIRM_BOOK: 2,
  PAY_OUT: 3,
  PAY_IN: 4,
  CONFIRM_TAX: 5,
  PAY_TAX: 6,
  COMPLETED: 7,
} as const;
