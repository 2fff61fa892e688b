/*
 * Places the tooltip for the steps that happen on the editor itself. A layer exactly as wide as
 * the seven day columns is laid over the frame, and three helpers turn a weekday, a button or the
 * right edge into an area within it. placeAt picks text, arrow and area for the step, and Tooltip
 * draws them.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '#/core/texts/strings';
import { nameWidth, panelWidth } from '../parts/ScheduleEditorStyles';
import { Step } from './steps';
import { Tooltip, tooltipWidth, type TooltipPlace } from './Tooltip';

/** The areas are measured from the grid's seven columns, so they hold for every width of the phone. */
const overColumn = (weekday: number, edge: ViewStyle): ViewStyle => ({
  ...edge,
  left: `${((weekday + 0.5) / 7) * 100}%`,
  width: tooltipWidth,
  marginLeft: -tooltipWidth / 2,
});
/**
 * The layer ends panelWidth before the frame's right edge, so subtracting panelWidth measures from
 * the frame instead. Taking off half the tooltip's width puts its middle at fromRight: with 135,
 * the 240 wide area reaches from 15 to 255 from that edge.
 */
const overButton = (fromRight: number): ViewStyle => ({
  bottom: 77,
  right: fromRight - panelWidth - tooltipWidth / 2,
  width: tooltipWidth,
});
/**
 * A negative right lets the area reach over the template panel, to 4 from the frame's edge. With
 * arrowFromRight 37, the arrow's right side is then 41 from it.
 */
const atRightEdge = (edge: ViewStyle): ViewStyle => ({
  ...edge,
  right: 4 - panelWidth,
  width: tooltipWidth,
  alignItems: 'flex-end',
});

function placeAt(step: number): TooltipPlace | undefined {
  // Weekday 3 is the middle column: (3 + 0.5) / 7 is 50%.
  const belowStrip = { arrow: 'top', area: overColumn(3, { top: 102 }) } as const;
  const belowTemplate = { arrow: 'top', area: atRightEdge({ top: 112 }), arrowFromRight: 37 } as const;
  const places: Record<number, TooltipPlace> = {
    // Set by its lower edge, so that a text of more lines still ends above the fourth row.
    [Step.selectCells]: {
      text: strings.firstSelectEditSchedule,
      arrow: 'bottom',
      area: overColumn(2, { top: 0, height: 242, justifyContent: 'flex-end' }),
    },
    [Step.spreadButton]: { text: strings.reateNewScheduleSelectedCells, arrow: 'bottom', area: overButton(135) },
    [Step.chooseWork]: { text: strings.LetsMakeAWorkSchedule, arrow: 'bottom', area: overButton(265) },
    [Step.selectDays]: { text: strings.schedulingDoneSelectDay, ...belowStrip },
    [Step.placeTemplate]: { text: strings.setScheduleWithTemplate, ...belowTemplate },
    [Step.selectPerson]: {
      text: strings.selectEmployeeForScheduler,
      arrow: 'left',
      area: { top: 120, height: 100, left: 7 },
    },
    [Step.holdTemplate]: { text: strings.longPressTemplate, ...belowTemplate },
    [Step.confirmRepeat]: {
      text: strings.selectedDayRecurringBatch,
      arrow: 'bottom',
      area: atRightEdge({ bottom: 262 }),
      arrowFromRight: 26,
    },
    [Step.swipeWeek]: { text: strings.pushDateFieldLeft, ...belowStrip },
    [Step.selectToDelete]: { text: strings.goodDeleteTheEvent, arrow: 'top', area: overColumn(2, { top: 204 }) },
    [Step.pressDelete]: { text: strings.deleteButtonAllEvents, arrow: 'bottom', area: overButton(195) },
    [Step.save]: {
      text: strings.finallySaveYourChanges,
      arrow: 'top',
      area: atRightEdge({ top: 52 }),
      arrowFromRight: 33,
    },
  };
  // Undefined for steps that have no place here, such as the greeting, the form's steps and
  // answerDelete; then no tooltip is drawn.
  return places[step];
}

export function TutorialStepTooltip({ step, isShown }: { step: number; isShown: boolean }) {
  const place = placeAt(step);
  return <View style={styles.columns}>{place && <Tooltip {...place} isShown={isShown} />}</View>;
}

const styles = StyleSheet.create({
  columns: { position: 'absolute', top: 0, bottom: 0, left: nameWidth, right: panelWidth, pointerEvents: 'none' },
});
