/*
 * Checks the decision on an overtime request in two layers. The first tests feed tables of times
 * to decisionTimesOf, approvedTimes and weeklyBar, which need no screen. The later ones draw the
 * whole screen over mocked API clients: beforeEach gives the default replies, a test replaces a
 * reply before it calls open, then presses buttons, answers the alert and looks at what was sent
 * or how the router moved. The workplace is set to New York throughout, so days, weeks and clock
 * changes are those of that city.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getWorkingHoursStat, type WorkingHoursStat } from '#/api/clients/attendanceStatistics';
import { getStaffScheduleByCommute } from '#/api/clients/staffSchedules';
import { getRequestExtraRollsList, updateRequestExtraRolls, type OvertimeRequest } from '#/api/clients/workRecords';
import { CommonData } from '#/core/commonData';
import { popScene } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { alerts, renderScene, router, settle } from '#/testing/scene';
import { approvedTimes, decisionTimesOf, type ExtraRoll } from './decisionTimes';
import { OvertimeDecisionScreen } from './OvertimeDecisionScreen';
import { weeklyBar } from './weeklyBar';

jest.mock('#/api/clients/attendanceStatistics');
jest.mock('#/api/clients/staffSchedules');
jest.mock('#/api/clients/workRecords');

/**
 * Each string carries its own offset, so the instant depends neither on the machine's time zone
 * nor on the code under test. It also tells apart the two hours that share a name when the clocks
 * go back.
 */
const at = (time: string) => Date.parse(time);

beforeEach(() => {
  jest.spyOn(CommonData.getInstance(), 'getTimezone').mockReturnValue('America/New_York');
});

describe('the times that are offered', () => {
  // Small numbers do as instants here, since decisionTimesOf merely compares them and tests them
  // for being set. Zero counts as not set: with a start_time of 0 the start falls back to the
  // schedule's 11.
  const record = { rolls_id: 1, rolls_start_time: 10, rolls_end_time: 20 };
  const schedule = { schedule_start_time: 11, schedule_end_time: 21 };
  // With half a schedule, scheduleOf returns undefined and the record's 10 and 20 are offered. A
  // start of 21 rules out a schedule that ends at 21, as an end must lie after the start, so null
  // is left; with a start of 22 the record's end of 23 is found instead.
  test.each([
    ['asked for', { ...record, ...schedule, start_time: 12, end_time: 22 }, [12, 22, false]],
    ['by the schedule', { ...record, ...schedule, start_time: 0 }, [11, 21, false]],
    ['at work, with a schedule', { ...record, ...schedule, rolls_end_time: null }, [10, 21, true]],
    ['with half a schedule', { ...record, schedule_end_time: 21 }, [10, 20, false]],
    ['at work, without one', { ...record, rolls_end_time: null }, [10, null, true]],
    ['when the schedule has ended', { ...record, ...schedule, start_time: 21, rolls_end_time: null }, [21, null, true]],
    ['when the schedule ended first', { ...record, ...schedule, start_time: 22, rolls_end_time: 23 }, [22, 23, false]],
  ])('%s', (_name, roll, offered) => {
    // The comparison goes by the order in which decisionTimesOf lists its properties: start, end,
    // frozen. Reordering them there breaks each row here.
    expect(Object.values(decisionTimesOf(roll as ExtraRoll))).toEqual(offered);
  });
});

// Columns are the start, the end as picked on some day, and the end to be sent. In the clock
// change row the night from 22:00 to 06:00 lasts seven hours, so adding 24 hours to the picked end
// would give 07:00 instead of 06:00.
test.each([
  ['over the end of a month', '2025-01-31T18:00-05:00', '2025-01-31T02:00-05:00', '2025-02-01T02:00-05:00'],
  ['over a clock change', '2025-03-08T22:00-05:00', '2025-03-08T06:00-05:00', '2025-03-09T06:00-04:00'],
  ['picked on another day', '2025-01-31T09:00-05:00', '2025-07-04T18:00-04:00', '2025-01-31T18:00-05:00'],
])('an approval %s', (_name, start, picked, end) => {
  // Without offered times the overlap test compares with NaN and fails for each candidate, so the
  // day of the application itself is taken.
  const nothingOffered = { startTime: null, endTime: null };
  expect(approvedTimes({ startTime: at(start), endTime: at(picked) }, nothingOffered, at(start))).toEqual({
    startTime: at(start),
    endTime: at(end),
  });
});

