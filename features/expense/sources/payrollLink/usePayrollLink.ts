import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { useAppState } from '#/state/rootState';
import { tell } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { postPayrollSyncExpense } from '../../service/sources';
import { useOwnGroup } from '../../frame/useOwnGroup';

/** The workplaces that are linked already begin as chosen: the list that is sent replaces the server's. */
export function usePayrollLink({ interlockAbleStoreList, onRefresh }: SceneProps['selectStoreList']) {
  const scene = useOwnScene();
  const dataSource = useAppState(({ store }) => store.dataSource);
  const { group, isLoading } = useOwnGroup(dataSource, ({ storeGroupId }) => storeGroupId);
  const workplaces = group?.storeList.filter(({ module_type }) => module_type === 'HR') ?? [];

  const unlinked = interlockAbleStoreList.map(({ storeId }) => String(storeId));
  const linked = workplaces.flatMap(({ store_id }) => store_id ?? []).filter((id) => !unlinked.includes(String(id)));
  const [changed, setChanged] = useState<number[]>();
  const chosen = changed ?? linked;
  const { isSending, send } = useSending(onRefresh);

  return {
    workplaces,
    chosen,
    isBusy: isLoading || isSending,
    toggle: (id: number) => setChanged(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]),
    link: () =>
      send(async ({ waitFor }) => {
        // The workplaces are missing while their list is loaded anew, or has failed to: sending none would unlink all.
        if (!group) return waitFor(tell(strings.invalidAttempt));
        await postPayrollSyncExpense({ kelvoStoreIds: chosen });
        showToast('연동이 완료 되었습니다.');
        scene.close();
      }),
  };
}
