/*
 * Drives the page of one employee through the texts on its buttons and checks which calls go out,
 * what the user is told and which scene follows. The clients are mocked: a test sets their
 * answers, opens the page, presses texts and moves a fake clock on for what appears later. Before
 * each test the answers go back to a manager with a linked payroll service and an employee at
 * work. Many tests let one call fail and then press again, to see that the page goes on from there
 * without repeating what may have arrived.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getStaffWorkingCntStat } from '#/api/clients/attendanceStatistics';
import * as payrollClient from '#/api/clients/payrollTax';
import { postStoreLink } from '#/api/clients/payrollTransfer';
import { postRetirementSchedule } from '#/api/clients/schedules';
import * as staffClient from '#/api/clients/staff';
import { myStoreAddress } from '#/api/clients/store';
import { getRoleId } from '#/api/clients/user';
import { CommonData } from '#/core/commonData';
import { handOff } from '#/core/handOff';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { dayjs } from '#/core/time';
import { linkPayroll } from '#/domain/payroll/payrollLink';
import { alerts, renderScene, returnToScene, router, settle } from '#/testing/scene';
import { spokenName } from '#/ui/spokenNames';
import { StaffInfoScreen } from './StaffInfoScreen';

// Functions of these modules return undefined until a test or beforeEach gives them an answer.
jest.mock('#/api/clients/attendanceStatistics');
jest.mock('#/api/clients/payrollTax');
jest.mock('#/api/clients/payrollTransfer');
jest.mock('#/api/clients/schedules');
jest.mock('#/api/clients/staff');
jest.mock('#/api/clients/store');
jest.mock('#/api/clients/user');
jest.mock('#/core/handOff');
jest.mock('#/ui/toast/showToast');

/**
 * The whole namespace is typed as mocked, which also lets beforeEach walk through its functions.
 */
const staff = jest.mocked(staffClient);
const payroll = jest.mocked(payrollClient);
const storage = AuthService.getInstance();
/**
 * This reply stays until it is replaced, whereas failOnce is used up by a single call. A failure
 * queued on top of a reply therefore gives one rejection and then the reply again.
 */
const answer = (call: unknown, reply: object) => (call as jest.Mock).mockResolvedValue(reply);
const failOnce = (call: unknown) => (call as jest.Mock).mockRejectedValueOnce('told already');
/**
 * Gives the role to user '1', who is signed in by beforeEach; whoever else is asked about gets
 * role 2. The comparison is with a text, as the id is stored as one.
 */
const viewAs = (roleId: number) =>
  (getRoleId as jest.Mock).mockImplementation(async (userId) => ({ data: userId === '1' ? roleId : 2 }));

/**
 * The page shows the last name first, so the tests look for 이나래.
 */
const profileVO = { first_name: '나래', last_name: '이', phone: '821055502001', position: 3, salary: 3_000_000 };
/**
 * The ids differ from each other on purpose of comparison: an expected 77 can only be the
 * settingMapperId, and 7 only the employee.
 */
const open = (staffId = 7) =>
  renderScene(<StaffInfoScreen staff_id={staffId} store_id="101" storeStaffId={57} settingMapperId={77} />);
/**
 * Advances the clock asynchronously inside act, so that promises between two timers are settled
 * and the state they set is rendered.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** The home of a workplace opens, and its link to the payroll service fails. */
async function enterUnlinked(): Promise<void> {
  answer(postStoreLink, { response: { authenticated: true, storeId: 901, userId: 801 } });
  // This failure is taken by linkPayroll on the next line; later calls get the answer set above.
  failOnce(postStoreLink);
  await linkPayroll({ kelvoUserId: '1', kelvoStoreId: '101', storeName: '' });
}

/**
 * Presses the texts one after the other, settling after each, so a text may be one that the press
 * before it has brought up.
 */
async function press(...texts: string[]): Promise<void> {
  for (const text of texts) {
    // Where a text stands more than once the last one in the tree is taken. Without a visible text
    // the accessibility label is tried, and that throws if it finds nothing.
    fireEvent.press(screen.queryAllByText(text).at(-1) ?? screen.getByLabelText(text));
    await settle();
  }
}

