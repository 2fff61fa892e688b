/*
 * Keeps the chosen period and carries an export through: whole days are worked out, payroll stops
 * at abnormal records, the server builds the file, and the file is downloaded and handed to a
 * mail. The steps run in that order inside one send, and a failure leaves the later ones undone.
 * The preset and both ends of the period sit in one state, so a preset replaces them together.
 */
import { useState } from 'react';
import { getAbnormalCommuteForStoreDate } from '#/api/clients/workRecords';
import { ignoreFailure } from '#/core/failures';
import { openScene } from '#/core/scenes';
import { listOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { showAlert } from '#/platform/alert';
import { useSending } from '#/ui/loading/useSending';
import type { Period } from '../records/recordTimes';
import { exportDownload } from './exportClient';
import { fetchReport, mailReport } from './mailReport';

export type Preset = 7 | 30 | 90;

/** Today and so many days before it. */
function lastDays(preset: Preset) {
  // One reading of the clock serves both ends. With 7 chosen on 31 March the start falls on 24
  // March, so the period touches 8 calendar days, today included.
  const now = storeTime();
  return { preset, start: now.subtract(preset, 'day').valueOf(), end: now.valueOf() };
}

/**
 * One abnormal record in the period is enough to hold the payroll back.
 */
async function hasAbnormalRecords(store_id: string, { start, end }: Period): Promise<boolean> {
  const reply = await getAbnormalCommuteForStoreDate({ store_id, start_date: start, end_date: end });
  return listOf(reply.storeAbnormalCommuteList).length > 0;
}

/**
 * Neither button goes on with the export: one closes the alert, the other opens the list for the
 * same period. After correcting, the user has to start the export again.
 */
function offerToCorrect({ start, end }: Period): void {
  showAlert(strings.excelExportNotAvailable, strings.noticeModifyAbnormalRoll, [
    { text: strings.confirm, style: 'cancel' },
    {
      text: strings.goToModify,
      onPress: () => openScene('rollsAbnormalList', { startTimestamp: start, endTimestamp: end }),
    },
  ]);
}

export function useExcelExport(excelType: string | undefined) {
  const [chosen, setChosen] = useState(() => lastDays(7));
  const { isSending, send } = useSending();

  const exportFile = () =>
    void send(async ({ waitFor }) => {
      const storeId = await currentStoreId();
      // The state holds moments with a time of day, while the request covers whole days. Chosen at
      // 22:00, the start moves back to 00:00 of its day and the end on to 23:59:59.999, both on
      // the workplace's clock.
      const start = storeTime(chosen.start).startOf('day').valueOf();
      const end = storeTime(chosen.end).endOf('day').valueOf();
      // Wages cannot be worked out from records that lack a time.
      if (excelType === 'payroll' && (await hasAbnormalRecords(storeId, { start, end })))
        return offerToCorrect({ start, end });
      const reply = await exportDownload({
        start_time: start,
        end_time: end,
        store_ids: [storeId],
        excel_service_type: 1,
      });
      // A failed download rejects here, so no mail is composed.
      const report = await waitFor(fetchReport(required(reply.download_url)));
      // Not waited for: a mail program may never answer, and the button must work again.
      mailReport(report).catch(ignoreFailure);
    });

  return {
    ...chosen,
    isSending,
    // The clock is read anew at each press, so a form left open past midnight moves on to the new
    // day.
    choosePreset: (preset: Preset) => setChosen(lastDays(preset)),
    changeDays: (days: Partial<Period>) => setChosen((before) => ({ ...before, ...days })),
    exportFile,
  };
}
