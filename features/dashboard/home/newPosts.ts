/** The count behind the badge of the home's top bar. The state store has one count for all workplaces. */
import type { Action, Dispatch } from 'redux';
import { getNewPostNoti } from '#/api/clients/posts';
import { ignoreFailure } from '#/core/failures';
import { numberOf } from '#/core/serverValues';
import { newPostNumber } from '#/state/actions';

let countedStoreId: string | undefined;

export function forgetOtherWorkplace(storeId: string, dispatch: Dispatch<Action>): void {
  if (countedStoreId !== storeId) dispatch(newPostNumber(0));
  countedStoreId = storeId;
}

/** Never rejects: after a failure the count stays as it was. */
export async function getNewPost(storeId: string, dispatch: Dispatch<Action>): Promise<void> {
  const reply = await getNewPostNoti({ storeId }).catch(ignoreFailure);
  if (reply && countedStoreId === storeId) dispatch(newPostNumber(numberOf(reply.data)));
}
