import { useState } from 'react';
import { openScene, popScene, type SceneProps } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { askToDelete } from '../../frame/deleting';
import { getDocumentDetail, type DocumentRecord } from '../../frame/service/documents';
import { deleteWritingDocument } from '../../frame/service/drafts';
import { payloadOf } from '../../frame/service/storeCall';
import { useDocumentFile } from '../documentFile/useDocumentFile';

const route = 'processDetail';

function documentInfoOf({ companyInfo: _parties, productInfos: _items, firstIssueDate, ...info }: DocumentRecord) {
  return { ...info, nextIssueDate: firstIssueDate };
}

export function useDocumentDetail({ status: listedStatus, documentId, onRefreshMain }: SceneProps['processDetail']) {
  const page = useDocumentFile(documentId);
  const detail = useLoad(async () => required(payloadOf(await getDocumentDetail(documentId))), documentId);
  const [wasModified, setWasModified] = useState(false);
  const { isSending, send } = useSending();
  // A draft that has been through the wizard is issued: it can no longer be deleted, or published anew.
  const status = wasModified && listedStatus === 'writing' ? 'in-progress' : listedStatus;

  const reload = () => Promise.all([page.reload(), detail.reload()]);

  async function refresh(): Promise<void> {
    setWasModified(true);
    onRefreshMain?.();
    await reload();
  }

  // The approval number decides the way, so a record that could not be renewed is read again first.
  const modify = () =>
    detail.whenLoaded((record) => {
      const wizard = { route, documentInfo: { ...documentInfoOf(record), documentId } } as const;
      if (record.documentType === 'FixedCost') {
        openScene('taxBillSecondProcess', { ...wizard, isFixedCost: true, onRefreshMain: refresh });
      } else if (status !== 'writing' && record.approvalNum) {
        openScene('editTaxBillSecondProcess', { ...wizard, status, onRefresh: refresh });
      } else {
        openScene('taxBillFirstProcess', { ...wizard, status, onRefresh: refresh });
      }
    });

  const remove = () =>
    send(async ({ waitFor }) => {
      if (!(await waitFor(askToDelete('작성중인 문서를 제거 하시겠습니까?')))) return;
      payloadOf(await deleteWritingDocument(documentId));
      showToast('작성중인 문서가 제거 되었습니다.');
      onRefreshMain?.();
      popScene();
    });

  return {
    status,
    record: detail.value,
    hasFailed: detail.hasFailed,
    page,
    isBusy: detail.isLoading || page.isLoading || isSending,
    reload,
    modify,
    remove,
  };
}
