import { act } from '@testing-library/react-native';
import { environmentVariables } from '#/api/clients/environmentVariables';
import { updateZorvelContract } from '#/api/clients/payrollTax';
import { getScheduleRollByStaff, updateSchedule } from '#/api/clients/schedules';
import * as staffClient from '#/api/clients/staff';
import { getCommutePolicy } from '#/api/clients/storePolicy';
import { getMainProfile } from '#/api/clients/user';
import { noteRefusal } from '#/api/refusals';
import { CommonData } from '#/core/commonData';
import { popScene, type SceneProps } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { ensurePayrollLink } from '#/domain/payroll/payrollLink';
import { forgetAlerts } from '#/platform/alert';
import { alerts, renderSceneHook, returnToScene, router } from '#/testing/scene';
import { blankTerms, type Terms } from './terms';
import { useStaffInfoEdit } from './useStaffInfoEdit';

jest.mock('#/api/clients/environmentVariables');
jest.mock('#/api/clients/payrollTax');
jest.mock('#/api/clients/schedules');
jest.mock('#/api/clients/staff');
jest.mock('#/api/clients/storePolicy');
jest.mock('#/api/clients/user');
jest.mock('#/domain/payroll/payrollLink');

const { getEmployment, updateSalary, confirmSalary } = jest.mocked(staffClient);
const monday = { dayType: 1, startTime: '09:00', endTime: '18:00' };
const composed = [{ ...monday, schedule_template_id: 0, template_name: '주간', template_color: '#007dff' }];
const profile = {
  ...{ first_name: '새별', last_name: '조', birth_date: '1999-01-01', phone: '8210', email: 'a@kelvo.example' },
  ...{ address_region: '서울', address_city: '마포구', address_detail: '새솔로 1' },
};

const contractFor = (months: number): Partial<Terms> => {
  const { periods } = blankTerms(0);
  const fixedTerm = { ...periods.fixedTerm, contract: { isOn: true, months } };
  return { employmentType: 'fixedTerm', periods: { ...periods, fixedTerm } };
};

/** The coming Monday's shift, as the schedules have it once the pattern has arrived. */
const mondayShift = (schedule_id = 900) => {
  const tomorrow = storeTime().add(1, 'day').startOf('day');
  const start = tomorrow.add((8 - tomorrow.day()) % 7, 'day').hour(9);
  const times = { start_time: start.valueOf(), end_time: start.hour(18).valueOf() };
  return { ...times, schedule_template_name: '주간', schedule_id };
};
const showSchedules = (...schedules: object[]) =>
  (getScheduleRollByStaff as jest.Mock).mockResolvedValue({ rolls: [], schedules });

beforeEach(async () => {
  jest.clearAllMocks();
  showSchedules();
  await AuthService.getInstance().setItem('payroll_store_id', '9101');
  jest.mocked(environmentVariables).mockRejectedValue('failed');
  getEmployment.mockResolvedValue({
    employmentDetailVO: { salary: { position: 3, annualWage: 36_000_000 }, salary_schedules: [monday] },
  } as never);
  jest.mocked(getCommutePolicy).mockResolvedValue({
    commutePolicyRequest: { break_time_on_off: 1, unit_time: 4, break_time: 30, break_time_id: 601 },
  } as never);
  jest.mocked(getMainProfile).mockResolvedValue({ userProfileFormDto: profile });
  updateSalary.mockResolvedValue({ salary_id: 55 });
  jest.mocked(updateZorvelContract).mockImplementation(async (_store, _staff, response) => ({ response }) as never);
});

async function openEditor(properties: Partial<SceneProps['staffInfoEdit']> = {}) {
  const editor = await renderSceneHook(() =>
    useStaffInfoEdit({ store_id: '101', user_info: { user_id: 7 }, ...properties }),
  );
  return {
    editor,
    save: () => act(async () => editor.current.createContract()),
    typeNumber: (employeeNo: string) => act(async () => editor.current.change({ employeeNo })),
    async compose(answer: string, pattern: object[] = composed) {
      const close = jest.fn();
      editor.current.addSchedule();
      await act(async () => void router.open.mock.lastCall[1].getSchedule(pattern, close));
      expect(close).not.toHaveBeenCalled();
      await alerts.answer(answer);
      expect(close).toHaveBeenCalledTimes(1);
      await returnToScene();
    },
  };
}

test.each([
  ['employment', getEmployment],
  ['policy', jest.mocked(getCommutePolicy)],
  ['payroll link', jest.mocked(ensurePayrollLink)],
])('after a failed load of the %s, saving only loads again', async (_name, call) => {
  call.mockRejectedValueOnce('failed' as never);
  const { save, compose } = await openEditor();
  await compose('네');
  await save();
  expect(updateSalary).not.toHaveBeenCalled();
  await save();
  expect(updateSalary.mock.calls).toMatchObject([[{ wage: 36_000_000 }]]);
  expect(updateSchedule).not.toHaveBeenCalled();
});

