import { useState } from 'react';
import { openScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { useLoad } from '#/ui/loading/useLoad';
import { getHometaxAccount, type TaxPortalAuthInfo } from '../../service/sources';
import { payloadOf } from '../../service/storeCall';

export function useTaxPortalAccount(homeTaxProps: TaxPortalAuthInfo) {
  const storeName = useLoad(() => AuthService.getInstance().getStoreName());
  const [known, setKnown] = useState<{ record?: TaxPortalAuthInfo; edits: number }>({ record: homeTaxProps, edits: 0 });
  // An edit does not hand over the new record, so it is loaded. The old one must not be shown meanwhile.
  const login = useLoad(async () => known.record ?? payloadOf(await getHometaxAccount()), known.edits);

  const update = (record?: TaxPortalAuthInfo) => setKnown(({ edits }) => ({ record, edits: edits + 1 }));
  const edit = () => openScene('homeTaxAccountInterlock', { route: 'accountHomeTax', onRefresh: update });

  return { storeName: storeName.value ?? '', login, isBusy: login.isLoading && !known.record, edit };
}
