/*
 * Runs the tutorial as a script over a sample kept in local state. Most handlers are wrapped in
 * at, so they act at one step and otherwise ask to follow the guide. Acting changes the sample
 * through the functions of sampleWeeks and then moves the step, at once with increaseStep or after
 * a look at the result with pause. A single open value says which overlay is up, so opening one
 * closes another.
 */
import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { setScheduleTutorialAction } from '#/state/actions';
import { useAppDispatch } from '#/state/rootState';
import { showToast } from '#/ui/toast/showToast';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { changeSelection } from '../../engine/cells';
import { sundayOf } from '../../engine/scheduleTime';
import { askWhatToDelete } from '../askWhatToDelete';
import { columnCells, countSelected, isSameCell, rowCells, toggleTogether, type CellPlace } from '../cellSelection';
import type { EditorAction } from '../parts/ScheduleEditorTopBar';
import { weeksFrom } from '../parts/useWeekPages';
import { repeatEndOn, repeatEndWheels, wheelTexts } from '../repeatEnd';
import { createSample, deleteSelected, nextWeek, placeTemplate, repeatUntil, unselected } from './sampleWeeks';
import { cellToDelete, errorTutorial, firstCells, followGuide, guidedDays, person, Step } from './steps';
import { useGuide } from './useGuide';

/** Next week's Thursday, counted from this week's Sunday. */
const lastRepeatedDay = 11;

/** The editor's picker, with wheels that spring back and no way out but to confirm. */
function showFixedRepeatEnd(sunday: number, onConfirm: () => void): void {
  // Day 11 is 7 + 4, a Thursday. repeatUntil gets the same constant, so the picker's date and the
  // filled cells agree.
  const end = repeatEndOn(storeTime(sunday).add(lastRepeatedDay, 'day'));
  WheelPicker.show({
    ...repeatEndWheels(end),
    confirmText: strings.complete,
    onConfirm,
    onChange() {
      errorTutorial('date');
      WheelPicker.select(wheelTexts(end));
    },
    onCancel() {
      followGuide();
      showFixedRepeatEnd(sunday, onConfirm);
    },
  });
}

/** The script. Nothing of it is stored or sent, but that it has been gone through. */
export function useTutorial(startTime: number) {
  const dispatch = useAppDispatch();
  const scene = useOwnScene();
  const guide = useGuide();
  const { step, at, increaseStep, pause } = guide;
  // Reckoned once, so the weeks stay the same however long the tutorial lasts. They start with the
  // current week; startTime is only passed on at the end.
  const [weeks] = useState(() => weeksFrom(sundayOf(storeTime()).valueOf(), [0, 1]));
  const [sample, setSample] = useState(createSample);
  const [open, setOpen] = useState<'choices' | 'form' | 'picker' | 'endMessage'>();
  const selectCell = countSelected(sample.selectedCell);

  /** Gives the number of cells that are selected afterwards. */
  function toggle(cells: CellPlace[]): number {
    const selectedCell = changeSelection(sample.selectedCell, { data: toggleTogether(sample.selectedCell, cells) });
    setSample({ ...sample, selectedCell });
    return countSelected(selectedCell);
  }

  function onScheduleSelect(cell: CellPlace): void {
    const wanted = step === Step.selectCells ? firstCells : step === Step.selectToDelete ? [cellToDelete] : [];
    if (!wanted.some((other) => isSameCell(other, cell))) return followGuide();
    // Only wanted cells get this far and both steps begin with an empty selection, so equal
    // numbers mean that all are selected, in whatever order. step + 1 relies on spreadButton and
    // pressDelete directly following their selecting steps.
    if (toggle([cell]) === wanted.length) increaseStep(step + 1);
  }

  // Without an answer nothing is deleted and only the selection is cleared; the script goes on to
  // saving either way.
  function endDeleting(isAll?: boolean): void {
    setSample((before) => (isAll === undefined ? unselected(before) : deleteSelected(before, isAll)));
    increaseStep(Step.save);
  }

  return {
    guide,
    weeks,
    sample,
    selectCell,
    open,
    onScheduleSelect,
    closeForm: () => setOpen(undefined),

    toggleEditorBtn: at(Step.spreadButton, () => {
      if (open === 'choices') return followGuide();
      setOpen('choices');
      // Until the half second is over the step is still spreadButton, so a touch on a choice or a
      // second one on the button only brings the toast.
      setTimeout(() => increaseStep(Step.chooseWork), 500);
    }),

    onPressCreate: at(Step.chooseWork, (isWork: boolean) => {
      if (!isWork) return followGuide();
      setOpen('form');
      increaseStep(Step.enterTitle);
    }),

    onCreated(): void {
      setSample(placeTemplate);
      // Moving on at once hides the summary, which shows only at confirm. The pause to the same
      // step then merely holds back tooltip and pulse for 1.5 seconds.
      increaseStep(Step.selectDays);
      pause(Step.selectDays, 1500);
    },

    onSelectColumn: at(Step.selectDays, (weekday: number) => {
      if (!guidedDays.includes(weekday)) return followGuide();
      const count = toggle(columnCells(weekday, sample.workData));
      // Three days of eight people make 24 cells.
      if (count === guidedDays.length * sample.workData.length) increaseStep(Step.placeTemplate);
    }),

    onScheduleInsert: at(Step.placeTemplate, () => {
      // The first touch clears the selection but the step lasts another second, so a second touch
      // in that time finds no cell.
      if (selectCell === 0) showToast(strings.selectCellEditFirst);
      else setSample(placeTemplate);
      pause(Step.selectPerson);
    }),

    onSelectRow: at(Step.selectPerson, (userIndex: number) => {
      if (userIndex !== person) return followGuide();
      // repeatUntil goes by person rather than by this selection, which it clears.
      toggle(rowCells(person));
      pause(Step.holdTemplate);
    }),

    _showDatePicker: at(Step.holdTemplate, () => {
      pause(Step.confirmRepeat);
      setOpen('picker');
      showFixedRepeatEnd(weeks[0]!, () => {
        setOpen(undefined);
        // The picker confirms long after this render, so the change starts from the latest sample,
        // not from the one captured here.
        setSample((before) => repeatUntil(before, lastRepeatedDay));
        pause(Step.swipeWeek);
      });
    }),

    onCalendarMove: at(Step.swipeWeek, () => {
      setSample(nextWeek);
      increaseStep(Step.selectToDelete);
      pause(Step.selectToDelete);
    }),

    onPressDelete: at(Step.pressDelete, () => {
      // Leaves pressDelete before the question appears, so another press cannot ask twice.
      increaseStep(Step.answerDelete);
      askWhatToDelete(endDeleting, () => endDeleting());
    }),

    onPressButton: at(Step.save, (action: EditorAction) => (action === 'save' ? setOpen('endMessage') : followGuide())),

    /** The editor opens whether or not the server hears of it. */
    finish(): void {
      // A second confirm must not send the request or replace the scene again.
      if (step === Step.done) return;
      increaseStep(Step.done);
      dispatch(setScheduleTutorialAction.REQUEST());
      scene.replaceWith('scheduleEdit', { startTime });
    },
  };
}