// The order matters: the reset comes first, because it would also wipe out the answers that are
// set further down.
beforeEach(async () => {
  jest.useFakeTimers();
  for (const call of [...Object.values(staff), ...Object.values(payroll), handOff, postRetirementSchedule]) {
    // mockReset drops queued one-time answers too, so a failure that one test did not use up
    // cannot reach the next. Exports that are no mock functions are passed over.
    if (jest.isMockFunction(call)) (call as jest.Mock).mockReset().mockResolvedValue({ response: {} });
  }
  await storage.setUserId('1');
  // Storage holds texts, so the flag is 'true' and the store id '901'; some tests put 'false' or
  // 'null' in their place.
  await storage.setItem('payroll_store_id', '901');
  await storage.setItem('payroll_authenticated', 'true');
  viewAs(4);
  answer(staff.getStaffInfoOne, { profileVO });
  answer(staff.getEmployments, { employments: [{ join_date: '2020-01-02', contract_id: 3 }] });
  answer(staff.getAnnualLeave, { data: { use_type: 0, now_count: 0 } });
  answer(myStoreAddress, { storeAddressVO: { country_code: 'KR', city_code: 1, city_detail_code: 101 } });
  answer(payroll.getZorvelContract, { response: { employmentStatus: 'WORK', staffNum: 'A-7', taxType: 'EMPLOYEE' } });
  answer(getStaffWorkingCntStat, { mapList: [] });
});
// Puts the real clock back, which also undoes a system time that a test has set.
afterEach(() => jest.useRealTimers());

// The call with 77 and 'EMPLOYEE' needs the tax type from the contract, so it shows that this
// chain went through although the profile failed and the employments are still out.
test('the loads run side by side, and one that fails or hangs holds up no other', async () => {
  failOnce(staff.getStaffInfoOne);
  // A promise that never settles plays the hanging load, which keeps the waiting label on the page
  // to the end.
  staff.getEmployments.mockReturnValue(new Promise(() => {}));
  await open();
  expect(payroll.getZorvelDeductInfo).toHaveBeenCalledWith(77, 'EMPLOYEE');
  expect(staff.getAnnualLeave).toHaveBeenCalled();
  expect(screen.getByLabelText(strings.waitASecond)).toBeTruthy();
});

// Two things that look like errors are expected to pass quietly: the stored text 'null' for the
// payroll store, and the rejection with return_code 7007 for the terms. The contract is not even
// asked for.
test('somebody without terms, in a workplace that the service does not know, loads without a failure', async () => {
  await storage.setItem('payroll_store_id', 'null');
  staff.getEmployment.mockRejectedValue({ return_code: 7007 });
  await open();
  expect(screen.getByText('이나래')).toBeTruthy();
  expect(screen.queryByText(strings.checkAgain)).toBeNull();
  expect(payroll.getZorvelContract).not.toHaveBeenCalled();
});

// Only the first question for the role fails. The retry therefore succeeds, and the button to edit
// appears without the page being opened anew.
test('without the roles nothing more is asked, and nothing offered that needs them', async () => {
  failOnce(getRoleId);
  await open();
  await press('고용정보');
  expect(staff.getStaffInfoOne).not.toHaveBeenCalled();
  expect(screen.queryByText('수정하기')).toBeNull();
  await press(strings.checkAgain);
  expect(screen.getByText('수정하기')).toBeTruthy();
});

// The role is there again from the second question on. The dialog has to come up within two
// presses, with no refusal told before it.
test('an owner whose role got no answer is not refused a change of status: the press asks again', async () => {
  failOnce(getRoleId);
  await open();
  await press('재직중', '재직중');
  expect(alerts.told()).toEqual([]);
  expect(screen.getByText('재직상태를 변경하시겠습니까?')).toBeTruthy();
});

// Role 8 and a payroll service without access are set together; each of the three presses has to
// end in the same refusal.
test('a viewer gets neither status, contract, authority nor terms; pay stays shut without the service', async () => {
  viewAs(8);
  await storage.setItem('payroll_authenticated', 'false');
  await open();
  await press('고용정보');
  for (const text of ['재직중', '근로계약서', '급여정보']) {
    await press(text);
    // Closes the refusal before the next text is pressed.
    await alerts.answer();
  }
  expect(alerts.told()).toEqual(Array(3).fill(strings.noPermission));
  expect(screen.queryByText(/수정하기|관리자 권한 추가|급여형태/)).toBeNull();
});

