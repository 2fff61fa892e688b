/*
 * Previews the finished document and collects the last choices before it is issued. useIssuing
 * holds the page, the date and both options, and its publish runs from the right button. The
 * document type decides which options appear under the date.
 */
import type { SceneProps } from '#/core/scenes';
import { dayjs } from '#/core/time';
import { Screen } from '#/ui/layout/Screen';
import { DocumentFileView } from '../../documentFile/DocumentFileView';
import { DocumentShareButton } from '../../documentFile/DocumentShareButton';
import { CheckLine } from '../choiceBoxes';
import { DateCard } from '../DateCard';
import { repeatWording } from '../repeatWording';
import { StepButtons } from '../StepButtons';
import { WizardHeader } from '../WizardHeader';
import { wizardStyles } from '../wizardStyles';
import { useIssuing } from './useIssuing';

/** The last step: the document as it will go out, its day, and the button that issues it. */
export function TaxBillSixthProcessScreen(properties: SceneProps['taxBillSixthProcess']) {
  // An Estimate gets neither option, a SalesInvoice only the recurring one, and other types such
  // as TaxInvoice get both, since a sales invoice cannot sensibly be sent along with itself.
  const { documentType, periodType } = properties.documentInfo;
  const { title, page, issueDate, ...issuing } = useIssuing(properties);
  // Publishing waits for page.file, so the user cannot issue a document whose preview has not
  // arrived. A retry is offered only after loading has failed. In a routine run the recurring
  // option is locked, and its label follows the picked date.
  return (
    <Screen
      header={
        <WizardHeader title={`${title} 발행`} rightItem={<DocumentShareButton file={page.file} title={title} />} />
      }
      isBusy={issuing.isBusy}
    >
      <DocumentFileView
        file={page.file}
        title={title}
        onRetry={page.hasFailed ? page.reload : undefined}
        style={wizardStyles.fill}
      />
      <DateCard title="발급기준일(예약가능)을 선택해주세요." date={issueDate} onPick={issuing.setIssueDate}>
        {documentType !== 'Estimate' && (
          <CheckLine
            role="checkbox"
            label={`${repeatWording(periodType, dayjs(issueDate))} 같은 내역으로 정기발행`}
            isChosen={issuing.isRecurring}
            disabled={properties.isRoutine}
            onPress={issuing.toggleRecurring}
          />
        )}
        {documentType !== 'Estimate' && documentType !== 'SalesInvoice' && (
          <CheckLine
            role="checkbox"
            label="같은 내역으로 거래명세서 발송"
            isChosen={issuing.withSalesInvoice}
            onPress={issuing.toggleSalesInvoice}
          />
        )}
      </DateCard>
      <StepButtons nextTitle="발행완료" canGoOn={page.file !== undefined} onNext={issuing.publish} />
    </Screen>
  );
}
