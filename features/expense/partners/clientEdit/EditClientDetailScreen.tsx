import type { SceneKey, SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import type { ClientCompanyRecord } from '../../service/clients';
import { BottomConfirmButton } from '../form/BottomConfirmButton';
import { ClientCompanyForm } from '../form/ClientCompanyForm';
import { ClientManagerForm } from '../form/ClientManagerForm';
import { ClientPaymentForm } from '../form/ClientPaymentForm';
import { PostcodeModal } from '../form/PostcodeModal';
import { TabbedFormScreen } from '../form/TabbedFormScreen';
import { useClientEdit } from './useClientEdit';

declare module '#/core/scenes' {
  interface SceneProps {
    editClientDetail: {
      clientDetailInfo: ClientCompanyRecord | undefined;
      tabIndex?: number;
      /** Told of the tab that was showing when the client was saved. */
      onRefresh?: (tabIndex: number) => unknown;
      route?: SceneKey;
    };
  }
}

/** The three forms with which a client is added, side by side, and saved together. */
export function EditClientDetailScreen(properties: SceneProps['editClientDetail']) {
  const edit = useClientEdit(properties);
  return (
    <TabbedFormScreen
      header={<CloseTitleHeader title="거래처 정보 수정" />}
      tabs={[
        { label: '회사정보', page: <ClientCompanyForm {...edit.companyForm} /> },
        { label: '담당자 정보', page: <ClientManagerForm {...edit.contactForm} /> },
        { label: '결제정보', page: <ClientPaymentForm {...edit.paymentForm} /> },
      ]}
      index={edit.tabIndex}
      onIndexChange={edit.setTabIndex}
      footer={<BottomConfirmButton isConfirm={edit.canSave} confirmTitle="다음" onPress={edit.save} />}
      isBusy={edit.isBusy}
    >
      <PostcodeModal {...edit.postcode} />
    </TabbedFormScreen>
  );
}
