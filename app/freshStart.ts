/**
 * The script outlives the root, and with it the open scenes and the state store. That is wanted after a hand-off, but
 * not after a crash or for another user.
 */
import { CommonData } from '#/core/commonData';
import { AuthService } from '#/core/storage/AuthService';
import { forgetAlerts } from '#/platform/alert';
import { putCardsAtRest } from './router/cards';
import { sceneRouter } from './router/openScenes';
import { emptyStore } from './store';

let knownUser: string | undefined;
let isDue = false;

/** Not at once: the workplace list would start its work in an app that is about to end. */
export function startAfreshNextTime(): void {
  isDue = true;
}

/** Goes back to the workplace list, with nothing remembered, when that is called for. Tells whether it was. */
export async function startAfreshIfDue(): Promise<boolean> {
  // A store that cannot be read gives nobody, which is not another user.
  const user = (await AuthService.getInstance().getUserId()) ?? knownUser;
  const isOtherUser = knownUser !== undefined && user !== knownUser;
  knownUser = user;
  if (!isDue && !isOtherUser) return false;
  isDue = false;
  forgetAlerts();
  emptyStore();
  CommonData.getInstance().reset();
  sceneRouter.reset('mainStoreList');
  putCardsAtRest();
  return true;
}
