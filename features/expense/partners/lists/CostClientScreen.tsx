import { bizNoFormatter } from '#/core/businessNumber';
import { openScene } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { getClientList, type ClientCompanyRecord } from '../../service/clients';
import { CatalogueRow } from './CatalogueRow';
import { CatalogueScreen, type Catalogue } from './CatalogueScreen';

const clients: Catalogue<ClientCompanyRecord> = {
  route: 'costClient',
  selectIndex: 3,
  addScene: 'addClientWayList',
  texts: {
    search: '이름 또는 회사명으로 검색',
    add: '+ 거래처 추가하기',
    empty: '아직 생성된 거래처가 없습니다.',
    create: '거래처를 생성',
  },
  getPage: getClientList,
  idOf: ({ companyId }) => companyId,
  checksSyncAtFirst: true,
  renderRow: (client, reload, showEdited) => (
    <ClientRow client={client} onRefreshMain={reload} showEdited={showEdited} />
  ),
};

export function CostClientScreen() {
  return <CatalogueScreen catalogue={clients} />;
}

interface ClientRowProps {
  client: ClientCompanyRecord;
  onRefreshMain: () => void;
  showEdited: (client: ClientCompanyRecord) => void;
}

function ClientRow({ client, onRefreshMain, showEdited }: ClientRowProps) {
  const { companyId, companyName, bizNumber, ownerName, memo, bizInfo } = client;
  const details = [bizNoFormatter(textOf(bizNumber?.registrationNumber)), ownerName, memo, bizInfo?.address];
  return (
    <CatalogueRow
      name={textOf(companyName)}
      details={details.filter(Boolean).join(', ')}
      onPress={() =>
        openScene('clientDetail', {
          companyId,
          onRefreshMain,
          onEdited: (edited) => showEdited({ ...client, ...edited, companyId }),
        })
      }
    />
  );
}
