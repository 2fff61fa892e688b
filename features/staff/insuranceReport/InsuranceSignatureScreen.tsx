import { popToScene, type SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { currentIds } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { SignatureScreen } from '#/features/staff/signature/SignatureScreen';
import { tell } from '#/ui/alerts';
import { useSending, type Sending } from '#/ui/loading/useSending';
import { acquisitionReport, lossReport, type InsuranceReportProps } from './insuranceReport';
import { postDisqualification, postQualification } from './reportService';

declare module '#/core/scenes' {
  interface SceneProps {
    insuranceSignature: InsuranceReportProps;
  }
}

async function fax(report: InsuranceReportProps, signature: string, { seal, waitFor }: Sending): Promise<void> {
  const date = report.acquireDate || report.lossDate;
  if (!date) return;
  const signer = { ...(await currentIds()), signature };
  const { data } = await (report.acquireDate
    ? postQualification(acquisitionReport(report, date, signer))
    : postDisqualification(lossReport(report, date, signer)));
  if (data?.status !== 'SUCCESS')
    return waitFor(tell(textOf(data?.message) || strings.invalidAttempt, textOf(data?.errorCode)));
  seal();
  await waitFor(tell('펙스 전송 성공하였습니다.'));
  popToScene('staffInfo');
}

/** The employer signs the report that somebody gains or loses social insurance, and it goes out by fax. */
export function InsuranceSignatureScreen(report: SceneProps['insuranceSignature']) {
  const { isSending, send } = useSending();
  return (
    <SignatureScreen isBusy={isSending} onSigned={(image) => void send((sending) => fax(report, image, sending))} />
  );
}
