/*
 * Holds the state of one staff member's month: which period is asked for, what was loaded for it,
 * and what a press on a row does. `asked` drives both the records and the leave; a new object in
 * it starts new loads. Each loaded month carries the period and edition it was asked with, so the
 * hook can tell whether the last known value may still be shown. An edit raises the edition, while
 * choosing another month changes only the period.
 */
import { useState } from 'react';
import { getStoreSetting } from '#/api/clients/schedules';
import { getStaffScheduleList } from '#/api/clients/staffSchedules';
import { useOwnScene, useSceneRefresh } from '#/core/ownScene';
import { required } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { currentStoreId } from '#/core/storage/currentIds';
import type { Dayjs } from '#/core/time';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { checkFullAuthority } from '#/domain/roles/permission';
import { useLastKnown } from '#/ui/loading/useLastKnown';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { editingOf, openWorkRecordEditor } from '../editor/editorProps';
import { isSameDate, monthOf, type Period } from '../recordTimes';
import { getStaffAnnualLeave } from './annualLeave';
import { buildWorkRecordDays, type PressedRecord } from './workRecordDays';
import { summaryOf } from './workSummary';

export interface StaffMonthProps {
  userId: number;
  /** The first and the last instant of the month that is shown first; 0 for this month. */
  startDate: Dayjs | Date | number;
  endDate: Dayjs | Date | number;
  /** The signed-in user's role in the workplace; 0 or nothing where the opener had no answer. */
  roleId: number | undefined;
}

function firstPeriod({ startDate, endDate }: StaffMonthProps): Period {
  // Each end falls back by itself. `Number` turns a `Dayjs` or `Date` into its milliseconds, and 0
  // gives way to this month.
  const thisMonth = monthOf();
  return { start: Number(startDate) || thisMonth.start, end: Number(endDate) || thisMonth.end };
}

/**
 * The setting and the list are fetched one after the other, and a failure of either, or a reply
 * without `member_info`, fails the whole month.
 */
async function loadMonth(userId: number, period: Period) {
  const store_id = await currentStoreId();
  const { setting } = await getStoreSetting(store_id);
  const search = { store_id, search_start_date: period.start, search_end_date: period.end };
  const info = required((await getStaffScheduleList(userId, search)).member_info);
  return { setting, summary: summaryOf(info), days: buildWorkRecordDays(info, period) };
}

const loadAnnualLeave = async (userId: number) => (await getStaffAnnualLeave(await currentStoreId(), userId)).data;

/** A row without records opens the editor on its own day, where some can be added. */
function editRecords(records: readonly PressedRecord[], time: number, userId: number): void {
  const stored = records.map(({ rollsId, status, startTime, endTime }) => ({
    rolls_id: rollsId,
    status,
    start_time_e: startTime,
    end_time_e: endTime,
  }));
  // The editor's date is the first record's standard time; failing that, the present moment for
  // today and the row's own time for another day. An empty row of 1 January opens at that day's
  // start.
  openWorkRecordEditor({
    ...editingOf(stored),
    current_date: records[0]?.standardTime || (isSameDate(time, Date.now()) ? Date.now() : time),
    staff_id: userId,
    prevSceneName: 'staffRecords',
  });
}

export function useStaffMonth(props: StaffMonthProps) {
  const { userId, roleId } = props;
  const scene = useOwnScene();
  // `edition` counts how often the records have been changed.
  const [asked, setAsked] = useState(() => ({ period: firstPeriod(props), edition: 0 }));
  // Spreading `asked` into the value ties the figures to their period, so the heading follows what
  // is shown rather than what was asked last.
  const month = useLoad(async () => ({ ...asked, ...(await loadMonth(userId, asked.period)) }), asked);
  const leave = useLoad(() => loadAnnualLeave(userId), asked);
  const storeName = useLoad(() => AuthService.getInstance().getStoreName());
  const { isSending, send } = useSending();
  const last = useLastKnown(month.value, undefined);
  // One failure is enough to end the spinner, even while the other load is still running.
  const isLoading = (month.isLoading || leave.isLoading) && !month.hasFailed && !leave.hasFailed;
  // Records from before a change stay only under the spinner: without it they would pass for the new ones.
  const shown = isLoading || last?.edition === asked.edition ? last : undefined;
  const annualLeaveInfo = useLastKnown(leave.value, undefined);

  const reload = () => Promise.all([month.reload(), leave.reload()]);

  useSceneRefresh(({ fromWorkRecored }) => {
    // The refresh below passes `false`, which has to end here, or an edit would be counted again.
    if (!fromWorkRecored) return;
    // The day's cards below show the same records.
    scene.leaveNews({ fromWorkRecored: true });
    scene.refresh({ fromWorkRecored: false });
    // The updater form keeps the period that is current when the edit is reported, and the new
    // object starts the loads even though the month is the same.
    setAsked(({ period, edition }) => ({ period, edition: edition + 1 }));
  });

  return {
    isSpinnerShow: isSending || isLoading,
    hasFailed: month.hasFailed,
    storeName: storeName.value ?? '',
    storeSettingInfo: shown?.setting,
    period: shown?.period ?? asked.period,
    headerData: shown?.summary,
    workListData: shown?.days ?? [],
    annualLeaveInfo,
    reload,

    onDateApply(start: Dayjs) {
      // Both ends are compared, because the opener's first period need not be a whole month. The
      // same month is loaded again only after a failure.
      const chosen = monthOf(start.valueOf());
      if (chosen.start !== asked.period.start || chosen.end !== asked.period.end)
        setAsked({ ...asked, period: chosen });
      else if (month.hasFailed) void reload();
    },

    onPressRoll: (records: readonly PressedRecord[], time: number) =>
      void send(async () => {
        // The scene is checked last, since it may have been left or covered while the role was
        // loading.
        if (checkFullAuthority(roleId || (await loadRoleId())) && scene.isOnTop()) editRecords(records, time, userId);
      }),
  };
}
