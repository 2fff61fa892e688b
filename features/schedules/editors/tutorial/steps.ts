/** The tutorial's steps in their order, each named after what the user is to do. */
import { strings } from '#/core/texts/strings';
import { showToast } from '#/ui/toast/showToast';
import type { CellPlace } from '../cellSelection';
import type { Control } from '../parts/Halo';

export const Step = {
  readGreeting: 0,
  selectCells: 1,
  spreadButton: 2,
  chooseWork: 3,
  enterTitle: 4,
  enterTimes: 5,
  create: 6,
  confirm: 7,
  // At 8 the new schedule is placed, and the next step follows at once.
  selectDays: 9,
  placeTemplate: 10,
  selectPerson: 11,
  holdTemplate: 12,
  confirmRepeat: 13,
  swipeWeek: 14,
  selectToDelete: 15,
  pressDelete: 16,
  answerDelete: 17,
  save: 18,
  done: 19,
} as const;

/** The row whose week is repeated. */
export const person = 1;
export const firstCells: readonly CellPlace[] = [
  { userIndex: 3, weekIndex: 2 },
  { userIndex: person, weekIndex: 4 },
  { userIndex: person, weekIndex: 5 },
];
export const guidedDays: readonly number[] = [1, 3, 5];
export const cellToDelete: CellPlace = { userIndex: person, weekIndex: 2 };

const cellControl = ({ userIndex, weekIndex }: CellPlace): Control => `cell ${userIndex} ${weekIndex}`;

const controls: Record<number, readonly Control[]> = {
  [Step.selectCells]: firstCells.map(cellControl),
  [Step.spreadButton]: ['create'],
  [Step.chooseWork]: ['work'],
  [Step.enterTitle]: ['titleBox'],
  [Step.enterTimes]: ['timeBox'],
  [Step.create]: ['formCreate'],
  [Step.confirm]: ['confirm'],
  [Step.selectDays]: guidedDays.map((weekday): Control => `day ${weekday}`),
  [Step.placeTemplate]: ['template'],
  [Step.selectPerson]: [`name ${person}`],
  [Step.holdTemplate]: ['template'],
  [Step.selectToDelete]: [cellControl(cellToDelete)],
  [Step.pressDelete]: ['delete'],
  [Step.save]: ['save'],
};

/** What pulses. Two steps begin with a moment in which to see what has just happened. */
export function highlightedAt(step: number, isTooltipShown: boolean): readonly Control[] {
  const isLooking = !isTooltipShown && (step === Step.selectDays || step === Step.selectToDelete);
  return isLooking ? [] : (controls[step] ?? []);
}

const toasts = { title: 'temporaryTitleGuidance', time: 'temporaryTime', date: 'temporaryDate' } as const;

/** Says that a sample value stands in; without a kind, that the guide wants another touch. */
export const errorTutorial = (kind?: keyof typeof toasts) => showToast(strings[kind ? toasts[kind] : 'followGuide']);
export const followGuide = () => errorTutorial();
