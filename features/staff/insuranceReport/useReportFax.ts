/*
 * Turns a signature into a report, faxes it, and closes the signature scene once the server has
 * confirmed success. The hook builds the report from its properties and the current ids, and hands
 * it to placeFax, which is shared by all uses of the hook. Any other outcome leaves the scene
 * open.
 */
import { useOwnScene } from '#/core/ownScene';
import { textOf } from '#/core/serverValues';
import { currentIds } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { createUnseenOrder } from '#/domain/orders/unseenOrder';
import { tell } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';
import { acquisitionReport, lossReport, type InsuranceReportProps } from './insuranceReport';
import { postDisqualification, postQualification, type AcquisitionReport, type LossReport } from './reportService';

type Report = AcquisitionReport | LossReport;

/** The tries outlast the signature pad, which can be left and opened again. */
const placeFax = createUnseenOrder({
  // Names a report by person and kind, such as "7 true" for the acquisition of staff member 7. The
  // signature and the date are not part of it, so signing again still counts as the same report.
  about: (report: Report) => `${report.targetUserId} ${'qualificationDate' in report}`,
  send: (report) => ('qualificationDate' in report ? postQualification(report) : postDisqualification(report)),
  question: '팩스가 이미 전송되었을 수 있습니다. 다시 전송하시겠습니까?',
});

/** Sends the signed report, and returns to the member of staff whom it is about. */
export function useReportFax(properties: InsuranceReportProps) {
  const scene = useOwnScene();
  const { isSending, send } = useSending();

  const fax = (signature: string) =>
    void send(async (sending) => {
      const { acquireDate, lossDate } = properties;
      const signer = { ...(await currentIds()), signature };
      // An acquisition date wins when both dates are given. With neither, nothing is sent.
      const report = acquireDate
        ? acquisitionReport(properties, acquireDate, signer)
        : lossDate && lossReport(properties, lossDate, signer);
      if (!report) return;
      const reply = await placeFax(report, sending);
      if (!reply) return;
      const { data } = reply;
      // An answer alone is not success: any other status shows the server's message, or a general
      // one if it is empty, and returns before the scene is closed.
      if (data?.status !== 'SUCCESS')
        return sending.waitFor(tell(textOf(data?.message) || strings.invalidAttempt, textOf(data?.errorCode)));
      sending.seal();
      await sending.waitFor(tell('펙스 전송 성공하였습니다.'));
      scene.closeDownTo('staffInfo');
    });

  return { isSending, fax };
}
