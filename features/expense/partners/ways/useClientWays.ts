/*
 * Supplies two ways of adding clients: a sync from the tax portal and a form. The sync first
 * checks that a portal account is linked; without one it leads to the linking scene, otherwise it
 * waits for the sync, reports success and closes its own scene.
 */
import { ignoreFailure } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { getHometaxAccount, syncHometaxClient } from '../../service/sources';
import { payloadOf } from '../../service/storeCall';
import type { WayBack } from '../../sources/linkFlow';

/** The reply also holds the account's password, so nothing of it leaves this function. */
const isTaxPortalLinked = () =>
  getHometaxAccount()
    .then((reply) => Boolean(payloadOf(reply)?.hometaxId))
    .catch(ignoreFailure);

export function useClientWays({ route, onRefresh }: WayBack) {
  const scene = useOwnScene();
  const { isSending, send } = useSending();

  const takeFromTaxPortal = () =>
    void send(async ({ waitFor }) => {
      if (!(await isTaxPortalLinked())) {
        // The check takes time and the user may have moved on meanwhile, so linking opens only
        // while this scene is still on top.
        if (scene.isOnTop()) openScene('homeTaxAccountInterlock', { route, onRefresh, isPost: true });
        return;
      }
      // Awaited before the toast and the closing, so a sync that rejects reaches neither.
      payloadOf(await waitFor(syncHometaxClient()));
      showToast('홈택스 계정연동에 성공 하였습니다.');
      scene.close();
    });

  const openForm = (isUploadInput: boolean) => openScene('clientDirectInput', { route, onRefresh, isUploadInput });

  return { isBusy: isSending, takeFromTaxPortal, openForm };
}
