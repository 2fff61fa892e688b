import { strings } from '#/core/texts/strings';
import { boxHeight, nameBoxWidth } from '../create/formBoxes';
import { Step } from './steps';
import { Tooltip, type TooltipPlace } from './Tooltip';

/** Level with the form's boxes, and high enough for a long text. */
const besideBoxes = { bottom: -boxHeight, height: 3 * boxHeight };

/** Measured from the form; the last one from the popup that sums it up. */
function placeAt(step: number): TooltipPlace | undefined {
  const places: Record<number, TooltipPlace> = {
    [Step.enterTitle]: {
      text: strings.shiftNameAsSimplyAsPossible,
      arrow: 'left',
      area: { ...besideBoxes, left: nameBoxWidth + 7 },
    },
    [Step.enterTimes]: {
      text: strings.startTimeEndTimeSpecify,
      arrow: 'right',
      area: { ...besideBoxes, left: 0, width: nameBoxWidth + 8, alignItems: 'flex-end' },
    },
    [Step.create]: { text: strings.letsCreateItNow, arrow: 'top', area: { top: -31, right: 10 }, arrowFromRight: 25 },
    [Step.confirm]: {
      text: strings.pressOkButton,
      arrow: 'top',
      area: { top: '100%', left: 0, right: 0, marginTop: 8 },
    },
  };
  return places[step];
}

export function TutorialFormTooltip({ step, isShown }: { step: number; isShown: boolean }) {
  const place = placeAt(step);
  return place ? <Tooltip {...place} isShown={isShown} /> : null;
}
