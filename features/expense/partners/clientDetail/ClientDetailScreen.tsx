import { openScene, type SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { deleteClientDetail, getClientDetail, type ClientCompanyRecord } from '../../service/clients';
import { RecordDetailScreen } from '../detail/RecordDetailScreen';
import { useRecordDetail } from '../detail/useRecordDetail';
import { ClientMonthlyChart } from './ClientMonthlyChart';
import { ClientCompanyTab, ClientManagerTab, ClientPaymentTab } from './clientTabs';

declare module '#/core/scenes' {
  interface SceneProps {
    clientDetail: {
      companyId: number;
      onRefreshMain?: () => unknown;
      onEdited?: (client: ClientCompanyRecord) => unknown;
    };
  }
}

/** What has been earned with a client, and what is known of it. */
export function ClientDetailScreen({ companyId, onRefreshMain, onEdited }: SceneProps['clientDetail']) {
  const {
    record: client,
    edit,
    frame,
  } = useRecordDetail({
    noun: '거래처',
    load: () => getClientDetail(companyId),
    remove: () => deleteClientDetail(companyId),
    openEditor: (shown, tabIndex, onRefresh) =>
      openScene('editClientDetail', {
        clientDetailInfo: { ...shown, companyId },
        tabIndex,
        onRefresh,
        route: 'clientDetail',
      }),
    onRefreshMain,
    onEdited,
  });
  const tabs = [
    { label: '회사정보', page: <ClientCompanyTab client={client} onEdit={() => edit(0)} /> },
    { label: '담당자 정보', page: <ClientManagerTab client={client} onEdit={() => edit(1)} /> },
    { label: '결제정보', page: <ClientPaymentTab client={client} onEdit={() => edit(2)} /> },
  ];
  return (
    <RecordDetailScreen {...frame} title="거래처 상세정보" tabs={tabs}>
      <ClientMonthlyChart companyId={companyId} clientName={textOf(client?.companyName)} />
    </RecordDetailScreen>
  );
}