// A time is picked on the day that the field shows.
test.each([
  ['from before midnight to after it', '03T23:30-04', '04T02:00-04', { startTime: '03T00:15-04' }, ['04T00:15-04']],
  ['from after midnight to before it', '04T00:10-04', '04T03:00-04', { startTime: '04T23:50-04' }, ['03T23:50-04']],
  ['to where it overlaps nothing', '04T09:00-04', '04T12:00-04', { startTime: '04T13:00-04', endTime: '04T15:00-04' }],
  ['an hour later than asked', '04T18:00-04', '04T20:00-04', { endTime: '04T21:00-04' }],
])('a span that is moved %s stays with its night', (_name, start, end, picked, [placed] = []) => {
  // Completes the short form of the table: '03T23:30-04' becomes 2025-07-03T23:30-04:00.
  const on = (time: string) => at(`2025-07-${time}:00`);
  const offered = { startTime: on(start), endTime: on(end) };
  const changed = Object.fromEntries(Object.entries(picked).map(([field, time]) => [field, on(time)]));
  // `placed` is given where the picked start has to change its day. In the first row 00:15 to
  // 02:00 on the 3rd would miss the offered 23:30 to 02:00, so the 4th is taken; in the second,
  // 23:50 meets the offered night only on the day before. The other rows are sent as picked.
  const sent = { ...offered, ...changed, ...(placed && { startTime: on(placed) }) };
  expect(approvedTimes({ ...offered, ...changed }, offered, on(start))).toEqual(sent);
});

describe('in the night in which the clocks are put back', () => {
  // The hour from 01:00 to 02:00 comes twice in this night. In the second row the clock reads
  // 01:45 at the start and 01:15 at the end, yet half an hour has passed; rebuilding the instants
  // from the time of day could lose that.
  test.each([
    ['four and a half hours', '2024-11-02T21:30-04:00', '2024-11-03T01:00-05:00'],
    ['half an hour', '2024-11-03T01:45-04:00', '2024-11-03T01:15-05:00'],
    ['a quarter of an hour', '2024-11-03T01:15-05:00', '2024-11-03T01:30-05:00'],
  ])('%s stay as long', (_name, start, end) => {
    const offered = { startTime: at(start), endTime: at(end) };
    expect(approvedTimes(offered, offered, at(start))).toEqual(offered);
  });

  test('a start alone stays, and an end that is picked comes after it', () => {
    const [startTime, picked] = [at('2024-11-03T01:45-05:00'), at('2024-11-03T01:50-04:00')];
    const alone = { startTime, endTime: null };
    expect(approvedTimes(alone, alone, startTime)).toEqual(alone);
    // As an instant the picked end lies 55 minutes before the start, so placedOn falls back to the
    // moved pair. The check is on the five minutes between them, not on which of the two hours was
    // used.
    const sent = approvedTimes({ startTime, endTime: picked }, alone, startTime);
    expect(sent.endTime! - sent.startTime!).toBe(5 * 60_000);
  });
});

// The figures are regular and extra work as percentages of the longer of work and weekly hours,
// rounded down. With 40 hours that is 2400 / 2700 and 300 / 2700 minutes, so 88 and 11; with 50
// hours it is 2400 / 3000 and 300 / 3000, so 80 and 10. Zero weekly hours are known hours and can
// be exceeded, whereas null means unknown and cannot.
test.each([
  [40, { progress: 88, addWork: 11, overTime: true }],
  [50, { progress: 80, addWork: 10, overTime: false }],
  [0, { progress: 88, addWork: 11, overTime: true }],
  [null, { progress: 88, addWork: 11, overTime: false }],
])('45 hours of work beside %s weekly hours', (weekly_working_hours, bar) => {
  const work_time_stat = { total_actually_work_time: 2700, total_extra_work_time: 300 };
  expect(weeklyBar({ weekly_working_hours, work_time_stat } as WorkingHoursStat)).toMatchObject(bar);
});

