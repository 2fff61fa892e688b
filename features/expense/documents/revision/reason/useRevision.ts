import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { postEditPublishedDocument } from '../../../service/drafts';
import { draftIn, tellUnclear } from '../../wizard/wizardScenes';
import { cancelInvoice } from './cancelInvoice';
import { revisionReasons } from './revisionReasons';

export function useRevision({
  status,
  route,
  documentInfo: { documentId },
  onRefresh,
}: SceneProps['editTaxBillSecondProcess']) {
  const [reason, setReason] = useState(revisionReasons[0]);
  const [isAsking, setIsAsking] = useState(false);
  const scene = useOwnScene();
  const { isSending, send } = useSending(onRefresh);
  const { editReason, goesOnAt } = reason;

  const revise = () =>
    send(async ({ seal }) => {
      if (goesOnAt) {
        const documentInfo = draftIn(await postEditPublishedDocument(documentId, { editReason }));
        setIsAsking(false);
        if (!scene.isOnTop()) return;
        if (goesOnAt === 'types') openScene('taxBillFirstProcess', { status, route, documentInfo, onRefresh });
        else openScene('taxBillThirdProcess', { route, documentInfo, onRefresh });
        return;
      }
      const outcome = await cancelInvoice(documentId, editReason);
      setIsAsking(false);
      seal();
      if (typeof outcome === 'string') tellUnclear();
      else showToast('수정 세금 계산서 발행이 완료 되었습니다.');
      scene.closeDownTo(route);
    });

  return { reason, setReason, isAsking, setIsAsking, isSending, revise };
}
