/** The way of a finished spreadsheet: onto the phone, and from there into a mail. */
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { downloadFile, DownloadRefused } from '#/platform/download';
import { fileAddress, reachableFolder } from '#/platform/files';
import { composeMail } from '#/platform/mailComposer';
import type { OutgoingFile } from '#/platform/outgoingFile';
import { tell } from '#/ui/alerts';

/** It takes the place of an earlier one of the same day. */
export async function fetchReport(address: string): Promise<OutgoingFile> {
  const fileName = `KELVO_REPORT_${storeTime().format('YYYY-MM-DD')}.xlsx`;
  try {
    return {
      uri: await fileAddress(await downloadFile({ address, folder: reachableFolder(), name: fileName })),
      fileName,
    };
  } catch (reason) {
    if (reason instanceof DownloadRefused) void tell(strings.downloadFailed, strings.excelExportNotAvailable);
    throw reason;
  }
}

export async function mailReport(report: OutgoingFile): Promise<void> {
  const outcome = await composeMail({
    subject: strings.kelvoReport,
    attachments: [report],
    body: '<b> </b>',
    isHtml: true,
  });
  if (outcome === 'not_available') await tell(strings.emailNotAvailable, strings.excelExportNotAvailable);
}
