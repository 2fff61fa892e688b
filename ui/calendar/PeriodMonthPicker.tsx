import { useState } from 'react';
import type { Dayjs } from '#/core/time';
import { MonthGridPicker } from './MonthGridPicker';
import { PeriodBar } from './PeriodBar';
import { PeriodPopup } from './PeriodPopup';

interface PeriodMonthPickerProps {
  /** The applied period, on the workplace's clock. */
  startDate: Dayjs;
  endDate: Dayjs;
  /** Called with the first and the last instant of the picked month. */
  onApply: (start: Dayjs, end: Dayjs) => void;
}

const shownDate = 'YYYY.MM.DD';

/** Shows a period of one month, and lets the user pick another. */
export function PeriodMonthPicker({ startDate, endDate, onApply }: PeriodMonthPickerProps) {
  const [isOpen, setOpen] = useState(false);
  const [pickedMonth, setPickedMonth] = useState<Dayjs>();
  const start = pickedMonth ?? startDate;
  const end = pickedMonth?.endOf('month') ?? endDate;
  const period = `${start.format(shownDate)} - ${end.format(shownDate)}`;

  const close = () => {
    setOpen(false);
    setPickedMonth(undefined);
  };
  const apply = () => {
    onApply(start, end);
    close();
  };

  return (
    <>
      <PeriodBar text={period} onPress={() => setOpen(true)} />
      <PeriodPopup isVisible={isOpen} period={period} onClose={close} onApply={apply}>
        <MonthGridPicker startYear={start.year()} selectedMonth={start.month()} onPressMonth={setPickedMonth} />
      </PeriodPopup>
    </>
  );
}
