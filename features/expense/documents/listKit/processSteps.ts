/** Where a document stands on its way from the draft to the payment. */
import { listOf } from '#/core/serverValues';
import type { DateFactory } from '#/ui/datePicker/dateReading';
import { dateText } from '#/ui/text/dateText';
import type { DocumentSummary } from '../../service/documents';

/** The workplace's clock or the device's. */
export type Clock = DateFactory;

export const STEP_STATUS = { CURRENT: 'current', FINISHED: 'finished', UNFINISHED: 'unfinished' } as const;
export type StepStatus = (typeof STEP_STATUS)[keyof typeof STEP_STATUS];

/** The `processSeq` of a document that is still being written. */
export const writingProcess = 100;
/** The title of the step at which a document waits for its day. */
const plannedIssueTitle = '발급(예정)';

export function stepStatusAt(index: number, currentPosition: number): StepStatus {
  if (index === currentPosition) return STEP_STATUS.CURRENT;
  return index < currentPosition ? STEP_STATUS.FINISHED : STEP_STATUS.UNFINISHED;
}

/** A step as a track shows it. */
export interface TrackStep {
  title: string;
  /** Empty when it has none. */
  date: string;
}

export interface Track {
  steps: TrackStep[];
  /** Of the current step; -1 when the document is at none of them. */
  position: number;
}

/** Until a recurring document has been issued, its planned step shows the day that it waits for. */
export function trackOf({ processInfo, isRoutine, issueDate }: Partial<DocumentSummary>): Track {
  const processes = listOf(processInfo?.processes);
  return {
    position: processes.findIndex(({ processSeq }) => processSeq === processInfo?.currentProcess),
    steps: processes.map(({ title, completeDate }) => {
      const plannedDate = isRoutine && title === plannedIssueTitle ? issueDate : null;
      return { title, date: dateText(completeDate || plannedDate, 'YYYY.MM.DD') };
    }),
  };
}
