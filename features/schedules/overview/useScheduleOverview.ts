/*
 * Gathers what the schedule overview screen needs: loaded values, the chosen day, and the actions
 * behind its buttons. On mount it requests the schedule settings and loads the tutorial answer,
 * the role and the store name side by side. Opening the editor and exporting both run through one
 * useSending, whose state is returned as isAsking. Each waits for the answers it lacks, then
 * checks that its scene is still on top before going elsewhere.
 */
import { useEffect, useState } from 'react';
import type { ScheduleDayMember } from '#/api/clients/schedules';
import { EventTracker } from '#/core/analytics';
import { ignoreFailure } from '#/core/failures';
import { handOff } from '#/core/handOff';
import { useOwnScene } from '#/core/ownScene';
import { hasPermissions, ROLE_ID_TYPE } from '#/core/roles';
import { openScene, popScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { storeTime } from '#/core/time';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { checkFullAuthority } from '#/domain/roles/permission';
import { checkScheduleTutorialAction, getSchedulePermissionAction, setScheduleSettingAction } from '#/state/actions';
import { useAppDispatch, useAppState } from '#/state/rootState';
import { useOrientation } from '#/ui/layout/useOrientation';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { sundayOf } from '../engine/scheduleTime';
import { useChosenDay } from './useChosenDay';

const storage = AuthService.getInstance();

export function useScheduleOverview() {
  useOrientation('portrait');
  const scene = useOwnScene();
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setScheduleSettingAction.REQUEST());
  }, [dispatch]);

  const isTutorial = useAppState(({ schedule }) => schedule.isTutorial);
  // Turns the action's two callbacks into a promise. A promise settles once, so onSettled rejects
  // it only if no answer came first; a later call changes nothing.
  const askForTutorial = () =>
    new Promise<boolean>((resolve, reject) => {
      dispatch(checkScheduleTutorialAction.REQUEST({ onAnswer: resolve, onSettled: reject }));
    });
  const tutorial = useLoad(askForTutorial);
  const role = useLoad(loadRoleId);
  const storeName = useLoad(storage.getStoreName).value ?? '';
  // The initialiser runs once, so the first month stays the same even if the screen is open past
  // the end of the month.
  const [firstMonth] = useState(() => storeTime().startOf('month'));
  const chosen = useChosenDay();
  const { isSending: isAsking, send } = useSending();

  // The promise's own resolve travels as the action's payload, so the wait lasts until something
  // calls it with the permission.
  const mayEdit = () => new Promise<boolean>((resolve) => dispatch(getSchedulePermissionAction.REQUEST(resolve)));

  function openScheduleEditor(): void {
    void send(async () => {
      const startTime = sundayOf(storeTime()).valueOf();
      // Asks again only if the store says that a tutorial applies and the load above has no answer
      // yet. Otherwise isTutorial as the store holds it decides.
      const isTutorialDue = isTutorial && tutorial.value === undefined ? await askForTutorial() : isTutorial;
      // A due tutorial opens without the edit permission, which is not even requested in that
      // case.
      const mayOpen = isTutorialDue || (await mayEdit());
      // The answers can take a while. If the user has moved to another scene meanwhile, opening
      // the editor now would cover it.
      if (mayOpen && scene.isOnTop()) openScene(isTutorialDue ? 'scheduleTutorial' : 'scheduleEdit', { startTime });
    });
  }

  function exportRecords(): void {
    void send(async () => {
      // Uses the role already loaded and fetches it only when that is still missing, so an early
      // press waits instead of being refused.
      if (!checkFullAuthority(role.value ?? (await loadRoleId())) || !scene.isOnTop()) return;
      EventTracker.track('timesheets_navi_excel');
      // Not awaited, so the sending state ends without waiting for the hand-off, and a failure of
      // it is not shown.
      handOff('goWorkingDocumentExport', 'WorkingDocumentExportActivity').catch(ignoreFailure);
    });
  }

  function openWorkRecords({ user_id: userId }: ScheduleDayMember): void {
    // Until a day has been chosen, the records open on the current month.
    const day = chosen.day ?? storeTime();
    const month = { startDate: day.startOf('month'), endDate: day.endOf('month') };
    openScene('staffWorkRecordAndCalendar', { userId, ...month, roleId: role.value });
  }

  function goBack(): void {
    EventTracker.track('navi_back', { Page: 'timesheet_record' });
    popScene();
  }

  // The badge needs both: a tutorial that applies, and one of these two roles.
  const hasNewBadge = isTutorial && hasPermissions([ROLE_ID_TYPE.FULL, ROLE_ID_TYPE.MID], role.value);
  return {
    storeName,
    hasNewBadge,
    firstMonth,
    chosen,
    isAsking,
    openScheduleEditor,
    exportRecords,
    openWorkRecords,
    goBack,
  };
}
