import { useState } from 'react';
import type { Id } from '#/api/clients/endpoint';
import { postCertificate } from '#/api/clients/storeSettings';
import type { GlobalRegistration } from '#/api/clients/workplaceCreation';
import { EventTracker } from '#/core/analytics';
import { domesticCountryCode } from '#/core/configuration';
import { useOwnScene } from '#/core/ownScene';
import { AuthService } from '#/core/storage/AuthService';
import { useAppDispatch, useAppState } from '#/state/rootState';
import type { Sending } from '#/ui/loading/useSending';
import { chooseHrWorkplace } from '../mainStoreList/enterWorkplace';
import { reloadStores } from '../mainStoreList/loadStores';
import { useWorkplaceSending } from '../useWorkplaceSending';
import { abroadRegistrar, homeRegistrar, type Source } from './registrars';

const storage = AuthService.getInstance();

/**
 * Makes the user the owner of a new workplace. However often a call fails or its answer gets lost, the next press goes
 * on where the last one stopped, and one workplace arises.
 */
export function useRegistration(source: Source) {
  const scene = useOwnScene();
  const dispatch = useAppDispatch();
  const shownGroups = useAppState(({ store }) => store.dataSource);
  const [registerHere] = useState(() => homeRegistrar(source));
  const [registerThere] = useState(() => abroadRegistrar(source));
  const { isSending, send } = useWorkplaceSending();

  /** In Korea: a workplace that the service knows, or gets to know by `find`. Ends on the list of workplaces. */
  const registerAtHome = (
    event: 'create_store' | 'select_store',
    groupId: Id | undefined,
    find: (sending: Sending) => Promise<Id>,
  ) =>
    send(async (sending) => {
      const store_db_id = await find(sending);
      // A step for each workplace: after a refused certificate the user may press another card and then this one again.
      const storeId = await sending.step(`register ${store_db_id}`, groupId, async () => {
        const record = { country_code: domesticCountryCode, service_type: 0, store_db_id } as const;
        const registration = registerHere({ ...record, store_group_id: groupId }, shownGroups);
        // Whoever has left the search may be looking at the list.
        const id = await registration.finally(() => void (scene.isOpen() || reloadStores(dispatch)));
        void EventTracker.logAnalyticsEvent(event);
        return id;
      });
      // The search has no veil: the user may have left it and be working in another workplace by now.
      if (scene.isOpen()) {
        await storage.setStoreDbId(store_db_id);
        await storage.setStoreId(storeId);
      }
      await postCertificate({ store_id: storeId, type_division: 1 });
      sending.seal();
      if (scene.isOpen()) scene.closeDownTo('mainStoreList');
    });

  /** Abroad: one call makes the workplace, and its home opens. */
  const registerAbroad = (describe: () => Promise<GlobalRegistration>) =>
    send(async ({ seal }) => {
      const record = await describe();
      const storeId = await registerThere(record, shownGroups);
      seal();
      void EventTracker.logAnalyticsEvent('select_store');
      // The user may have left, and be working in another workplace by now.
      if (!scene.isOpen()) return reloadStores(dispatch);
      // Its time zone is the device's until the workplace is chosen from the list, which knows it.
      await chooseHrWorkplace({}, storeId, record.store_name);
      scene.replaceWith('dashboard');
    });

  return { isRegistering: isSending, registerAtHome, registerAbroad };
}
