import { useOwnScene } from '#/core/ownScene';
import { putStoreList } from '#/state/actions';
import { useAppDispatch } from '#/state/rootState';
import { useSending, type Send } from '#/ui/loading/useSending';
import { loadStores } from './mainStoreList/loadStores';

/** Sends what gives the user another workplace: the list below is loaded again once this scene closes. */
export function useWorkplaceSending(): { isSending: boolean; send: Send } {
  const scene = useOwnScene();
  const dispatch = useAppDispatch();
  const { isSending, send } = useSending(() => loadStores(dispatch));
  return {
    isSending,
    async send(work) {
      const outcome = await send(work);
      // The workplace may be there. Should the list not load either, its old rows would say that it is not.
      if (outcome.status === 'failed') scene.leaveNews(() => void dispatch(putStoreList.REQUEST([])));
      return outcome;
    },
  };
}
