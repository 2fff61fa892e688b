import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { listOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { modifyClient } from '../../service/clients';
import { payloadOf } from '../../service/storeCall';
import { companyBody, companyFieldsOf, isCompanyComplete } from '../client/companyFields';
import { useCompanyForm } from '../client/useCompanyForm';
import { useContactForm } from '../client/useContactForm';
import { usePaymentForm } from '../client/usePaymentForm';

export function useClientEdit({
  clientDetailInfo: client,
  tabIndex: firstTab = 0,
  onRefresh,
}: SceneProps['editClientDetail']) {
  const scene = useOwnScene();
  const [tabIndex, setTabIndex] = useState(firstTab);
  const { company, change, companyForm, postcode } = useCompanyForm(companyFieldsOf(client));
  const { contactForm, hasContact, saveContacts } = useContactForm(listOf(client?.managerList));
  const { paymentForm, paymentBody, isLoadingBanks } = usePaymentForm(client);
  const { isSending, send } = useSending(() => onRefresh?.(tabIndex));

  const save = () =>
    void send(async () => {
      if (!client) return;
      const body = companyBody(company, await currentStoreId());
      // Without a detail line the address would grow by a blank with every edit.
      const bizInfo = { ...body.bizInfo, address: body.bizInfo.address.trimEnd() };
      payloadOf(await modifyClient(client.companyId, { ...body, bizInfo, ...paymentBody }));
      await saveContacts(client.companyId);
      showToast('거래처 정보 수정에 성공 하였습니다.');
      scene.close();
    });

  return {
    tabIndex,
    setTabIndex,
    companyForm: {
      ...companyForm,
      selectedIndex: company.isCorporation ? 1 : 0,
      onPressCompanyType: (index: number) => change({ isCorporation: index === 1 }),
    },
    contactForm,
    paymentForm,
    postcode,
    canSave: isCompanyComplete(company) && hasContact,
    save,
    isBusy: isLoadingBanks || isSending,
  };
}
