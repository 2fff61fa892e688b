/*
 * Shows the applied range in a bar and opens a popup where another one is picked. The owner keeps
 * the applied range; this component holds just the pending choice, which the current calendar
 * reports through `syncData`. Applying turns the pending days into instants and hands them to the
 * owner, while closing throws them away. Changing the kind of range swaps the calendar and starts
 * from nothing.
 */
import { Fragment, useState, type ComponentType } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { strings, type TextKey } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';
import { endOfDay, startOfDay, textOfDay } from './calendarDate';
import { DailyCalendar } from './DailyCalendar';
import { MonthlyCalendar } from './MonthlyCalendar';
import { PeriodBar } from './PeriodBar';
import { PeriodPopup } from './PeriodPopup';
import type { RangeReport } from './rangeSelection';
import type { RangePickerProps } from './useRangeSelection';
import { WeeklyCalendar } from './WeeklyCalendar';

interface CalendarInputProps {
  /** The applied range, in epoch milliseconds. */
  startTimestamp: number;
  endTimestamp: number;
  /** From the first instant of the first day to the last one of the last day, on the workplace's clock. */
  onApply: (range: { startTimestamp: number; endTimestamp: number }) => void;
  /** The popup opens with the applied range chosen. */
  inheritCal: boolean;
  /** The user has turned to another kind of range: the owner sets `inheritCal` to false. */
  offInheritCal: () => void;
}

/**
 * Both the tabs and the calendar shown come from this table, in this order. An entry added here
 * gets its tab and joins RangeType by itself; `satisfies` checks the entries without widening the
 * type names to string.
 */
const rangeTypes = [
  { type: 'daily', label: 'dateRangeSetupDaily', Calendar: DailyCalendar },
  { type: 'weekly', label: 'dateRangeSetupWeekly', Calendar: WeeklyCalendar },
  { type: 'monthly', label: 'dateRangeSetupMonthly', Calendar: MonthlyCalendar },
] as const satisfies readonly { type: string; label: TextKey; Calendar: ComponentType<RangePickerProps> }[];

type RangeType = (typeof rangeTypes)[number]['type'];

/**
 * Stands for a choice that cannot be applied. It is set again whenever a pending choice has to go.
 */
const nothingChosen: RangeReport = { selectedDays: [], disabled: true };
const shownDate = 'YYYY.MM.DD';

/** Shows a range of dates, and lets the user pick another by days, weeks or months. */
export function CalendarInput({ onApply, offInheritCal, ...applied }: CalendarInputProps) {
  // The kind of range outlives the popup: closing resets the report but not the chosen tab.
  const [isModalVisible, setModalVisible] = useState(false);
  const [selectedRangeType, setRangeType] = useState<RangeType>('daily');
  const [{ selectedDays, disabled }, setReport] = useState(nothingChosen);
  const { startTimestamp, endTimestamp } = applied;
  // The assertion holds because RangeType is made from this same table, so a match exists.
  const { Calendar } = rangeTypes.find(({ type }) => type === selectedRangeType)!;
  // The first reported day is the start and the second the end. With one day missing, or a report
  // marked disabled, the popup gets no period and applying does nothing.
  const [start, end] = selectedDays;
  const isReady = !disabled && start !== undefined && end !== undefined;

  const close = () => {
    setModalVisible(false);
    setReport(nothingChosen);
  };
  // The inherited range has to be switched off as well, or the next calendar could open with the
  // applied range chosen again. React batches the state updates of one press, so the new calendar
  // appears together with the emptied report.
  const changeType = (type: RangeType) => {
    offInheritCal();
    setRangeType(type);
    setReport(nothingChosen);
  };
  const apply = () => {
    // Guards against applying an incomplete choice, and also tells TypeScript that both days are
    // defined below.
    if (!isReady) return;
    // Days become instants here: January 5 to January 10 gives the first instant of the 5th and
    // the last one of the 10th.
    onApply({ startTimestamp: startOfDay(start), endTimestamp: endOfDay(end) });
    close();
  };

  // The bar shows the applied range and the popup the pending one, so picking days leaves the bar
  // alone until they are applied. `applied` also carries `inheritCal` to the calendar. Each kind
  // is a different component, so React mounts it afresh on a change and the previous calendar's
  // own state is lost.
  return (
    <>
      <PeriodBar
        text={[startTimestamp, endTimestamp].map((instant) => storeTime(instant).format(shownDate)).join(' ~ ')}
        onPress={() => setModalVisible(true)}
      />
      <PeriodPopup
        isVisible={isModalVisible}
        header={<RangeTypes chosen={selectedRangeType} onChoose={changeType} />}
        period={isReady ? `${textOfDay(start, shownDate)} - ${textOfDay(end, shownDate)}` : undefined}
        onClose={close}
        onApply={apply}
      >
        <Calendar {...applied} syncData={setReport} />
      </PeriodPopup>
    </>
  );
}

/**
 * Keeps no state: the chosen tab comes from above and a press is merely passed on. A divider
 * precedes every tab but the first, which makes two for three tabs.
 */
function RangeTypes({ chosen, onChoose }: { chosen: RangeType; onChoose: (type: RangeType) => void }) {
  return (
    <View style={styles.types} accessibilityRole="tablist">
      {rangeTypes.map(({ type, label }, place) => (
        <Fragment key={type}>
          {place > 0 && <View style={styles.divider} />}
          <Pressable
            style={styles.typeArea}
            accessibilityRole="tab"
            aria-selected={type === chosen}
            hitSlop={10}
            onPress={() => onChoose(type)}
          >
            <Text style={[styles.type, type === chosen && styles.chosenType]} numberOfLines={1}>
              {strings[label]}
            </Text>
          </Pressable>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  types: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  typeArea: { flexShrink: 1 },
  type: { fontFamily, fontSize: 20, color: '#6e99ff' },
  chosenType: { fontWeight: fontWeight('bold'), color: Palette.white },
  divider: { width: StyleSheet.hairlineWidth, height: 16, backgroundColor: Palette.white },
});
