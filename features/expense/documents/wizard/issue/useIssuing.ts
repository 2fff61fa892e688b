import { useState } from 'react';
import { ignoreFailure } from '#/core/failures';
import { popToScene, type SceneProps } from '#/core/scenes';
import { dayjs } from '#/core/time';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import type { PublishBody } from '../../../frame/service/drafts';
import { useDocumentFile } from '../../documentFile/useDocumentFile';
import { expenseDocumentType } from '../../documentValues';
import { publishOnce } from './publishOnce';

export function useIssuing({ route, documentInfo, onRefresh, isRoutine = false }: SceneProps['taxBillSixthProcess']) {
  const { documentId, documentType, recurringInfo } = documentInfo;
  const page = useDocumentFile(documentId);
  const [issueDate, setIssueDate] = useState(() => new Date());
  const [isRecurring, setIsRecurring] = useState(isRoutine || Boolean(recurringInfo));
  const [withSalesInvoice, setWithSalesInvoice] = useState(false);
  const { isSending, send } = useSending();

  const publish = () =>
    send(async ({ seal }) => {
      const body: PublishBody = {
        issueDate: dayjs(issueDate).format('YYYY-MM-DD'),
        firstIssueDate: dayjs(issueDate).format('YYYY-MM-DD HH:mm'),
        isRoutine: isRecurring,
        sameIssueType: withSalesInvoice ? 'SalesInvoice' : null,
      };
      await publishOnce(documentId, body, route !== 'processDetail');
      seal();
      // The document is issued, whatever becomes of the opener's reload.
      await Promise.resolve().then(onRefresh).catch(ignoreFailure);
      showToast('서류 발행이 완료 되었습니다.');
      popToScene(route);
    });

  return {
    title: page.file ? expenseDocumentType(documentType) : '',
    page,
    issueDate,
    setIssueDate,
    isRecurring,
    toggleRecurring: () => setIsRecurring(!isRecurring),
    withSalesInvoice,
    toggleSalesInvoice: () => setWithSalesInvoice(!withSalesInvoice),
    isBusy: page.isLoading || isSending,
    publish,
  };
}
