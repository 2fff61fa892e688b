import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { dayjs } from '#/core/time';
import { tell } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import type { PublishBody } from '../../../service/drafts';
import { useDocumentFile } from '../../documentFile/useDocumentFile';
import { expenseDocumentType } from '../../documentValues';
import { writingProcess } from '../../listKit/processSteps';
import { reservedDay } from '../reservedDay';
import { tellUnclear, type DocumentToIssue } from '../wizardScenes';
import { publish, unansweredChoices } from './publishing';

const datesOf = (date: Date) => ({
  issueDate: dayjs(date).format('YYYY-MM-DD'),
  firstIssueDate: dayjs(date).format('YYYY-MM-DD HH:mm'),
});

/** A document that waits for its day, or repeats, goes on doing so unless the user says otherwise. */
function firstChoices(document: DocumentToIssue): PublishBody {
  const isDraft = !document.processInfo || document.processInfo.currentProcess === writingProcess;
  return {
    ...datesOf(reservedDay(document) ?? new Date()),
    isRoutine: Boolean(document.isRoutine || (isDraft && document.recurringInfo)),
    sameIssueType: null,
  };
}

export function useIssuing({ route, documentInfo, onRefresh, isRoutine = false }: SceneProps['taxBillSixthProcess']) {
  const { documentId, documentType } = documentInfo;
  const page = useDocumentFile(documentId);
  const [choices, setChoices] = useState<PublishBody>(() => {
    const first = firstChoices(documentInfo);
    return unansweredChoices(documentInfo) ?? { ...first, isRoutine: isRoutine || first.isRoutine };
  });
  const scene = useOwnScene();
  const { isSending, send } = useSending(onRefresh);
  const choose = (choice: Partial<PublishBody>) => setChoices({ ...choices, ...choice });

  return {
    title: page.file ? expenseDocumentType(documentType) : '',
    page,
    issueDate: dayjs(choices.firstIssueDate).toDate(),
    setIssueDate: (date: Date) => choose(datesOf(date)),
    isRecurring: choices.isRoutine,
    toggleRecurring: () => choose({ isRoutine: !choices.isRoutine }),
    withSalesInvoice: choices.sameIssueType !== null,
    toggleSalesInvoice: () => choose({ sameIssueType: choices.sameIssueType ? null : 'SalesInvoice' }),
    isBusy: page.isLoading || isSending,
    publish: () =>
      send(async ({ seal }) => {
        const outcome = await publish(documentInfo, choices);
        seal();
        if (outcome === 'issued') showToast('서류 발행이 완료 되었습니다.');
        else if (outcome === 'unclear') tellUnclear();
        else void tell('이미 발행된 서류입니다. 상세내역에서 내용을 확인해주세요.');
        scene.closeDownTo(route);
      }),
  };
}
