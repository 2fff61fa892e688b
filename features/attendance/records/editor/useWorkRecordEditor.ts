import { useState } from 'react';
import { createRolls, updateRollsList } from '#/api/clients/staff';
import { EventTracker } from '#/core/analytics';
import { popAndRefresh, popScene } from '#/core/scenes';
import { currentStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { ask } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';
import { withEditorDefaults, type WorkRecordEditProps } from './editorProps';
import {
  blankWorkLog,
  getChangeOfWorkLog,
  isEndTooEarly,
  updateRolls,
  validEveryWorkLog,
  type WorkLog,
} from './workLogs';

async function saveChanges(workLogs: WorkLog[], tempWorkLogs: WorkLog[], staffId: number): Promise<void> {
  const changes = getChangeOfWorkLog(workLogs, tempWorkLogs, { store_id: await currentStoreId(), user_id: staffId });
  if (changes.length > 0) await updateRollsList(changes);
  EventTracker.track('timesheet_edit_save');
}

async function createRecord(start: number, end: number | null, staffId: number): Promise<void> {
  const store_id = await currentStoreId();
  await createRolls([{ create_type: 3, start_date: start, end_date: end, store_id, user_id: staffId }]);
  EventTracker.track('timesheet_create_save');
}

/** One staff member's records of a day. Nothing is sent before the button at the bottom is pressed. */
export function useWorkRecordEditor(given: WorkRecordEditProps) {
  const [props] = useState(() => withEditorDefaults(given));
  const { byCreateWorkLogButton, staff_id } = props;
  const [tempWorkLogs] = useState(() => updateRolls(props.rolls, props.passed_rolls_id, props.record_status));
  const [workLogs, setWorkLogs] = useState(() => (byCreateWorkLogButton ? [blankWorkLog()] : tempWorkLogs));
  const { isSending, send } = useSending();
  const isValidToSave = validEveryWorkLog(workLogs, tempWorkLogs);

  const submit = (request: () => Promise<void>) =>
    send(async () => {
      await request();
      popAndRefresh({ fromWorkRecored: true });
    });

  return {
    workLogs,
    byCreateWorkLogButton,
    selectedDate: props.current_date,
    isValidToSave,
    isSending,
    isEndTooEarly: (log: WorkLog) => isEndTooEarly(log, tempWorkLogs),

    changeWorkLog: (key: string, change: (log: WorkLog) => WorkLog) =>
      setWorkLogs((logs) => logs.map((log) => (log.key === key ? change(log) : log))),

    onPressAddWorkLogButton() {
      EventTracker.track('timesheet_edit_add');
      const blank = blankWorkLog();
      setWorkLogs((logs) => [...logs, blank]);
    },

    async removeWorkLog(key: string) {
      if (!(await ask(strings.confirmRollDelete, strings.notice))) return;
      EventTracker.track('timesheet_edit_delete');
      setWorkLogs((logs) => logs.filter((log) => log.key !== key));
    },

    onPressSaveButton() {
      if (isValidToSave) void submit(() => saveChanges(workLogs, tempWorkLogs, staff_id));
    },

    onPressCreateWorkLogButton() {
      const { start_time_e: start, end_time_e: end = null } = workLogs[0] ?? {};
      if (isValidToSave && start) void submit(() => createRecord(start, end, staff_id));
    },

    onPressBack() {
      EventTracker.track(byCreateWorkLogButton ? 'timesheet_create_x' : 'timesheet_edit_x');
      popScene();
    },
  };
}
