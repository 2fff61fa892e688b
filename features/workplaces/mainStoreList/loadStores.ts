import type { Action, Dispatch } from 'redux';
import { isSignInAwaited } from '#/core/freshStartDue';
import { getStoreList, putStoreList } from '#/state/actions';

/** The workplaces on the screen stay until the new ones come. */
export function loadStores(dispatch: Dispatch<Action>): void {
  dispatch(getStoreList.REQUEST({ refreshing: false }));
}

/** The list is emptied first. */
export function reloadStores(dispatch: Dispatch<Action>): void {
  dispatch(putStoreList.REQUEST([]));
  loadStores(dispatch);
}

let firstLoad: 'due' | 'askedAhead' | 'over' = 'due';

/** For the root: at the app's start the workplaces travel while the screen is still being put together. */
export function loadStoresAhead(dispatch: Dispatch<Action>): void {
  // A later root may be another user's, who must not be shown what an earlier one has asked for.
  firstLoad = firstLoad === 'due' ? 'askedAhead' : 'over';
  if (firstLoad === 'askedAhead') loadStores(dispatch);
}

/** For the list when it opens: loads afresh, unless its root has just asked. During a sign-in it only offers to load. */
export function loadStoresOnOpen(dispatch: Dispatch<Action>): void {
  if (isSignInAwaited()) return;
  if (firstLoad !== 'askedAhead') reloadStores(dispatch);
  firstLoad = 'over';
}
