import { useAppDispatch } from '#/state/rootState';
import { useSending } from '#/ui/loading/useSending';
import { reloadStores } from './mainStoreList/loadStores';

/** Sends what gives the user another workplace: the list below is loaded anew once this scene closes. */
export function useWorkplaceSending() {
  const dispatch = useAppDispatch();
  return useSending(() => reloadStores(dispatch));
}
