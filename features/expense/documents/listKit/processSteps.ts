/** Where a document stands on its way from the draft to the payment. */

export const STEP_STATUS = { CURRENT: 'current', FINISHED: 'finished', UNFINISHED: 'unfinished' } as const;
export type StepStatus = (typeof STEP_STATUS)[keyof typeof STEP_STATUS];

/** The `processSeq` of a document that is still being written. */
export const writingProcess = 100;
/** The title of the step at which a document waits for its day. */
export const plannedIssueTitle = '발급(예정)';

export function stepStatusAt(index: number, currentPosition: number): StepStatus {
  if (index === currentPosition) return STEP_STATUS.CURRENT;
  return index < currentPosition ? STEP_STATUS.FINISHED : STEP_STATUS.UNFINISHED;
}
