/**
 * When the host takes the root down the script goes on running, and with it the open scenes and the state store stay.
 * That is wanted after a hand-off, but not after a crash or a new sign-in.
 */
import { CommonData } from '#/core/commonData';
import { isSignInAwaited, takeDueFreshStart } from '#/core/freshStartDue';
import type { SceneKey } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { forgetAlerts } from '#/platform/alert';
import { putCardsAtRest } from './router/cards';
import { openScenes, sceneRouter } from './router/openScenes';
import { emptyStore } from './store';

const storage = AuthService.getInstance();
const homes: SceneKey[] = ['dashboard', 'salesHome', 'costHome'];

let knownUser: string | undefined;

/**
 * At a sign-out the host removes the workplace's id. A workplace's scenes that are still open would then call the
 * server without one.
 */
async function hasLostWorkplace(): Promise<boolean> {
  const isForgotten = !(await storage.getStoreId());
  return isForgotten && openScenes.get().some(({ key }) => homes.includes(key));
}

/**
 * Goes back to the workplace list, with nothing remembered, when that is called for. Tells whether the scenes must not
 * hear of the return: they are new, or the host may still be signing the user in.
 */
export async function startAfreshIfDue(): Promise<boolean> {
  const [user, token] = await Promise.all([storage.getUserId(), storage.getToken()]);
  const isOtherUser = user !== null && knownUser !== undefined && user !== knownUser;
  knownUser = user ?? knownUser;
  // Without a user the shared store could not be read, or nobody is signed in: neither is a new sign-in.
  const isNewSignIn = isOtherUser || (user !== null && (await hasLostWorkplace()));
  if (!takeDueFreshStart(token) && !isNewSignIn) return isSignInAwaited();
  forgetAlerts();
  emptyStore();
  CommonData.getInstance().reset();
  sceneRouter.reset('mainStoreList');
  putCardsAtRest();
  return true;
}