// Both records fail for good here, not once, so pressing again cannot help either.
test('no status and no leave is saved over a record that did not load', async () => {
  payroll.getZorvelContract.mockRejectedValue('told already');
  staff.getAnnualLeave.mockRejectedValue('told already');
  await open();
  await press('입력필요');
  expect(screen.queryByText('잔여연차를 입력해주세요.')).toBeNull();
  await press('재직중', '저장');
  expect(payroll.updateZorvelContract).not.toHaveBeenCalled();
  // Three questions for the contract in all show that the page keeps trying to get the record
  // instead of saving without it.
  expect(payroll.getZorvelContract).toHaveBeenCalledTimes(3);
});

test.each(['first', 'second'])(
  'a status chosen after the %s load has failed is saved by the next press',
  async (load) => {
    // Builds a new object for each load, as a server would; mockResolvedValue would hand out the
    // same one every time.
    payroll.getZorvelContract.mockImplementation(async () => ({ response: { employmentStatus: 'WORK' } }) as never);
    if (load === 'first') failOnce(payroll.getZorvelContract);
    await open();
    // The second load is the one after a return from an editor, so here a good record was on the
    // page before the failure.
    if (load === 'second') {
      failOnce(payroll.getZorvelContract);
      await returnToScene({ needToUpdate: true });
    }
    await press('재직중', '휴직', '저장');
    // The first save finds no valid record and sends nothing, but the chosen status has to survive
    // it.
    expect(payroll.updateZorvelContract).not.toHaveBeenCalled();
    // The service answers with WORK although LEAVE was sent. The page has to follow the answer,
    // which is why 재직중 can be pressed afterwards and the second save sends WORK.
    answer(payroll.updateZorvelContract, { response: { employmentStatus: 'WORK' } });
    await press('저장');
    await wait(500);
    // What the service has answered counts from now on.
    await press('재직중', '저장');
    const saved = payroll.updateZorvelContract.mock.calls.map(([, , change]) => change.employmentStatus);
    expect(saved).toEqual(['LEAVE', 'WORK']);
  },
);

// Each row takes away another source of weeklyPay. The first press on edit must open nothing, and
// the second, when the source answers again, has to open the editor with true.
test.each([
  ['the link to the service', postStoreLink],
  ['the contract', payroll.getZorvelContract],
  ['the allowances', payroll.getZorvelAllowance],
])('without %s the terms are not edited: whether weekly holiday pay is paid stands in them', async (_name, call) => {
  answer(payroll.getZorvelContract, { response: { taxType: 'EMPLOYEE', salaryType: 'HOURLY' } });
  answer(payroll.getZorvelAllowance, { response: { settingWeeklyPay: { enabled: true } } });
  // For the link one failure is used up on entering, and failOnce below queues another for the
  // page's own attempt.
  if (call === postStoreLink) await enterUnlinked();
  failOnce(call);
  await open();
  await press('고용정보', '수정하기');
  expect(router.open).not.toHaveBeenCalled();
  await press('수정하기');
  expect(router.open).toHaveBeenCalledWith('staffInfoEdit', expect.objectContaining({ weeklyPay: true }));
});

// Here the source is closed to the user for good, so the editor opens at once. The null says that
// nobody knows, which is different from the false of the next test.
test('a manager without payroll access edits terms of which nobody says whether weekly holiday pay is paid', async () => {
  await storage.setItem('payroll_authenticated', 'false');
  payroll.getZorvelContract.mockRejectedValue('told already');
  await open();
  await press('고용정보', '수정하기');
  expect(router.open).toHaveBeenCalledWith('staffInfoEdit', expect.objectContaining({ weeklyPay: null }));
});

// The contract has loaded and names no kind of pay, so false is a known answer and not a gap: the
// first press already opens the editor.
test('somebody whose kind of pay is not set is known to get no weekly holiday pay', async () => {
  answer(payroll.getZorvelContract, { response: { taxType: 'EMPLOYEE', salaryType: 'UNDEFINED' } });
  await open();
  await press('고용정보', '수정하기');
  expect(router.open).toHaveBeenCalledWith('staffInfoEdit', expect.objectContaining({ weeklyPay: false }));
});

// First makes sure that the page had finished loading. Then the question for the role hangs on the
// return, and the waiting label has to cover the old records for as long as that takes.
test('after a change nothing can be pressed that would still use the old records', async () => {
  await open();
  expect(screen.queryByLabelText(strings.waitASecond)).toBeNull();
  (getRoleId as jest.Mock).mockReturnValueOnce(new Promise(() => {}));
  await returnToScene({ needToUpdate: true });
  expect(screen.getByLabelText(strings.waitASecond)).toBeTruthy();
});

