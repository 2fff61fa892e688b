/** How far a workplace has come with its set-up. */
import type { WalkThroughStatus } from '#/api/clients/walkthrough';

/** The server counts further steps; the walkthrough leads through these. */
export type StepNumber = 1 | 2;

export interface Progress {
  /** In the server's order. */
  steps: { number: StepNumber; isDone: boolean }[];
  /** The first open step. */
  minStep: StepNumber;
  isFinalStep: boolean;
}

/** Nothing when every step is done. */
export function progressOf(status: WalkThroughStatus): Progress | undefined {
  const steps = Object.entries(status).flatMap(([key, isDone]): Progress['steps'] => {
    const number = Number(key.at(-1));
    return number === 1 || number === 2 ? [{ number, isDone: Boolean(isDone) }] : [];
  });
  const [current, ...later] = steps.filter(({ isDone }) => !isDone);
  return current && { steps, minStep: current.number, isFinalStep: later.length === 0 };
}
