import { createOrder } from '#/api/order';
import { useOwnScene } from '#/core/ownScene';
import { textOf } from '#/core/serverValues';
import { currentIds } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { ask, tell } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';
import { acquisitionReport, lossReport, type InsuranceReportProps } from './insuranceReport';
import { postDisqualification, postQualification, type AcquisitionReport, type LossReport } from './reportService';

type Report = AcquisitionReport | LossReport;

const subjectOf = (report: Report) => `${report.targetUserId} ${'qualificationDate' in report}`;

/** The tries outlast the signature pad, which can be left and opened again. */
const placeFax = createOrder({
  about: subjectOf,
  send: (report: Report) => ('qualificationDate' in report ? postQualification(report) : postDisqualification(report)),
  // No call tells which reports have gone out, so the user is asked before it comes to this.
  look: async () => 'absent' as const,
});

const askToFaxAgain = () => ask('팩스가 이미 전송되었을 수 있습니다. 다시 전송하시겠습니까?');

/** Sends the signed report, and returns to the member of staff whom it is about. */
export function useReportFax(properties: InsuranceReportProps) {
  const scene = useOwnScene();
  const { isSending, send } = useSending();

  const fax = (signature: string) =>
    void send(async ({ seal, waitFor }) => {
      const { acquireDate, lossDate } = properties;
      const signer = { ...(await currentIds()), signature };
      const report = acquireDate
        ? acquisitionReport(properties, acquireDate, signer)
        : lossDate && lossReport(properties, lossDate, signer);
      if (!report) return;
      if (placeFax.unanswered(subjectOf(report)) && !(await waitFor(askToFaxAgain()))) return;
      const placed = await placeFax(report);
      if (typeof placed !== 'object') return;
      const { data } = placed.arrived;
      if (data?.status !== 'SUCCESS')
        return waitFor(tell(textOf(data?.message) || strings.invalidAttempt, textOf(data?.errorCode)));
      seal();
      await waitFor(tell('펙스 전송 성공하였습니다.'));
      scene.closeDownTo('staffInfo');
    });

  return { isSending, fax };
}
