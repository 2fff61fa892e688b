import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsOnTop, useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { askToDelete } from '../../frame/deleting';
import { getDocumentDetail, type DocumentRecord } from '../../service/documents';
import { deleteWritingDocument } from '../../service/drafts';
import { payloadOf } from '../../service/storeCall';
import { useDocumentFile } from '../documentFile/useDocumentFile';
import { writingProcess } from '../listKit/processSteps';
import { forgetTry } from '../wizard/issue/publishing';
import type { DocumentStatus } from '../wizard/wizardScenes';

const route = 'processDetail';

function documentInfoOf({ companyInfo: _parties, productInfos: _items, firstIssueDate, ...info }: DocumentRecord) {
  return { ...info, nextIssueDate: firstIssueDate };
}

export function useDocumentDetail({ status: listedStatus, documentId, onRefreshMain }: SceneProps['processDetail']) {
  const page = useDocumentFile(documentId);
  const detail = useLoad(async () => required(payloadOf(await getDocumentDetail(documentId))), documentId);
  const scene = useOwnScene();
  const { isSending, send } = useSending();
  // The opener may have seen the document long ago. What may have been issued can neither be deleted nor written on.
  const isDraft = !detail.hasFailed && detail.value?.processInfo?.currentProcess === writingProcess;
  const issuedStatus = listedStatus === 'writing' ? 'in-progress' : listedStatus;
  const status: DocumentStatus | undefined = isDraft ? 'writing' : issuedStatus;

  const reload = () => Promise.all([page.reload(), detail.reload()]);

  // Each step of the wizard saves, and the user can leave after any of them. What is shown here is then out of date.
  const isOld = useRef(false);
  const isOnTop = useIsOnTop();
  const renew = useEffectEvent(() => {
    if (isOld.current) void reload();
    isOld.current = false;
  });
  useEffect(() => {
    if (isOnTop) renew();
  }, [isOnTop]);

  // The approval number decides which wizard opens, so a record that could not be renewed is read again first.
  const modify = () =>
    detail.whenLoaded((record) => {
      isOld.current = true;
      void forgetTry(documentId);
      const wizard = { route, documentInfo: { ...documentInfoOf(record), documentId } } as const;
      if (record.documentType === 'FixedCost') {
        openScene('taxBillSecondProcess', { ...wizard, isFixedCost: true, onRefreshMain });
      } else if (!isDraft && record.approvalNum) {
        openScene('editTaxBillSecondProcess', { ...wizard, status, onRefresh: onRefreshMain });
      } else {
        openScene('taxBillFirstProcess', { ...wizard, status, onRefresh: onRefreshMain });
      }
    });

  const remove = () =>
    send(async ({ waitFor }) => {
      if (!(await waitFor(askToDelete('작성중인 문서를 제거 하시겠습니까?')))) return;
      if (onRefreshMain) scene.leaveNews(onRefreshMain);
      payloadOf(await deleteWritingDocument(documentId));
      showToast('작성중인 문서가 제거 되었습니다.');
      scene.close();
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
