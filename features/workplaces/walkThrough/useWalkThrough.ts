/*
 * Finds the current step from a status that was handed in or loaded, and opens its scene. That
 * scene gets `getSteps` to call when the step is done, which loads the status afresh and moves
 * `progress` on.
 */
import { useRef, useState } from 'react';
import { getWalkthroughStatus, type WalkThroughStatus } from '#/api/clients/walkthrough';
import { openScene, type SceneProps } from '#/core/scenes';
import { useLoad } from '#/ui/loading/useLoad';
import { progressOf } from './progress';
import { stepsObj } from './stepsObj';

export function useWalkThrough({ dashboardInfo, mode, walkThroughStatus, needUpdate }: SceneProps['walkThrough']) {
  // Once a step has been done, a status that was handed in is out of date.
  const isAfterStep = useRef(false);

  async function loadStatus(): Promise<WalkThroughStatus | null | undefined> {
    const given = isAfterStep.current ? undefined : walkThroughStatus;
    isAfterStep.current = false;
    if (given || !dashboardInfo) return given;
    return (await getWalkthroughStatus({ storeId: dashboardInfo.storeId })).status;
  }

  const { value, reload } = useLoad(loadStatus, [dashboardInfo, needUpdate, walkThroughStatus]);
  // A load that brings no status leaves the last one standing.
  const [status, setStatus] = useState(value);
  // Setting state while rendering makes React render again at once; the comparison keeps this from
  // repeating without end.
  if (value && value !== status) setStatus(value);
  const progress = status ? progressOf(status) : undefined;

  function getSteps() {
    // Must come before the reload, since `loadStatus` reads the mark as it starts.
    isAfterStep.current = true;
    void reload();
  }

  function startStep() {
    if (!progress) return;
    const { minStep, isFinalStep } = progress;
    const walkThrough = mode === 'screen' ? 'screen' : 'card';
    openScene(stepsObj[`step${minStep}`].scene, { dashboardInfo, walkThrough, isFinalStep, getSteps });
  }

  return { progress, startStep };
}
