/*
 * Keeps the rows being edited in state, beside a copy of the stored ones that stays as it was
 * loaded. Changing, adding and removing rows touch only that state. Saving and creating both check
 * validity, build their entries and go through `submit`, which posts them and closes the scene.
 */
import { useState } from 'react';
import { createRolls, updateRollsList, type WorkRecordCreateItem } from '#/api/clients/staff';
import { isRefused } from '#/api/refusals';
import { EventTracker } from '#/core/analytics';
import { useOwnScene } from '#/core/ownScene';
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

/** One staff member's records of a day. Nothing is sent before the button at the bottom is pressed. */
export function useWorkRecordEditor(given: WorkRecordEditProps) {
  // Taken once on mounting: properties that change later do not overwrite what the user has
  // edited.
  const [props] = useState(() => withEditorDefaults(given));
  const { byCreateWorkLogButton, staff_id } = props;
  // The baseline for telling which rows were changed or removed. It has no setter, as an edited
  // baseline would hide those changes.
  const [tempWorkLogs] = useState(() => updateRolls(props.rolls, props.passed_rolls_id, props.record_status));
  const [workLogs, setWorkLogs] = useState(() => (byCreateWorkLogButton ? [blankWorkLog()] : tempWorkLogs));
  const scene = useOwnScene();
  const { isSending, send } = useSending({ fromWorkRecored: true });
  const isValidToSave = validEveryWorkLog(workLogs, tempWorkLogs);

  /**
   * When the answer to a new record got lost, the scene closes too: another press could make that record twice, and the
   * scene below shows whether it is there.
   */
  const submit = <Entry>(
    event: string,
    entriesOf: (store_id: string) => Entry[],
    post: (entries: Entry[]) => Promise<unknown>,
  ) =>
    void send(async () => {
      // Outside the `try`: if the store id cannot be read, nothing was sent and the scene stays
      // open.
      const entries = entriesOf(await currentStoreId());
      try {
        // With no rows and no stored records there is nothing to post, and the scene closes as
        // after a save.
        if (entries.length > 0) await post(entries);
      } catch (reason) {
        const hasNewRecord = workLogs.some(({ rolls_id }) => rolls_id === undefined);
        // A refused record was surely not made, so the user may correct it. Changes to stored
        // records can be sent again, as they carry their id.
        if (hasNewRecord && !isRefused(entries)) scene.close();
        // Thrown on so that `send` learns of the failure and the tracking and closing below are
        // skipped.
        throw reason;
      }
      EventTracker.track(event);
      scene.close();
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
      // Made outside the updater, which React may run twice: each run would take another number
      // for the key.
      const blank = blankWorkLog();
      setWorkLogs((logs) => [...logs, blank]);
    },

    async removeWorkLog(key: string) {
      if (!(await ask(strings.confirmRollDelete, strings.notice))) return;
      EventTracker.track('timesheet_edit_delete');
      // Filters the rows as they are after the question was answered, not as they were when it was
      // asked.
      setWorkLogs((logs) => logs.filter((log) => log.key !== key));
    },

    onPressSaveButton() {
      if (!isValidToSave) return;
      const changesAt = (store_id: string) =>
        getChangeOfWorkLog(workLogs, tempWorkLogs, { store_id, user_id: staff_id });
      submit('timesheet_edit_save', changesAt, updateRollsList);
    },

    onPressCreateWorkLogButton() {
      // The end stays null for a record that is still open. The default covers only a missing row.
      const { start_time_e: start_date, end_time_e: end_date = null } = workLogs[0] ?? {};
      if (!isValidToSave || !start_date) return;
      const recordAt = (store_id: string): WorkRecordCreateItem[] => [
        { create_type: 3, start_date, end_date, store_id, user_id: staff_id },
      ];
      submit('timesheet_create_save', recordAt, createRolls);
    },

    onPressBack() {
      EventTracker.track(byCreateWorkLogButton ? 'timesheet_create_x' : 'timesheet_edit_x');
      scene.close();
    },
  };
}