describe('the screen', () => {
  // A Sunday evening at the workplace, and Monday already in Korea.
  const start = at('2025-03-09T21:00-04:00');
  const ids = { rolls_extra_request_id: 5, store_id: 101, user_id: 7 };
  // A record with a start but no end makes this person still at work, so the start is frozen and
  // no end is offered.
  const request = {
    ...ids,
    rolls_id: 1,
    start_time: start,
    end_time: null,
    rolls_start_time: start,
  } as OvertimeRequest;
  const open = (viewMode = false) =>
    renderScene(<OvertimeDecisionScreen overtimeWorkApp={request} viewMode={viewMode} />);
  // getByRole throws when there is no such button, so each press also proves that the button is
  // drawn.
  async function press(name: string) {
    fireEvent.press(screen.getByRole('button', { name }));
    await settle();
  }

  // The reset drops the calls and any rejection left by an earlier test. Afterwards
  // updateRequestExtraRolls returns undefined, which counts as a decision that went through.
  beforeEach(() => {
    jest.mocked(getRequestExtraRollsList).mockResolvedValue({ entities: [request] } as never);
    jest.mocked(getStaffScheduleByCommute).mockResolvedValue({} as never);
    jest.mocked(getWorkingHoursStat).mockResolvedValue({} as never);
    jest.mocked(updateRequestExtraRolls).mockReset();
  });

  test('approves somebody still at work without inventing an end, beside the week of the workplace', async () => {
    await open();
    // The week runs from Monday 3 March to the last millisecond of Sunday 9 March. The clocks go
    // forward on that Sunday, hence the two offsets. Counted by Korean days the start would fall
    // into the following week.
    expect(getWorkingHoursStat).toHaveBeenLastCalledWith({
      store_id: 101,
      userId: 7,
      statistics_start_time: at('2025-03-03T00:00-05:00'),
      statistics_end_time: at('2025-03-10T00:00-04:00') - 1,
    });
    await press(strings.approve);
    await alerts.answer(strings.confirm);
    // Comparing the whole list of calls also shows that one press sends one decision.
    expect(jest.mocked(updateRequestExtraRolls).mock.calls).toEqual([
      [{ ...ids, decision_status: 'CONFIRM', memo: '', start_time: start, end_time: null }],
    ]);
    expect(router.pop).toHaveBeenCalledTimes(1);
  });

  test('approves the minute that was picked in the second of two hours when the clocks go back', async () => {
    const [from, to] = [at('2024-11-03T00:30-04:00'), at('2024-11-03T01:50-05:00')];
    const entities = [{ ...request, start_time: from, end_time: to }];
    jest.mocked(getRequestExtraRollsList).mockResolvedValue({ entities } as never);
    await open();
    const trimmed = at('2024-11-03T01:40-05:00');
    // The text 01:40 fits two instants in this night, so the field has to go by the Date. The
    // seven extra seconds must be cut off by wholeMinute before the time is sent.
    fireEvent(screen.getByLabelText(`${strings.checkOutTime} 01:50`), 'dateChange', '01:40', new Date(trimmed + 7000));
    await press(strings.approve);
    await alerts.answer(strings.confirm);
    expect(jest.mocked(updateRequestExtraRolls).mock.lastCall?.[0]).toMatchObject({
      start_time: from,
      end_time: trimmed,
    });
  });

  test('renews the requests below after a decision whose answer was lost', async () => {
    jest.mocked(updateRequestExtraRolls).mockRejectedValue('No network');
    await open();
    await press(strings.approve);
    await alerts.answer(strings.confirm);
    // The scene closes after a successful reply only. The decision may have reached the server all
    // the same, so leaving the screen must still refresh the list.
    expect(router.pop).not.toHaveBeenCalled();
    popScene();
    await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
    expect(router.refresh.mock.calls).toEqual([[{ needToUpdate: true }]]);
  });

  test('decides nothing on a request that is no longer there, and renews the requests below', async () => {
    jest.mocked(getRequestExtraRollsList).mockResolvedValue({ entities: [] } as never);
    await open();
    // With no row in the reply the loading fails. Both buttons are still drawn, but neither the
    // question before an approval nor the field for a reason may appear.
    await press(strings.approve);
    await press(strings.disapprove);
    expect(alerts.told()).toEqual([]);
    expect(screen.queryByText(strings.enterReasonForDeny)).toBeNull();
    popScene();
    await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
    expect(router.refresh.mock.calls).toEqual([[{ needToUpdate: true }]]);
  });

  test('without the week, denies what was asked for but does not approve', async () => {
    // The times asked for differ from both ends of the record, so the checks below can tell which
    // of the two were used.
    const asked = { start_time: start + 60_000, end_time: start + 7_200_000 };
    const entities = [{ ...request, ...asked, rolls_end_time: start + 9_000_000 }];
    jest.mocked(getRequestExtraRollsList).mockResolvedValue({ entities } as never);
    jest.mocked(getWorkingHoursStat).mockRejectedValue('No network');
    await open();
    expect(getStaffScheduleByCommute).toHaveBeenLastCalledWith(7, {
      store_id: 101,
      commute_start_time: asked.start_time,
      commute_end_time: asked.end_time,
    });
    // Without the week there is no date to approve for, so this press loads again and asks
    // nothing.
    await press(strings.approve);
    expect(alerts.told()).toEqual([]);
    await press(strings.disapprove);
    fireEvent.changeText(screen.getByLabelText(strings.reasonForRejection), '가'.repeat(60));
    // A text of 61 characters is refused as a whole, not cut: the memo that is sent is still the
    // earlier one of 60.
    fireEvent.changeText(screen.getByLabelText(strings.reasonForRejection), '나'.repeat(61));
    await press(strings.sendMsgToStaff);
    expect(jest.mocked(updateRequestExtraRolls).mock.calls).toEqual([
      [{ ...ids, ...asked, decision_status: 'DENIED', memo: '가'.repeat(60) }],
    ]);
  });

  test('offers no change to somebody who only looks', async () => {
    await open(true);
    expect(screen.queryByRole('button', { name: strings.approve })).toBeNull();
    // A field without a time carries strings.input in its label where the time would be.
    expect(screen.getByLabelText(`${strings.checkOutTime} ${strings.input}`)).toBeDisabled();
  });
});
