/*
 * Holds the state of the create form and turns it into a result. The pickers write changes
 * straight into that state, so the form shows them while a picker is still open, and cancelling
 * puts back the earlier value. Pressing create hands a cleaned result to useConfirmation; while
 * that has a subject, a summary is returned for the dialog, and createSchedule is what the
 * confirmation was given to call.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { getLeaveState } from '#/api/clients/store';
import { textOf } from '#/core/serverValues';
import { requiredStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import type { TimeValue } from '#/core/time';
import type { SelectionMap } from '#/state/scheduleRecords';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { showToast } from '#/ui/toast/showToast';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { useConfirmation } from '../parts/useConfirmation';
import { repeatEndText, showRepeatEndPicker, type RepeatEnd } from '../repeatEnd';
import { showContentPicker, showTimePicker } from './formPickers';
import {
  cleanName,
  payKinds,
  timeOffContents,
  weekdayLabels,
  workKinds,
  type ScheduleCreateResult,
  type Times,
} from './formValues';

export interface ScheduleCreateFormProps {
  /** True for work, false for time off. */
  isScheduleType: boolean;
  selectedCell: SelectionMap;
  /** A day of the week that the editor shows. */
  editorDate: TimeValue;
  hideRepeat?: boolean;
  /** Called once the summary is confirmed and has gone. */
  createSchedule: (result: ScheduleCreateResult) => void;
  onCloseCreateModal: () => void;
}

/**
 * A missing or unreadable value becomes 0, for which timeOffContents offers no parts of a day. The
 * hook uses the same 0 as long as there is no loaded value.
 */
async function loadLeaveUseType(): Promise<number> {
  const { data } = await getLeaveState(await requiredStoreId());
  return parseInt(textOf(data?.[0]?.value), 10) || 0;
}

export function useCreateForm({ isScheduleType, selectedCell, editorDate, createSchedule }: ScheduleCreateFormProps) {
  const leaveUseType = useLoad(loadLeaveUseType).value ?? 0;
  const [kindIndex, setKindIndex] = useState(0);
  const [name, setName] = useState('');
  const [isDirectInput, setDirectInput] = useState(false);
  const [time, setTime] = useState<Times>({ startTime: '09:00', endTime: '10:00' });
  const [openTime, setOpenTime] = useState<keyof Times>();
  const [repeatEnd, setRepeatEnd] = useState<RepeatEnd>();
  const confirmation = useConfirmation(createSchedule);

  const kinds = isScheduleType ? workKinds() : payKinds();
  // The index is set only from this same list, so the assertion holds while isScheduleType stays
  // as it was at mounting: index 2 exists for work but not for time off.
  const kind = kinds[kindIndex]!;
  const endDate = repeatEnd ? repeatEndText(repeatEnd) : null;

  function pickTime(which: keyof Times): void {
    const kindWord = isScheduleType ? strings.work : strings.dayOff;
    showTimePicker({ which, times: time, kindWord, onChange: setTime, onHide: () => setOpenTime(undefined) });
    // Set after the picker is shown, so that if an earlier wheel's onHide runs during that call,
    // it cannot wipe the new mark.
    setOpenTime(which);
  }

  function pickRepeatEnd(): void {
    showRepeatEndPicker({
      editorDate,
      selected: repeatEnd,
      confirmText: strings.complete,
      warn: tell,
      onChange: setRepeatEnd,
      onConfirm: setRepeatEnd,
      // This repeatEnd is the one from when the picker was opened, so cancelling undoes the
      // changes made since.
      onCancel: () => setRepeatEnd(repeatEnd),
    });
  }

  // Clears the name in both directions, so no picked content is left in the input and no typed
  // text on the button.
  function toggleDirectInput(): void {
    setDirectInput(!isDirectInput);
    setName('');
  }

  function create(): void {
    Keyboard.dismiss();
    WheelPicker.hide();
    // Cleans once more, as this name may not have been through the input's blur yet. A name of
    // symbols alone ends up empty and stops here with a toast.
    const cleaned = cleanName(name);
    if (!cleaned) return showToast(strings.titleIsEmptyNotCreatedSchedule);
    confirmation.ask({ endDate, time, name: cleaned, workState: kind.workState, paidState: kind.paidState });
  }

  return {
    kinds,
    kind,
    kindIndex,
    name,
    isDirectInput,
    time,
    openTime,
    endDate,
    summary: confirmation.subject && {
      ...confirmation.subject,
      kindLabel: kind.label,
      labels: weekdayLabels(selectedCell),
    },
    popup: confirmation.popup,
    chooseKind: setKindIndex,
    typeName: setName,
    // Passed as an updater, so it cleans the latest name rather than the one from this render.
    leaveName: () => setName(cleanName),
    pickContent: () => showContentPicker(timeOffContents(leaveUseType), name, setName),
    removeRepeatEnd: () => setRepeatEnd(undefined),
    toggleDirectInput,
    pickTime,
    pickRepeatEnd,
    create,
  };
}