test('a first contract needs a pattern, and counts the breaks of the workplace', async () => {
  getEmployment.mockRejectedValue({ return_code: 7007 });
  const { save, compose } = await openEditor({ isNewStaff: true });
  await save();
  expect(alerts.told()).toEqual(['일정을 넣어주세요']);
  await alerts.answer();
  await compose('아니오');
  await save();
  expect(updateSalary.mock.calls).toMatchObject([[{ contract_hours: '8.00', break_time_id: 601, first: true }]]);
  expect(updateSchedule).not.toHaveBeenCalled();
});

describe('a hire', () => {
  async function saveNewcomer(isLinked: boolean, annualWage: number) {
    await AuthService.getInstance().setItem('payroll_authenticated', String(isLinked));
    getEmployment.mockResolvedValue({
      employmentDetailVO: { salary: { position: 3, annualWage }, salary_schedules: [monday] },
    } as never);
    const editor = await openEditor({ isNewStaff: true });
    await act(async () => editor.editor.current.change({ departName: '주방' }));
    await editor.save();
    return editor;
  }

  test.each([
    [false, 0, '급여 없이 저장(입사승인)할까요?', '네'],
    [false, 36_000_000, '전자 근로계약서 체결을 진행할까요?', '아니오'],
    [true, 0, '전자 근로계약서 체결을 진행할까요?', '아니오'],
  ])('with pay shown: %s, wage %d, is approved when "%s" is answered with %s', async (isLinked, wage, text, answer) => {
    await saveNewcomer(isLinked, wage);
    expect(alerts.open()?.message).toContain(text);
    await alerts.answer(answer);
    expect(confirmSalary).toHaveBeenCalledTimes(1);
    expect(router.pop).toHaveBeenCalledTimes(1);
  });

  test('for no pay can be declined, and approved by a later press', async () => {
    const { editor, save } = await saveNewcomer(false, 0);
    await alerts.answer('아니오');
    expect(confirmSalary).not.toHaveBeenCalled();
    expect(router.pop).not.toHaveBeenCalled();
    expect(editor.current).toMatchObject({ isBusy: false, isShowModal: false, terms: { departName: '주방' } });
    await save();
    await alerts.answer('네');
    expect(confirmSalary).toHaveBeenCalledTimes(1);
  });
});

test('each press goes on from the call that failed', async () => {
  const calls = [updateSchedule, updateSalary, updateZorvelContract, confirmSalary].map((call) => call as jest.Mock);
  const counts = () => calls.map((call) => call.mock.calls.length);
  for (const call of [updateSchedule, updateSalary, confirmSalary]) (call as jest.Mock).mockRejectedValueOnce('failed');
  const { save, compose, typeNumber } = await openEditor({ employeeNumber: '007', storeStaffId: 57 });
  await compose('네');
  await typeNumber('008');
  await save();
  expect(counts()).toEqual([1, 0, 0, 0]);
  await save();
  expect(counts()).toEqual([2, 1, 0, 0]);
  await save();
  expect(counts()).toEqual([2, 2, 1, 0]);
  await alerts.answer('아니오');
  expect(router.pop).not.toHaveBeenCalled();
  await save();
  await alerts.answer('아니오');
  expect(counts()).toEqual([2, 2, 1, 2]);
  expect(router.pop).toHaveBeenCalledTimes(1);
});

