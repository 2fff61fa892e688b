/** The ways out of the pages about the payroll service. None of them leads to the page before. */
import { goStartScene, popScene, popToScene, replaceScene } from '#/core/scenes';

/** Handed from page to page, with whatever else the first was given. */
export type FunnelProps = {
  /** Closing leads on into the app, not back to the scene that opened the pages. */
  willGoStoreList?: boolean;
};

export const returnToWorkplaceHome = () => replaceScene('dashboard');

export function leaveFirstPage({ willGoStoreList }: FunnelProps): void {
  if (willGoStoreList) returnToWorkplaceHome();
  else popScene();
}

export function leaveFunnel({ willGoStoreList }: FunnelProps = {}): void {
  if (willGoStoreList) return goStartScene();
  popToScene('leadStep1');
  popScene();
}
