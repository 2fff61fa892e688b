/*
 * Loads a staff member's records for a period and gives the screen its values and actions. The
 * person's role and profile come first, and the month is asked for only once they are there. What
 * was asked for sits in one state object; each loaded month carries the period and edition it
 * answers, so records and heading change together. Word from another scene that records have
 * changed starts the whole load anew.
 */
import { useState } from 'react';
import type { Id } from '#/api/clients/endpoint';
import { getScheduleRollByStaff } from '#/api/clients/schedules';
import { getStaffInfoOne } from '#/api/clients/staff';
import { SUCCESSFUL_RESPONSE } from '#/api/reply';
import { EventTracker } from '#/core/analytics';
import { useSceneRefresh } from '#/core/ownScene';
import { listOf, textOf, UnreadableReply } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { checkFullAuthority } from '#/domain/roles/permission';
import { tell } from '#/ui/alerts';
import { useLastKnown } from '#/ui/loading/useLastKnown';
import { useLoad } from '#/ui/loading/useLoad';
import { showMonthWheel } from '#/ui/wheelPicker/monthWheel';
import { editingOf, openWorkRecordEditor, type WorkRecordEditProps } from '../editor/editorProps';
import { monthOf, monthsBetween, type Period } from '../recordTimes';
import { buildMonthRecords, type DayScheduleItem } from './monthItems';

declare module '#/core/scenes' {
  interface SceneRefresh {
    /** A staff member's work has been closed. */
    fromWorkClosed: boolean;
  }
}

export interface MonthlyCalendarProps {
  userId?: number;
  service_type?: number;
  storeId?: Id;
  /** Moments in the first and the last month that are shown at first; this month without them. */
  startTime?: number;
  endTime?: number;
  userName?: string;
  positionName?: string;
  imageUrl?: string;
  prevSceneName?: string;
  /** The staff member has left: the records can only be read. */
  fromRetirementPage?: boolean;
}

async function loadRoleAndProfile({ storeId, userId, service_type }: MonthlyCalendarProps) {
  const roleId = await loadRoleId();
  const question = { store_id: storeId || 0, user_id: userId || 0, service_type: service_type || 0 };
  return { roleId, user_info: (await getStaffInfoOne(question)).profileVO };
}

async function getSchedule({ userId, storeId }: MonthlyCalendarProps, period: Period) {
  const search = { end_time: period.end, start_time: period.start, store_id: storeId || 0 };
  const reply = await getScheduleRollByStaff(userId || 0, search);
  // A refusal is told to the user and then thrown, so that the load fails instead of passing for
  // an empty month.
  if (reply.return_code !== SUCCESSFUL_RESPONSE.OK) {
    await tell(textOf(reply.return_message) || strings.invalidAttempt, strings.notice);
    throw new UnreadableReply('The month was refused');
  }
  return buildMonthRecords(listOf(reply.rolls), listOf(reply.schedules));
}

/**
 * Gives a missing time back as null, where an entry holds 0. The item's own day and type come
 * after the spread, so that they win.
 */
function editingOfItem({ entries, StandardStartTime, ScheduleType }: DayScheduleItem): WorkRecordEditProps {
  const records = entries.map((entry) => ({
    rolls_id: entry.RollsId,
    status: entry.Status,
    start_time_e: entry.RollStartTimeLong || null,
    end_time_e: entry.RollEndTimeLong || null,
  }));
  return { ...editingOf(records), current_date: StandardStartTime, schedule_type: ScheduleType };
}

export function useMonthlyCalendar(props: MonthlyCalendarProps) {
  // Worked out anew at each call: without given times, a refresh after the month has turned moves
  // on to the new one.
  const openingPeriod = () => monthsBetween(props.startTime, props.endTime);
  // `edition` counts how often the records have been changed: those of an earlier one are not shown again.
  const [asked, setAsked] = useState(() => ({ period: openingPeriod(), edition: 0 }));
  const person = useLoad(() => loadRoleAndProfile(props));
  const isKnown = person.value !== undefined;
  // Nothing is requested until the person is known. Spreading `asked` into the value notes which
  // question these records answer.
  const month = useLoad(
    async () => (isKnown ? { ...asked, records: await getSchedule(props, asked.period) } : undefined),
    [isKnown, asked],
  );
  const last = useLastKnown(month.value, undefined);
  // While another month loads, the edition is the same and the previous month stays in view. After
  // a change to the records the edition is higher, so the old ones no longer match.
  const shown = last?.edition === asked.edition ? last : undefined;
  const period = shown?.period ?? asked.period;

  async function init(): Promise<void> {
    // Goes back to the opening period, and only if the person could be loaded. The update takes
    // the current state, which may have changed during the wait.
    if (await person.reload()) setAsked(({ edition }) => ({ period: openingPeriod(), edition: edition + 1 }));
  }

  useSceneRefresh(({ fromWorkRecored, fromWorkClosed, needToUpdate }) => {
    if (fromWorkRecored || fromWorkClosed || needToUpdate) void init();
  });

  const track = (event: string) => EventTracker.track(event, { pre_page: props.prevSceneName || '' });

  // Without a person the press only tries to load one; without full authority it ends before
  // anything is tracked or opened.
  function openEditor(event: string, editing: WorkRecordEditProps): void {
    if (!person.value) return void person.reload();
    if (!checkFullAuthority(person.value.roleId)) return;
    track(event);
    openWorkRecordEditor({ ...editing, staff_id: props.userId, prevSceneName: 'staffRecords' });
  }

  function showMonth(chosen: Period): void {
    track('staffRecords_month_select');
    // Both ends must match: with February to March in view, choosing March is a new question and
    // not a reload.
    if (chosen.start === asked.period.start && chosen.end === asked.period.end) void month.reload();
    else setAsked({ ...asked, period: chosen });
  }

  return {
    records: shown?.records,
    endPeriodTime: period.end,
    isLoading: person.isLoading || month.isLoading,
    hasFailed: person.hasFailed || month.hasFailed,
    // The month cannot be loaded without the person, whose arrival then starts the month by
    // itself.
    retry: () => (isKnown ? month.reload() : person.reload()),
    openDay: (item: DayScheduleItem) => openEditor('staffRecords_date_select', editingOfItem(item)),
    createRecord: () => openEditor('staffRecords_create', { byCreateWorkLogButton: true }),

    pickMonth() {
      if (!person.value) return;
      // An unreadable join date makes the wheel begin at the current month.
      const joined = storeTime(person.value.user_info?.join_date || undefined);
      showMonthWheel({
        first: joined.isValid() ? joined : storeTime(),
        last: storeTime(),
        selected: storeTime([storeTime(period.start).year(), storeTime(period.end).month(), 1]),
        fontSize: 22,
        onConfirm: (first) => showMonth(monthOf(first.valueOf())),
      });
    },
  };
}
