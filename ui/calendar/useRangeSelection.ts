import { useEffect, useEffectEvent, useState } from 'react';
import { dayOf } from './calendarDate';
import { noSelection, selectItem, selectRange, type RangeReport, type RangeUnit } from './rangeSelection';

export interface RangePickerProps {
  /** The range applied last, in epoch milliseconds. */
  startTimestamp: number;
  endTimestamp: number;
  /** Opens with that range already chosen. */
  inheritCal: boolean;
  /** Called whenever a range is ready to apply, and when the choice is cleared. */
  syncData: (report: RangeReport) => void;
}

export function useRangeSelection(unit: RangeUnit, picker: RangePickerProps) {
  const { startTimestamp, endTimestamp, inheritCal, syncData } = picker;
  const [selection, setSelection] = useState(() =>
    inheritCal ? selectRange(unit, dayOf(startTimestamp), dayOf(endTimestamp)) : noSelection,
  );

  const reportInherited = useEffectEvent(() => {
    if (selection.range) syncData({ selectedDays: selection.range, disabled: false });
  });
  useEffect(() => reportInherited(), []);

  const selectDay = (value: number) => {
    const next = selectItem(unit, selection, value);
    setSelection(next);
    if (next.range) syncData({ selectedDays: next.range, disabled: false });
    else if (next.selectedDays.length === 0) syncData({ selectedDays: [], disabled: true });
  };

  return { markedDays: selection.markedDays, selectDay };
}
