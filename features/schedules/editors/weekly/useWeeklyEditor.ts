/*
 * Joins the shown week, the touches on its cells and the edits into what the weekly editor's
 * screen needs. Rows, selection and staged state come from the store, while the flags for an edit
 * or a save under way are local, so that another editor's progress is not mistaken for this one's.
 * Each insert, swap or deletion goes through beginEdit, which blocks touches and week loads until
 * the workers report that it has settled. Saves and reverts go through a confirmation first.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useBackKey, useIsOnTop, useOwnScene } from '#/core/ownScene';
import { strings } from '#/core/texts/strings';
import * as actions from '#/state/actions';
import { useAppDispatch, useAppState } from '#/state/rootState';
import type { ScheduleInsertInput, ScheduleTemplateChip, ScheduleWorkerRow, StagedEdit } from '#/state/scheduleRecords';
import { tell } from '#/ui/alerts';
import { showToast } from '#/ui/toast/showToast';
import { splitTimes, weekKey } from '../../engine/scheduleTime';
import { askWhatToDelete } from '../askWhatToDelete';
import { countSelected } from '../cellSelection';
import type { EditorAction } from '../parts/ScheduleEditorTopBar';
import { useConfirmation } from '../parts/useConfirmation';
import { repeatEndText, showRepeatEndPicker } from '../repeatEnd';
import { useCellTouches } from './useCellTouches';
import { useShownWeek } from './useShownWeek';

type NewSchedule = Omit<ScheduleInsertInput, keyof StagedEdit>;

const noRows: ScheduleWorkerRow[] = [];

/**
 * A template of "22:00-26:30" gives startTime "22:00" and endTime "26:30"; hours past 24 are kept
 * as text.
 */
function scheduleFrom({ id, name, line, time, schedule_type, holiday_type }: ScheduleTemplateChip): NewSchedule {
  const [startTime, endTime] = splitTimes(time);
  return { name, line, schedule_type, holiday_type, time: { startTime, endTime }, template_id: id };
}

/** Every change is staged by the schedule workers; only a save reaches the server's schedules. */
export function useWeeklyEditor(startTime: number) {
  const dispatch = useAppDispatch();
  const scene = useOwnScene();
  const edit = useAppState(({ schedule }) => schedule.edit);
  const isRootSpinnerShow = useAppState(({ schedule }) => schedule.isRootSpinnerShow);
  const [isSticker, setSticker] = useState(true);
  const [isStaging, setStaging] = useState(false);
  const [isSaving, setSaving] = useState(false);

  const onPressClose = () => scene.close();
  // The editor closes only after the message has been dismissed.
  const invalidPermission = (message: string) => void tell(message).then(onPressClose);

  const week = useShownWeek({ startTime, isStaging, invalidPermission });
  const { editorDate, hasLoaded } = week;
  const shownKey = weekKey(editorDate);
  // Rows left from an earlier visit are held back until this editor has loaded its week. A missing
  // week gives the shared noRows, whose identity tells it from a week that loaded with an empty
  // list.
  const rows = (hasLoaded && edit.worker[shownKey]) || noRows;
  const isSpinnerShow = edit.isSpinnerShow || isStaging || week.isChanging;
  // On its way out the editor loses its rows to the overview, which is no failure.
  const hasFailed = useIsOnTop() && rows === noRows && !isSpinnerShow;
  // Gates touches, buttons and the selection count. Unlike isSpinnerShow it also covers a save and
  // the time before the first week is there.
  const isWaiting = isSpinnerShow || isRootSpinnerShow || !hasLoaded;
  // After an edit that has failed the cells are still selected, and count again.
  const selectCell = isWaiting ? 0 : countSelected(edit.selectedCell);

  const hasEarlierEdits = hasLoaded && edit.isAlert;
  // The dependency is a boolean, so the notice comes when it turns true and not at each later
  // change of the edit.
  useEffect(() => {
    if (hasEarlierEdits) void tell(strings.temporarySaveHistory);
  }, [hasEarlierEdits]);

  const leaveSaved = useEffectEvent(() => {
    // The scene is closed before isSave is reset for whichever editor comes next.
    onPressClose();
    dispatch(actions.isSaveReset.REQUEST());
  });
  // Another editor may lie over this one.
  const isSaved = isSaving && edit.isSave;
  useEffect(() => {
    if (isSaved) leaveSaved();
  }, [isSaved]);
  useBackKey(() => isRootSpinnerShow);

  // Must be called for every edit that is dispatched, as its result carries the callbacks. If
  // onSettled did not come, isStaging would stay true and the editor would keep waiting.
  function beginEdit() {
    setSticker(false);
    setStaging(true);
    return { currentPageStartDate: editorDate, callback: invalidPermission, onSettled: () => setStaging(false) };
  }

  const insert = (schedule: NewSchedule) =>
    void dispatch(actions.insertScheduleAction.REQUEST({ ...schedule, ...beginEdit() }));

  const cells = useCellTouches({
    editorDate,
    rows,
    selectedCell: edit.selectedCell,
    isWaiting,
    onSwap: (prev, next) => dispatch(actions.swapCellsAction.REQUEST({ prev, next, ...beginEdit() })),
  });

  function hasSelection(): boolean {
    // While waiting, selectCell is 0 whatever is selected, so the hint is held back and the press
    // is ignored.
    if (!isWaiting && selectCell === 0) showToast(strings.selectCellEditFirst);
    return selectCell > 0;
  }

  function onScheduleInsert(template: ScheduleTemplateChip): void {
    if (hasSelection()) insert(scheduleFrom(template));
  }

  function onLongPressTemplate(template: ScheduleTemplateChip): void {
    // Asked before the picker opens, so nobody picks an end date for an insert that has no cells.
    if (!hasSelection()) return;
    showRepeatEndPicker({
      editorDate,
      warn: (text) => tell('', text),
      onConfirm: (end) => insert({ ...scheduleFrom(template), endDate: repeatEndText(end) }),
    });
  }

  const onPressDelete = () =>
    askWhatToDelete((isAll) => dispatch(actions.deleteScheduleAction.REQUEST({ isAll, ...beginEdit() })));

  const confirmation = useConfirmation((actionType: EditorAction) => {
    setSticker(false);
    // A revert is given the key of the shown week, such as "20240310", and does not mark the
    // editor as saving, so it does not close it.
    if (actionType === 'revert') return void dispatch(actions.revertScheduleAction.REQUEST(shownKey));
    // Set before the request, so that this editor recognises the success that follows as its own.
    setSaving(true);
    dispatch(actions.saveScheduleAction.REQUEST());
  });

  function onPressButton(actionType: EditorAction): void {
    // Without staged edits there is nothing to save or revert, so no question is asked.
    if (edit.isTempData && !isWaiting) confirmation.ask(actionType);
  }

  return {
    week,
    edit,
    rows,
    hasFailed,
    cells,
    selectCell,
    isSticker,
    isSpinnerShow,
    isRootSpinnerShow,
    /** While an edit or a revert is under way, the week that it will reload stays. */
    mayChangeWeek: week.isChanging || !isSpinnerShow,
    confirmation,
    insert,
    onScheduleInsert,
    onLongPressTemplate,
    onPressDelete,
    onPressButton,
    onPressClose,
  };
}