describe('a weekly pattern whose answer was lost', () => {
  const posts = () => jest.mocked(updateSchedule).mock.calls.length;

  async function loseAnswer() {
    const editor = await openEditor();
    await editor.compose('네');
    jest.mocked(updateSchedule).mockRejectedValueOnce('lost');
    await editor.save();
    expect([posts(), updateSalary.mock.calls.length]).toEqual([1, 0]);
    return editor;
  }

  test.each([
    ['has arrived', [], [mondayShift()], 1],
    ['has taken the place of one with the same hours', [mondayShift(800)], [mondayShift()], 1],
    ['has not arrived', [mondayShift(800)], [mondayShift(800)], 2],
  ])('%s: its shifts stand there once', async (_case, shiftsBefore, shifts, postsInAll) => {
    showSchedules(...shiftsBefore);
    const { save } = await loseAnswer();
    showSchedules(...shifts);
    await save();
    expect([posts(), updateSalary.mock.calls.length]).toEqual([postsInAll, 1]);
  });

  test('has arrived, but for fewer months than the contract now has: the user decides', async () => {
    const { editor, save } = await loseAnswer();
    showSchedules(mondayShift());
    await act(async () => editor.current.change(contractFor(24)));
    await save();
    expect([posts(), updateSalary.mock.calls.length]).toEqual([1, 0]);
    await alerts.answer('네');
    expect([posts(), updateSalary.mock.calls.length]).toEqual([2, 1]);
  });

  test.each([
    ['아니오', 1],
    ['네', 2],
  ])('is sent again only if the user wants it where nobody can tell: %s', async (answer, postsInAll) => {
    (getScheduleRollByStaff as jest.Mock).mockRejectedValueOnce('no survey');
    const { save } = await loseAnswer();
    showSchedules(mondayShift());
    await save();
    expect(alerts.open()?.message).toContain('다시 반영하시겠습니까?');
    await alerts.answer(answer);
    expect([posts(), updateSalary.mock.calls.length]).toEqual([postsInAll, 1]);
  });

  test('is for the user to decide where a newcomer has no schedules to be read yet', async () => {
    (getScheduleRollByStaff as jest.Mock).mockImplementation(async (_userId, query) => {
      noteRefusal(query);
      throw '직원을 찾을 수 없습니다.';
    });
    const { save } = await loseAnswer();
    await save();
    await alerts.answer('네');
    expect([posts(), updateSalary.mock.calls.length]).toEqual([2, 1]);
  });
});

describe('a weekly pattern that stands in the schedules while the terms are still open', () => {
  const saturday = { ...composed[0]!, dayType: 6 };
  const posts = () =>
    jest.mocked(updateSchedule).mock.calls.map(([, { schedule_request }]) => {
      const { schedule_start_time, schedule_end_time, end_time } = schedule_request[0]!;
      const months = storeTime(schedule_end_time).diff(schedule_start_time, 'month');
      return `${schedule_request.map((shift) => shift.repeat_day_of_week).join()} ${end_time} ${months}`;
    });

  /** Composes Monday and Saturday for one month, saves, and comes back from the contract. */
  async function writeThrough() {
    const { editor, save, compose } = await openEditor();
    const saveWith = async (changes: Partial<Terms>) => {
      await act(async () => editor.current.change(changes));
      await save();
    };
    await compose('네', [...composed, saturday]);
    await saveWith(contractFor(1));
    await alerts.answer('네');
    await act(async () => editor.current.closePopup());
    expect(posts()).toEqual(['1,6 18:00 1']);
    return saveWith;
  }

  test.each([
    ['in the next month', 'Asia/Seoul', '2027-01-31T22:00+09:00', '2027-02-01T09:00+09:00'],
    ['in the hour that the clocks repeat', 'America/New_York', '2026-10-31T12:00-04:00', '2026-11-01T01:10-05:00'],
  ])('is not written again with other terms, also %s', async (_when, zone, first, second) => {
    CommonData.getInstance().setTimezone(zone);
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(first));
    const saveWith = await writeThrough();
    clock.mockReturnValue(Date.parse(second));
    await saveWith({ departName: '주방' });
    clock.mockRestore();
    CommonData.getInstance().setTimezone('');
    expect([posts().length, updateSalary.mock.calls.length]).toEqual([1, 2]);
  });

  test.each<[string, Partial<Terms>, string]>([
    ['without Saturday', { schedules: composed }, '1 18:00 1'],
    ['with a later end', { schedules: [{ ...composed[0]!, endTime: '20:00' }, saturday] }, '1,6 20:00 1'],
    ['for twelve months', contractFor(12), '1,6 18:00 12'],
  ])('is written anew %s if the user wants it, and left as it is if not', async (_correction, changes, corrected) => {
    for (const answer of ['네', '아니오']) {
      jest.mocked(updateSchedule).mockClear();
      const saveWith = await writeThrough();
      await saveWith(changes);
      expect(alerts.open()?.message).toContain('아니오 선택시, 이후 근무일정은 변경되지 않습니다.');
      await alerts.answer(answer);
      await alerts.answer('네');
      await saveWith({ departName: '주방' });
      expect(alerts.open()?.title).toBe('작성완료');
      await alerts.answer('네');
      expect(posts().slice(1)).toEqual(answer === '네' ? [corrected] : []);
    }
  });

  test.each([
    ['arrived', [mondayShift(901)], 2],
    ['not arrived', [mondayShift(900)], 3],
  ])('is corrected once where the answer was lost and the correction has %s', async (_case, shifts, postsInAll) => {
    const saveWith = await writeThrough();
    showSchedules(mondayShift(900));
    jest.mocked(updateSchedule).mockRejectedValueOnce('lost');
    await saveWith({ schedules: composed });
    await alerts.answer('네');
    expect(updateSalary).toHaveBeenCalledTimes(1);
    showSchedules(...shifts);
    await saveWith({});
    expect([posts().length, updateSalary.mock.calls.length]).toEqual([postsInAll, 2]);
  });
});

