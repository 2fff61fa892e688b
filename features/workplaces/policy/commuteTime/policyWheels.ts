/** The wheels on which the rounding of clock times and the break rule are chosen. */
import type { CommutePolicyRecord } from '#/api/clients/storePolicy';
import { strings } from '#/core/texts/strings';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { breakHoursText, breakMinutesText, roundingDirectionText, roundingUnitText } from '../policyTexts';

type BreakRule = Pick<CommutePolicyRecord, 'unit_time' | 'break_time'>;

/**
 * The wheels answer with positions in these arrays, so each column of labels is mapped from the
 * same array that is read on confirming.
 */
const roundingUnits = [1, 5, 10];
const roundingDirections = [-1, 1];
const breakHours = [1, 2, 3, 4, 5, 6, 7, 8];
const breakMinutes = [5, 10, 15, 20, 30, 60];

/**
 * One signed number carries both choices. For -5 the wheels start at unit 5 and the negative
 * direction; positions 1 and 0 then give 5 * -1 = -5. A confirmed rounding is never 0, though the
 * page shows 0 for an empty one.
 */
export function askForRounding(title: string, rounding: number, onChoose: (rounding: number) => void): void {
  WheelPicker.show({
    title,
    columns: [roundingUnits.map(roundingUnitText), roundingDirections.map(roundingDirectionText)],
    selected: [roundingUnitText(Math.abs(rounding)), roundingDirectionText(rounding)],
    onConfirm: ({ indexes: [unit, direction] }) => onChoose(roundingUnits[unit!]! * roundingDirections[direction!]!),
  });
}

/**
 * Hands back both fields even if only one wheel was turned. Positions 3 and 4 give a unit_time of
 * 4 and a break_time of 30.
 */
export function askForBreakRule(rule: BreakRule, onChoose: (rule: BreakRule) => void): void {
  WheelPicker.show({
    title: strings.breakTimeSetting,
    columns: [breakHours.map(breakHoursText), breakMinutes.map(breakMinutesText)],
    selected: [breakHoursText(rule.unit_time), breakMinutesText(rule.break_time)],
    // The minutes are not evenly spaced, so a position has to be looked up and cannot be
    // multiplied into a value.
    onConfirm: ({ indexes: [hours, minutes] }) =>
      onChoose({ unit_time: breakHours[hours!]!, break_time: breakMinutes[minutes!]! }),
  });
}