// The first load said false and the server now says true, but the return fails at the role.
// Opening the editor with the old false would write it into the terms, so the first press must not
// open it.
test('allowances that could not be loaded again after a change are not written into the terms either', async () => {
  const weeklyPay = (enabled: boolean) =>
    answer(payroll.getZorvelAllowance, { response: { settingWeeklyPay: { enabled } } });
  answer(payroll.getZorvelContract, { response: { taxType: 'EMPLOYEE', salaryType: 'HOURLY' } });
  weeklyPay(false);
  await open();
  weeklyPay(true);
  failOnce(getRoleId);
  await returnToScene({ needToUpdate: true });
  await press('고용정보', '수정하기');
  expect(router.open).not.toHaveBeenCalled();
  await press('수정하기');
  expect(router.open).toHaveBeenCalledWith('staffInfoEdit', expect.objectContaining({ weeklyPay: true }));
});

/** Opens the review and rates everything. */
async function review(stars = 5): Promise<void> {
  // Gives the review a second of fake time to appear. The stars are found by labels that end in
  // their number, such as 5 for the first row.
  await wait(1000);
  await press(`${strings.commuteObservance} ${stars}`, `${strings.workingFaithfulness} 4`, `${strings.workSkill} 3`);
}

// The staff list tells whether the lost retirement has arrived. With employee 7 in it one call is
// enough; with only employee 8 in it the call goes out again.
test.each([
  ['arrived', [{ user_id: 7 }], 1],
  ['not arrived', [{ user_id: 8 }], 2],
])('after a lost answer a retirement that has %s goes on with the schedules', async (_case, staffList, retirements) => {
  answer(staff.getStaffList, { staffList });
  await open();
  await press('재직중', '퇴직', '저장');
  await review();
  failOnce(staff.retirementStaff);
  await press(strings.retire);
  // As long as the retirement is in doubt the schedules are left alone.
  expect(postRetirementSchedule).not.toHaveBeenCalled();
  await press(strings.retire);
  await wait(2000);
  await wait(500);
  expect(staff.getStaffList).toHaveBeenCalledWith({ type: 2, store_id: '101' });
  expect(staff.retirementStaff).toHaveBeenCalledTimes(retirements);
  expect(postRetirementSchedule).toHaveBeenCalledTimes(1);
  expect(router.open).toHaveBeenCalledWith('notifyJoiningRetirement', { needToUpdate: true });
});

// After a cancel the one review has to do, after a confirm there are two; the retirement itself
// goes on in both cases. Each row has its own employee, so a review noted for one cannot count for
// the other.
test.each([
  [strings.cancel, 1, 8],
  [strings.confirm, 2, 9],
])('a review that may have arrived is sent again only if the user wants it: %s', async (wish, reviews, staffId) => {
  await open(staffId);
  await press('재직중', '퇴직', '저장');
  await review();
  failOnce(staff.retirementReview);
  // The first press loses its answer. The second brings up the question instead of a second
  // review, as the count on the next line shows.
  await press(strings.retire, strings.retire);
  expect(staff.retirementReview).toHaveBeenCalledTimes(1);
  await alerts.answer(wish);
  expect(staff.retirementReview).toHaveBeenCalledTimes(reviews);
  expect(staff.retirementStaff).toHaveBeenCalledTimes(1);
});

// The retirement went out for the 24th, and the contract is then changed to the 31st. The page has
// to name the 24th when it reports the end, and must not send a second retirement for the new day.
test.each([
  ['has arrived unheard', staff.retirementStaff],
  ['was recorded', postRetirementSchedule],
])('a day chosen after the retirement %s does not pass for the one that holds', async (_case, lost) => {
  answer(staff.getStaffList, { staffList: [{ user_id: 7 }] });
  answer(payroll.getZorvelContract, { response: { employmentStatus: 'RESIGN', retireDate: '2026-12-24' } });
  await open();
  await press('재직중', '저장');
  await review();
  failOnce(lost);
  // Closes the review after the failure, so that the second attempt starts from a newly opened
  // one.
  await press(strings.retire, strings.cancel);
  await wait(500);
  expect(alerts.told()).toEqual([]);
  answer(payroll.getZorvelContract, { response: { employmentStatus: 'RESIGN', retireDate: '2026-12-31' } });
  await returnToScene({ needToUpdate: true });
  await press('재직중', '저장');
  await review();
  await press(strings.retire);
  expect(alerts.told()).toEqual([`${strings.resignStaffComplete} (2026-12-24)`]);
  expect(staff.retirementStaff).toHaveBeenCalledTimes(1);
});