test('refused terms are told, and the list below is loaded again whichever way the editor closes', async () => {
  updateSalary.mockImplementationOnce(async (request) => {
    noteRefusal(request);
    throw { return_code: 403, return_message: '고용정보를 바꿀 권한이 없습니다.' };
  });
  const { editor, save } = await openEditor();
  await save();
  expect(alerts.told()).toEqual(['고용정보를 바꿀 권한이 없습니다.']);
  expect(editor.current.isBusy).toBe(false);
  await act(async () => popScene());
  await act(() => new Promise((resolve) => setTimeout(resolve, 1)));
  expect(router.refresh).toHaveBeenCalledWith({ needToUpdate: true });
});

describe('the employee number', () => {
  test('goes out only when it was changed: the opener may have an older one than the service', async () => {
    const { editor, save, typeNumber } = await openEditor({ employeeNumber: '007', storeStaffId: 57 });
    const saveAs = async (number: string) => {
      await typeNumber(number);
      await save();
      await alerts.answer('네');
    };
    await saveAs('007');
    await saveAs('008');
    await returnToScene({ needToUpdate: true });
    await saveAs(editor.current.terms.employeeNo);
    await saveAs('007');
    const sent = jest.mocked(updateZorvelContract).mock.calls.map(([, , change]) => change.staffNum);
    expect(sent).toEqual(['008', '007']);
  });

  test('is left alone while blank, and can be emptied once it was saved', async () => {
    const { save, typeNumber } = await openEditor({ storeStaffId: 57 });
    for (const number of ['', '012', '']) {
      await typeNumber(number);
      await save();
      await alerts.answer('네');
    }
    expect(jest.mocked(updateZorvelContract).mock.calls).toEqual([
      ['9101', 57, { staffNum: '012' }],
      ['9101', 57, { staffNum: '' }],
    ]);
  });

  test('is not sent for somebody whom the payroll service does not know, and the user learns of it', async () => {
    const { save, typeNumber } = await openEditor();
    await typeNumber('012');
    await save();
    await alerts.answer('네');
    expect(updateZorvelContract).not.toHaveBeenCalled();
    expect(alerts.open()?.message).toContain('사번은 저장되지 않았습니다');
  });

  test('does not hold up the hire when it fails', async () => {
    jest.mocked(updateZorvelContract).mockRejectedValue('failed');
    const { save, typeNumber } = await openEditor({ employeeNumber: '007', storeStaffId: 57 });
    await typeNumber('008');
    await save();
    await alerts.answer('아니오');
    expect(confirmSalary).toHaveBeenCalledWith({ store_id: 101, staff_id: 7 });
    expect(router.pop).toHaveBeenCalled();
  });
});

test('a profile that did not load is asked for again; one with a gap gets no contract until it is filled', async () => {
  jest.mocked(getMainProfile).mockResolvedValue({ userProfileFormDto: { ...profile, email: '' } });
  jest.mocked(getMainProfile).mockRejectedValueOnce('failed');
  const { editor, save } = await openEditor();
  await save();
  await alerts.answer('네');
  expect(alerts.open()?.message).toContain('프로필 작성을 요청해주세요');
  expect(editor.current.isShowModal).toBe(false);
  expect(confirmSalary).not.toHaveBeenCalled();

  jest.mocked(getMainProfile).mockResolvedValue({ userProfileFormDto: profile });
  await alerts.answer();
  await save();
  await alerts.answer('네');
  expect(editor.current.isShowModal).toBe(true);
});

test.each([8, 0])('somebody with role %d cannot approve a hire', async (roleId) => {
  const { save } = await openEditor({ roleId, isNewStaff: true });
  await save();
  expect(alerts.told()).toEqual([strings.noPermission]);
  expect(updateSalary).not.toHaveBeenCalled();
});

test('a reload puts the saved terms back into the form', async () => {
  const { editor } = await openEditor({ employeeNumber: '007' });
  await act(async () => editor.current.change({ employeeNo: '1', schedules: [] }));
  await returnToScene({ needToUpdate: true });
  expect(editor.current.terms).toMatchObject({ employeeNo: '007', schedules: [monday] });
});

test('nobody is hired by an alert that was dropped with its sign-in', async () => {
  await AuthService.getInstance().setItem('payroll_authenticated', 'false');
  getEmployment.mockResolvedValue({
    employmentDetailVO: { salary: { position: 3 }, salary_schedules: [monday] },
  } as never);
  const { save } = await openEditor({ isNewStaff: true });
  await save();
  await act(async () => forgetAlerts());
  expect(updateSalary).toHaveBeenCalledTimes(1);
  expect(confirmSalary).not.toHaveBeenCalled();
});
