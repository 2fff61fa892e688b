import type { Action, Dispatch } from 'redux';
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