// The contract names 28 February 2021, but the terms begin on 1 May 2024. Once the terms are known
// that day lies before them, and today is offered instead; while they stay unknown the day of the
// contract is kept.
test.each([
  ['lost', 1, dayjs().format('YYYY.MM.DD')],
  ['refused for good', Infinity, '2021.02.28'],
])('terms that were %s are asked for again before a retirement of theirs is offered', async (_how, failures, day) => {
  answer(payroll.getZorvelContract, { response: { employmentStatus: 'RESIGN', retireDate: '2021-02-28' } });
  let calls = 0;
  staff.getEmployment.mockImplementation(async () => {
    calls += 1;
    // Fails the first calls up to the given number; with Infinity none gets through.
    if (calls <= failures) throw 'told already';
    return { employmentDetailVO: { salary: { join_date: '2024-05-01' } } } as never;
  });
  await open();
  await press('재직중', '퇴직', '저장');
  await wait(1000);
  expect(screen.getByText(new RegExp(day))).toBeTruthy();
});

// The chosen retirement is cancelled but not forgotten, so saving the next day leads to the review
// again, and the day in it has to be the new one.
test('a page that was open over night offers today, and keeps the status that was chosen', async () => {
  await open();
  await press('재직중', '퇴직', '취소');
  await wait(500);
  // Sets the clock a day ahead without running the timers in between.
  jest.setSystemTime(dayjs().add(1, 'day').valueOf());
  await press('재직중', '저장');
  await wait(1000);
  expect(screen.getByText(new RegExp(dayjs().format('YYYY.MM.DD')))).toBeTruthy();
});

// The retirement was answered and only the schedules failed. The list of staff is out of date all
// the same, so leaving has to refresh it.
test('leaving after a retirement that broke off half-way has the list load again', async () => {
  await open();
  failOnce(postRetirementSchedule);
  await press('재직중', '퇴직', '저장');
  await review();
  await press(strings.retire, strings.cancel);
  await wait(500);
  await press(spokenName('back'));
  await wait(1);
  expect(router.refresh).toHaveBeenCalledWith({ needToUpdate: true });
});

// The row without a saved change expects no refresh at all, not one with false.
test.each([
  [false, []],
  [true, [[{ needToUpdate: true }]]],
])('leaving has the list load again only after an editor has saved: %s', async (needToUpdate, refreshes) => {
  await open();
  await returnToScene({ needToUpdate });
  // Forgets refreshes from before, so that only those of the way back are counted.
  router.refresh.mockClear();
  await press(spokenName('back'));
  await wait(1);
  expect(router.pop).toHaveBeenCalledTimes(1);
  expect(router.refresh.mock.calls).toEqual(refreshes);
});

// The contract names only the start, and the leave runs until today. A start tomorrow would lie
// after its end and is refused, while a start and an end on the same day are allowed.
test.each([
  ['tomorrow', 1, ['휴직 종료일은 시작일보다 빠를 수 없습니다.'], 0],
  ['today', 0, [], 1],
])('a leave of absence from %s until today is saved only if it does not end first', async (_day, days, told, saves) => {
  const leaveDates = { startDate: dayjs().add(days, 'day').format('YYYY-MM-DD') };
  answer(payroll.getZorvelContract, { response: { employmentStatus: 'LEAVE', leaveDates } });
  await open();
  await press('휴직중', '저장');
  expect(alerts.told()).toEqual(told);
  expect(payroll.updateZorvelContract).toHaveBeenCalledTimes(saves);
});

// Without a payroll store nothing can be saved for either, but the reason told differs: a
// storeStaffId means that the permission is missing, none means that the employee is not
// registered.
test.each([
  ['who is registered there, for a user who is not', 57, strings.noPermission],
  ['who is not registered there', undefined, '급여 서비스에 등록되지 않은 직원입니다.'],
])('no status is saved in the payroll service of somebody %s', async (_who, storeStaffId, text) => {
  await storage.setItem('payroll_store_id', 'null');
  // Rendered directly, since open would always pass the 57.
  await renderScene(<StaffInfoScreen staff_id={7} store_id="101" storeStaffId={storeStaffId} />);
  await press('재직중', '저장');
  expect(alerts.told()).toEqual([text]);
});

