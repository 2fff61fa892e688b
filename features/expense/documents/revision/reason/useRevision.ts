import { useState } from 'react';
import { openScene, popToScene, type SceneProps } from '#/core/scenes';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { postEditPublishedDocument } from '../../../frame/service/drafts';
import { payloadOf } from '../../../frame/service/storeCall';
import { draftIn } from '../../wizard/wizardScenes';
import { revisionReasons } from './revisionReasons';

export function useRevision({
  status,
  route,
  documentInfo: invoice,
  onRefresh,
}: SceneProps['editTaxBillSecondProcess']) {
  const [reason, setReason] = useState(revisionReasons[0]);
  const [isAsking, setIsAsking] = useState(false);
  const { isSending, send } = useSending();

  const revise = () =>
    send(async ({ seal }) => {
      const reply = await postEditPublishedDocument(invoice.documentId, { editReason: reason.editReason });
      payloadOf(reply);
      setIsAsking(false);
      if (reason.goesOnAt === 'types') {
        openScene('taxBillFirstProcess', { status, route, documentInfo: draftIn(reply), onRefresh });
      } else if (reason.goesOnAt === 'products') {
        openScene('taxBillThirdProcess', { route, documentInfo: draftIn(reply), onRefresh });
      } else {
        seal();
        showToast('수정 세금 계산서 발행이 완료 되었습니다.');
        onRefresh?.();
        popToScene(route);
      }
    });

  return { reason, setReason, isAsking, setIsAsking, isSending, revise };
}
