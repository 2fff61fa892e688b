/** How the pages of a set-up step work together, whichever feature they belong to. */
import type { Id } from '#/api/clients/endpoint';
import { sceneOnTop } from '#/core/ownScene';
import { openScene, refreshScene } from '#/core/scenes';

declare module '#/core/scenes' {
  interface SceneRefresh {
    walkThrough: boolean;
    walkThroughComplete: boolean;
    update: boolean;
  }
}

/** What the steps read of the record that the workplace home hands them. */
export type WalkThroughWorkplace = {
  storeId?: Id;
  /** Beacons can be sent to the workplace. */
  shipping?: boolean;
};

/** Every page of a step receives these and hands them to the next page as they are. */
export type WalkThroughStepProps = {
  /** Where the step was entered; absent outside the walkthrough. */
  walkThrough?: 'card' | 'screen';
  /** No other step is open. */
  isFinalStep?: boolean;
  dashboardInfo?: WalkThroughWorkplace;
  /** Makes the walkthrough load its status again. */
  getSteps?: () => void;
};

/** The step's four properties out of all that a scene was given, for the next page. */
export function stepPropsOf({
  walkThrough,
  isFinalStep,
  dashboardInfo,
  getSteps,
}: WalkThroughStepProps): WalkThroughStepProps {
  return { walkThrough, isFinalStep, dashboardInfo, getSteps };
}

/** Opens the workplace home and, once it is there, tells it how the walkthrough has ended. */
export function openHomeWith(
  news: { walkThrough: true; update?: true } | { walkThroughComplete: true; update: true },
): void {
  openScene('dashboard');
  setTimeout(() => refreshScene(news), 0);
}

/**
 * For the last page of a step, when its work has succeeded: leads to the next open step, or home after the last one.
 * Outside the walkthrough the page's `ownEnding` runs instead. A page that ends after a wait names its own `scene`.
 */
export function completeWalkThroughStep(
  { walkThrough, isFinalStep, dashboardInfo, getSteps }: WalkThroughStepProps,
  ownEnding?: () => void,
  scene = sceneOnTop,
): void {
  if (!walkThrough) return ownEnding?.();
  // The host may open a page with any value.
  if (walkThrough !== 'card' && walkThrough !== 'screen') return;
  if (isFinalStep) return openHomeWith({ walkThroughComplete: true, update: true });
  if (walkThrough === 'card') return openScene('walkThrough', { dashboardInfo, mode: 'screen' });
  scene.closeDownTo('walkThrough');
  getSteps?.();
}