// The save is lost, but the next look at the balance shows that it arrived. The second press
// therefore has to modify the balance rather than set a first one again.
test('a first leave balance that has arrived unheard is replaced by the next press', async () => {
  await open();
  await press('입력필요');
  fireEvent.changeText(screen.getByLabelText('잔여연차'), '12');
  failOnce(staff.setAnnualLeave);
  // Changed only after the page has opened, so the page started out without a balance.
  answer(staff.getAnnualLeave, { data: { use_type: 1, now_count: 12 } });
  await press('저장', '저장');
  expect(staff.setAnnualLeave).toHaveBeenCalledTimes(1);
  expect(staff.modifyAnnualLeave).toHaveBeenCalledTimes(1);
});

// Saving an empty field is answered with a request to fill it in. After that the lost save and the
// press that repeats it must send the same entry, without the number being typed again.
test('the first leave balance is entered as such, and stays in its field after a failure', async () => {
  await open();
  await press('입력필요', '저장');
  expect(alerts.told()).toEqual(['연차 설정을 진행하고 저장해주세요.']);
  await alerts.answer();
  fireEvent.changeText(screen.getByLabelText('잔여연차'), '12.509');
  failOnce(staff.setAnnualLeave);
  await press('저장', '저장');
  // The typed 12.509 is expected as 12.5, and the memo marks the entry as the first.
  const entry = { total_count: 12.5, use_count: 0, memo: '최초 입력', use_previous_schedule: false };
  expect(staff.setAnnualLeave).toHaveBeenNthCalledWith(2, entry, 7, '101', new Date().getFullYear());
  expect(staff.getAnnualLeave).toHaveBeenCalledTimes(3);
});

// The kind decides the unit in the label: 1 counts pieces, 3 counts hours.
test.each([
  [1, '개'],
  [3, '시간'],
])('leave of kind %i is counted in %s', async (use_type, unit) => {
  answer(staff.getAnnualLeave, { data: { use_type, now_count: 8 } });
  await open();
  // Needs no expect, since getByText throws when the text is missing.
  screen.getByText(`잔여연차(${unit})`);
});

// The current balance is itself the button to change it. The replacement goes out through
// modifyAnnualLeave and has no memo, unlike a first entry.
test('a later leave balance replaces the one of this year', async () => {
  answer(staff.getAnnualLeave, { data: { use_type: 1, now_count: 11.5 } });
  await open();
  await press('11.5');
  fireEvent.changeText(screen.getByLabelText('잔여연차'), '9');
  await press('저장');
  const change = { total_count: 9, use_count: 0, use_previous_schedule: false };
  expect(staff.modifyAnnualLeave.mock.calls).toEqual([[change, 7, '101', new Date().getFullYear()]]);
});

// The review and the retirement succeed and the schedules fail. After closing and reopening, the
// run has to pick up at the schedules.
test('a retirement goes on at the failed call, also after the review was closed and opened again', async () => {
  await open();
  failOnce(postRetirementSchedule);
  await press('재직중', '퇴직', '저장');
  await wait(1000);
  // Presses retire while the third rating is still missing, then again with it. The ratings 5, 4
  // and 3 have a mean of 4.0.
  await press(`${strings.commuteObservance} 5`, `${strings.workingFaithfulness} 4`, strings.retire);
  await press(`${strings.workSkill} 3`, strings.retire);
  expect(screen.getByText('4.0')).toBeTruthy();
  await press(strings.cancel);
  await wait(500);
  expect(router.pop).not.toHaveBeenCalled();

  await press('재직중', '퇴직', '저장');
  // These new ratings are not sent: the review already went out in the first run.
  await review(2);
  await press(strings.retire);
  await wait(2000);
  await wait(500);
  const calls = [staff.retirementReview, staff.retirementStaff, postRetirementSchedule, payroll.updateZorvelContract];
  // One review, one retirement and two attempts at the schedules; the status is not saved through
  // updateZorvelContract as well.
  expect(calls.map((call) => (call as jest.Mock).mock.calls.length)).toEqual([1, 1, 2, 0]);
  expect(router.popTo).toHaveBeenCalledWith('notifyJoiningStaffWork');
  expect(router.open).toHaveBeenCalledWith('notifyJoiningRetirement', { needToUpdate: true });
});

