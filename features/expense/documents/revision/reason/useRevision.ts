import { useState } from 'react';
import { openScene, popToScene, type SceneProps } from '#/core/scenes';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { reviseOnce } from './reviseOnce';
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
      const documentInfo = await reviseOnce(invoice, reason);
      setIsAsking(false);
      if (!documentInfo) {
        seal();
        showToast('수정 세금 계산서 발행이 완료 되었습니다.');
        onRefresh?.();
        popToScene(route);
      } else if (reason.goesOnAt === 'types') {
        openScene('taxBillFirstProcess', { status, route, documentInfo, onRefresh });
      } else {
        openScene('taxBillThirdProcess', { route, documentInfo, onRefresh });
      }
    });

  return { reason, setReason, isAsking, setIsAsking, isSending, revise };
}
