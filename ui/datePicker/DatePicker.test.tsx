/*
 * Runs the date field both ways it can ask: through Android's dialogs, replaced here by a list of
 * opened requests that a test answers, and through the panel with the browser's wheels. The
 * workplace's zone is New York throughout, so that a mix-up with UTC shows in the expected times.
 * Shared state is reset around each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CommonData } from '#/core/commonData';
import { storeTime } from '#/core/time';
import { DatePicker, type DatePickerProps } from './DatePicker';
import * as systemPicker from './systemPicker';

interface Dialog {
  mode: string;
  value: Date;
  timeZoneName?: string;
  onValueChange: (event: object, value: Date) => void;
  onDismiss: () => void;
}

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockDialogs: Dialog[] = [];
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: () => null,
  DateTimePickerAndroid: { open: (dialog: Dialog) => mockDialogs.push(dialog) },
}));

const field: DatePickerProps = {
  testID: 'field',
  mode: 'datetime',
  dateFactory: storeTime,
  date: '2026-01-05 09:00',
  onDateChange: jest.fn(),
  onOpenModal: jest.fn(),
  onCloseModal: jest.fn(),
};
const open = () => fireEvent.press(screen.getByTestId('field'));
/**
 * Takes the dialog off the list, so that what is there afterwards was opened by the answer. The
 * async `act` lets promises settle first.
 */
const answer = (reply: (dialog: Dialog) => void) => act(async () => reply(mockDialogs.pop()!));

beforeEach(() => {
  jest.clearAllMocks();
  // Emptied in place, because the mocked `open` pushes to this very array.
  mockDialogs.length = 0;
  CommonData.getInstance().setTimezone('America/New_York');
});
// The instance is shared, so the zone would otherwise carry over.
afterEach(() => CommonData.getInstance().setTimezone(''));

// A number, a Date and a store time can each be invalid; in all three cases the default date is
// shown.
test.each([NaN, new Date(NaN), storeTime(NaN)])('takes the invalid date %p for an empty one', (date) => {
  render(<DatePicker {...field} date={date} defaultDate="2026-03-01 08:00" />);
  expect(screen.getByText('2026-03-01 08:00')).toBeOnTheScreen();
});

test('the wheel of iOS keeps dark digits on its white panel', () => {
  render(<systemPicker.DateWheel value={new Date()} onTurn={jest.fn()} mode="date" clock={storeTime} />);
  expect(screen.UNSAFE_getByProps({ display: 'spinner' }).props.themeVariant).toBe('light');
});

describe('in the dialogs of Android', () => {
  test('asks for the date, then the time, in the zone of the workplace, and reports once', async () => {
    render(<DatePicker {...field} />);
    open();
    // The second press comes while the first dialog is open and must not add another.
    open();
    expect(mockDialogs).toEqual([expect.objectContaining({ mode: 'date', timeZoneName: 'America/New_York' })]);
    // New York is five hours behind UTC in January: 09:00 there is 14:00Z.
    expect(mockDialogs[0]?.value.toISOString()).toBe('2026-01-05T14:00:00.000Z');
    await answer(({ onValueChange }) => onValueChange({}, new Date('2026-07-03T13:00:00Z')));
    // The time dialog starts from the day just picked, not from the field's old date.
    expect(mockDialogs).toEqual([expect.objectContaining({ mode: 'time', value: new Date('2026-07-03T13:00:00Z') })]);
    expect(field.onDateChange).not.toHaveBeenCalled();
    await answer(({ onValueChange }) => onValueChange({}, new Date('2026-07-03T18:05:00Z')));
    expect(field.onDateChange).toHaveBeenCalledTimes(1);
    // In July the zone is four hours behind, so 18:05Z reads 14:05; an offset kept from January
    // would give 13:05.
    expect(field.onDateChange).toHaveBeenCalledWith('2026-07-03 14:05', new Date('2026-07-03T18:05:00Z'));
    // The field shows its `date` property, which this test leaves unchanged.
    expect(screen.getByText('2026-01-05 09:00')).toBeOnTheScreen();
    expect(field.onCloseModal).not.toHaveBeenCalled();
  });

  test('reports nothing when a dialog is left, and opens again', async () => {
    render(<DatePicker {...field} />);
    open();
    await answer(({ onValueChange }) => onValueChange({}, new Date('2026-07-03T13:00:00Z')));
    // Leaves the second dialog, when a day has already been picked.
    await answer(({ onDismiss }) => onDismiss());
    expect(field.onDateChange).not.toHaveBeenCalled();
    open();
    // The day picked before is forgotten: the dialog starts from the field's date again.
    expect(mockDialogs[0]?.value.toISOString()).toBe('2026-01-05T14:00:00.000Z');
  });

  test('opens nothing while disabled', () => {
    render(<DatePicker {...field} disabled />);
    open();
    expect([mockDialogs.length, jest.mocked(field.onOpenModal!).mock.calls.length]).toEqual([0, 0]);
  });
});

describe('in the panel', () => {
  beforeEach(() => {
    // Tests load the phone's module by default, so the browser's wheels are asked for by file
    // name.
    const browser = jest.requireActual<typeof systemPicker>('./systemPicker.web');
    jest.replaceProperty(systemPicker, 'hasDialogs', false);
    jest.spyOn(systemPicker, 'DateWheel').mockImplementation(browser.DateWheel);
    jest.useFakeTimers();
  });
  afterEach(() => {
    jest.useRealTimers();
    // Puts back both the replaced `hasDialogs` and the spied `DateWheel`.
    jest.restoreAllMocks();
  });

  // Turns the wheel one hour on as a screen reader would, without imitating a drag.
  const turnHour = () =>
    fireEvent(screen.getByLabelText('hours'), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });

  test('reports what the wheels show once the panel has closed', () => {
    render(<DatePicker {...field} />);
    open();
    turnHour();
    fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
    expect(field.onCloseModal).toHaveBeenCalledTimes(1);
    // The panel announces its closing at once but hands over the date only after it has gone, here
    // within 300 ms.
    expect(field.onDateChange).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(300));
    expect(field.onDateChange).toHaveBeenCalledWith('2026-01-05 10:00', new Date('2026-01-05T15:00:00Z'));
    expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
  });

  test('reports nothing when cancelled', () => {
    render(<DatePicker {...field} />);
    open();
    turnHour();
    fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
    // Waits as long as a confirmed date would take, so that a late report would be noticed.
    act(() => jest.advanceTimersByTime(300));
    expect(field.onDateChange).not.toHaveBeenCalled();
    expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
  });
});