// With a day in the contract the flag is 1 and the date is the midnight at which that day begins.
// Without one the flag is 0 and the present moment is sent.
test.each([
  ['on the day of the contract', '2026-03-31', 1, '2026-03-31T00:00:00'],
  ['now, when the contract names no day', null, 0, undefined],
])('somebody who has left is retired %s', async (_when, retireDate, flag, day) => {
  answer(payroll.getZorvelContract, { response: { employmentStatus: 'RESIGN', retireDate } });
  await open();
  await press('재직중', '저장');
  await wait(1000);
  await press(`${strings.commuteObservance} 5`, `${strings.workingFaithfulness} 4`, `${strings.workSkill} 3`);
  await press(strings.retire);
  const retirement_date = day ? dayjs(day).valueOf() : Date.now();
  expect(staff.retirementStaff).toHaveBeenCalledWith({ flag, store_id: '101', user_id: 7, retirement_date });
});

// Ten in the evening in New York on the 26th is already three in the morning of the 27th in UTC.
// The page still has to show the 26th, and to send the midnight of New York, which is 05:00 UTC.
test('the day that is confirmed for a retirement begins at the workplace, wherever the phone is', async () => {
  CommonData.getInstance().setTimezone('America/New_York');
  jest.setSystemTime(new Date('2026-12-26T22:00:00-05:00'));
  answer(payroll.getZorvelContract, { response: { employmentStatus: 'RESIGN', retireDate: '2026-12-26' } });
  await open();
  await press('재직중', '저장');
  await wait(1000);
  expect(screen.getByText(/2026\.12\.26/)).toBeTruthy();
  await press(`${strings.commuteObservance} 5`, `${strings.workingFaithfulness} 4`, `${strings.workSkill} 3`);
  await press(strings.retire);
  const retirement_date = Date.parse('2026-12-26T00:00:00-05:00');
  expect(staff.retirementStaff).toHaveBeenCalledWith(expect.objectContaining({ flag: 1, retirement_date }));
  // The instance is shared with later tests, so the zone set above is taken back.
  CommonData.getInstance().setTimezone('');
});

// The counts of 3 and 1 come from the mocked statistics and have to reach the review as one line.
test('whoever leaves is reviewed beside their own attendance', async () => {
  const counts = { has_schedule: true, working_day: 20, late_count: 3, absence_count: 1 };
  answer(getStaffWorkingCntStat, { mapList: [counts] });
  await open();
  await press('재직중', '퇴직', '저장');
  await wait(1000);
  screen.getByText(`${strings.late} 3 | ${strings.absence} 1`);
});

// The rows show the order of the checks. The first lacks everything and is told about the country,
// the second lacks phone and address and is told about the phone, the third has a phone and is
// told about the address, which has no city_detail_code.
test.each([
  ['koreaStoreOnly', { country_code: 'US' }, ''],
  ['afterInputPhone', { country_code: 'KR' }, ''],
  ['afterInputAddress', { country_code: 'KR', city_code: 1 }, '8210'],
] as const)('an insurance report is held back: %s', async (text, storeAddressVO, phone) => {
  answer(myStoreAddress, { storeAddressVO });
  answer(staff.getStaffInfoOne, { profileVO: { ...profileVO, phone } });
  await open();
  await press('고용정보', '4대보험 취득신고');
  expect(alerts.told()).toEqual([strings[text]]);
  expect(handOff).not.toHaveBeenCalled();
});

// Two days compete here: the resign_date of 31 March is reported and not the end_date of 31
// December. The record has no joining date, so that field goes out empty.
test('an employment that has ended is reported as a loss, without an invented joining date', async () => {
  answer(staff.getEmployments, { employments: [{ end_date: '2026-12-31', resign_date: '2026-03-31' }] });
  await open();
  await press('고용정보', '4대보험 상실신고');
  expect(handOff).toHaveBeenCalledWith('goLossReport', 'LossReportActivity', {
    insuranceName: '이나래',
    insuranceJoinDate: '',
    insurancePhoneNumber: '821055502001',
    insuranceStaffUserId: '7',
    insuranceResignDate: '2026-03-31',
  });
});
