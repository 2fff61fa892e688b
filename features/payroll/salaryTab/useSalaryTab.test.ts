import { act } from '@testing-library/react-native';
import { createElement, useState } from 'react';
import * as client from '#/api/clients/payrollTransfer';
import { noteRefusal } from '#/api/refusals';
import { handOff } from '#/core/handOff';
import { openScene, popScene } from '#/core/scenes';
import { storeTime } from '#/core/time';
import { linkPayroll } from '#/domain/payroll/payrollLink';
import { hold } from '#/testing/heldCall';
import { alerts, renderScene, renderSceneHook, returnToApp, returnToScene, router } from '#/testing/scene';
import { heldBack } from '../frame/stepEnd';
import { sampleRun } from './samples';
import { useSalaryTab, type SalaryTab } from './useSalaryTab';

jest.mock('#/api/clients/payrollTransfer');
jest.mock('#/core/handOff');

const server = jest.mocked(client);
const calls = Object.values<unknown>(client).filter((call): call is jest.Mock => jest.isMockFunction(call));
const run = (payrollId: number, known = {}) => ({ ...sampleRun(), payrollId, ...known });
const costs = { statisticsList: [], amount: 700, percentage: 1, meanAmount: 600 };

async function openTab(isReal = true) {
  const hook = await renderSceneHook(() => useSalaryTab({ isReal, needToUpdate: isReal }));
  const press = (action: (tab: SalaryTab) => unknown) => act(async () => void action(hook.current));
  return { tab: () => hook.current, press, ids: () => hook.current.projectItem.map(({ payrollId }) => payrollId) };
}

beforeEach(() => {
  calls.forEach((call) => call.mockReset().mockResolvedValue({}));
  jest.mocked(handOff).mockReset().mockResolvedValue();
  server.getPayrollProject.mockResolvedValue({ response: [run(1, { bankCode: '081' }), run(2, { bankCode: '088' })] });
  server.getPayrollDashboard.mockResolvedValue({ response: costs });
});

test('a failed load never shows the sample cost as the workplace’s own', async () => {
  server.getPayrollProject.mockRejectedValueOnce('offline');
  const { tab } = await openTab();
  expect(tab()).toMatchObject({ hasFailed: true, projectItem: [], header: { predictAmount: 0 } });

  await returnToApp();
  server.getPayrollProject.mockRejectedValueOnce('offline');
  await returnToScene({ needToUpdate: true });
  expect(tab()).toMatchObject({ hasFailed: true, isBusy: false, header: { predictAmount: 700 } });
});

test('a press on the preview brings the own runs instead of acting, and takes the sample cost away', async () => {
  server.payrollStoreCheck.mockResolvedValue({ response: { businessLogic: true } });
  server.getPayrollDashboard.mockRejectedValue('offline');
  const { tab, press, ids } = await openTab();
  expect([ids(), tab().header.predictAmount]).toEqual([[1092], 3610888]);

  await press(({ cards }) => cards.onPressPlay(2, 1092));
  expect(server.changePayrollStatus).not.toHaveBeenCalled();
  expect([ids(), tab().header.predictAmount]).toEqual([[1, 2], 0]);
});

test.each([
  ['got no answer', 101, false],
  ['was refused before the owner had a passcode', 102, true],
])('a tab whose link to the service %s is linked by the next try', async (_case, kelvoStoreId, isRefused) => {
  server.postStoreLink.mockImplementation(async (record) => {
    if (isRefused) noteRefusal(record);
    throw 'told already';
  });
  const listRuns = async (storeId: unknown) =>
    storeId === '90101' ? { response: [run(1)] } : Promise.reject('refused');
  server.getPayrollProject.mockImplementation(listRuns);
  await linkPayroll({ kelvoUserId: 1, kelvoStoreId, storeName: '' });
  const { tab, press, ids } = await openTab();
  expect(tab().hasFailed).toBe(true);

  server.postStoreLink.mockResolvedValue({ response: { authenticated: true, storeId: 90101, userId: 81001 } });
  await press(({ onRetry }) => onRetry());
  expect(ids()).toEqual([1]);
});

test('of two overlapping loads the newer one counts', async () => {
  const { ids } = await openTab();
  let answerLate = () => {};
  server.getPayrollProject.mockReturnValueOnce(
    new Promise((done) => (answerLate = () => done({ response: [run(9)] }))),
  );
  await returnToApp();
  await returnToApp();
  await act(async () => answerLate());
  expect(ids()).toEqual([1, 2]);
});

const lastMonth = expect.objectContaining({ yyyyMm: '2026-11', paymentType: null });
const changes: [string, keyof typeof client, (tab: SalaryTab) => unknown, unknown[]][] = [
  ['creating', 'createPayroll', ({ dialogs }) => dialogs.onPressFinalCreateStore(), [lastMonth]],
  ['deleting', 'deletePayroll', ({ dialogs }) => dialogs.onPressReallyDeleteProject(), [0]],
  ['completing', 'completePayroll', ({ dialogs }) => dialogs.onPressReallyCompleteProject(), [0]],
  ['automatic play', 'changePayrollStatus', ({ dialogs }) => dialogs.onPressReallyAutoPlay(), [0, { status: 8 }]],
  ['pausing', 'changePayrollStatus', ({ cards }) => cards.onPressPlay(8, 1), [1, { status: 0 }]],
];

test.each(changes)('%s is sent once for two presses', async (_name, call, action, sent) => {
  const { press } = await openTab();
  await press((tab) => [action(tab), action(tab)]);
  expect((server[call] as jest.Mock).mock.calls).toEqual([sent]);
});

test('a run whose deletion got no answer is not left standing in the list', async () => {
  const { press, ids } = await openTab();
  server.deletePayroll.mockRejectedValue('offline');
  server.getPayrollProject.mockResolvedValue({ response: [run(2)] });
  await press(({ dialogs }) => dialogs.onPressReallyDeleteProject());
  expect(ids()).toEqual([2]);
});

test('the staff filter opens as it stands on the server, not as an older tab lists it, and is saved once', async () => {
  const [work, leave] = ['WORK', 'LEAVE'].map((code) => ({ code, description: code }));
  const { press } = await openTab();
  const known = { payrollFilter: { applyStaffTypes: [work, leave], exceptStaffTypes: [] } };
  server.getPayrollProject.mockResolvedValue({ response: [run(1, known)] });
  await press(({ cards }) => [cards.onPressPersonSetting(run(1)), cards.onPressPersonSetting(run(1))]);
  expect(router.open.mock.calls).toEqual([
    ['salaryPersonSetting', expect.objectContaining({ payrollId: 1, selectPersonArray: [work, leave] })],
  ]);

  const { selectFilter } = router.open.mock.lastCall[1];
  await press(() => [selectFilter([work], 1), selectFilter([work], 1)]);
  expect(server.filterPayroll.mock.calls).toEqual([[1, { payrollApplyStaffTypes: ['WORK'] }]]);
});

test('the runs and the cost are those of the months that were chosen', async () => {
  const { press } = await openTab();
  const monthAgo = (months: number) => storeTime().subtract(months, 'month').format('YYYY-MM');
  await press(({ header }) => header.chartClick(1));
  expect(server.getPayrollDashboard.mock.lastCall!.slice(1)).toEqual([monthAgo(3)]);
  await press(({ header }) => header.monthChangeClick());
  await press(() => router.open.mock.lastCall[1].selectPeriod(3));
  expect(server.getPayrollProject.mock.lastCall!.slice(1)).toEqual([monthAgo(6), monthAgo(0)]);
});

test('two taps on the deposit open it once', async () => {
  const { press } = await openTab();
  const openDeposit = ({ cards }: SalaryTab) => cards.onPressStep(run(1), run(1).processDtoList[2]!);
  await press((tab) => [openDeposit(tab), openDeposit(tab)]);
  expect(router.open.mock.calls.map(([scene]) => scene)).toEqual(['salaryDeposit']);
});

test('sample mode calls the service for nothing', async () => {
  const { press, ids } = await openTab(false);
  for (const [, , action] of changes) await press(action);
  await press(({ cards }) => cards.onPressPersonSetting(run(1092)));
  await press(() => router.open.mock.lastCall[1].selectFilter([], 1092));
  await press(({ header }) => header.chartClick(2));
  await returnToApp();
  expect(ids()).toEqual([1092]);
  expect(calls.flatMap((call) => call.mock.calls)).toEqual([]);
});

test('a new retirement run is handed to the host with its period', async () => {
  server.createPayroll.mockResolvedValue({ response: { payrollId: 7 } });
  const header = { salaryPeriodStartDate: 'a', salaryPeriodEndDate: 'b' } as client.PayrollRunHeader;
  server.getCommonPayrollInfo.mockResolvedValue({ response: header });
  const { press } = await openTab();
  await press(({ dialogs }) => dialogs.onPressAddSalaryType(3));
  await press(({ dialogs }) => dialogs.onPressFinalCreateStore());

  const yyyyMm = storeTime().subtract(1, 'month').format('YYYY-MM');
  expect(server.createPayroll).toHaveBeenCalledWith(expect.objectContaining({ yyyyMm, paymentType: 3 }));
  expect(handOff).toHaveBeenCalledWith('goPayrollWorkLog', 'StaffWorkLogActivity', {
    payroll_info: `{"payrollId":7,"yyyyMM":"${yyyyMm}","nowProcessValue":1,"isReal":true,"status":0,"startDate":"a","endDate":"b"}`,
  });
});

describe('a new run', () => {
  const lastMonth = () => storeTime().subtract(1, 'month').format('YYYY-MM');
  const create = ({ dialogs }: SalaryTab) => dialogs.onPressFinalCreateStore();

  beforeEach(() => {
    server.createPayroll.mockResolvedValueOnce({ response: { payrollId: 7 } });
    server.createPayroll.mockResolvedValueOnce({ response: { payrollId: 8 } });
    server.getCommonPayrollInfo.mockResolvedValue({ response: {} as client.PayrollRunHeader });
  });

  test('is listed when its period could not be read, and the next one is another', async () => {
    server.getCommonPayrollInfo.mockRejectedValueOnce('offline');
    const { press } = await openTab();
    await press(create);
    expect(handOff).not.toHaveBeenCalled();
    expect(server.getPayrollProject.mock.lastCall!.slice(1)).toEqual([lastMonth(), lastMonth()]);

    await press(create);
    expect(jest.mocked(handOff).mock.calls).toEqual([
      ['goPayrollWorkLog', 'StaffWorkLogActivity', { payroll_info: expect.stringContaining('"payrollId":8') }],
    ]);
  });

  test.each([
    ['the host has shown its first step', 'nothing'],
    ['a network that was lost right after the creation is back', 'rest'],
    ['the host has shown its first step, though its month did not load at first', 'first'],
  ])('is in the list once %s', async (_case, lost) => {
    const isLost = lost === 'rest';
    const { press, ids } = await openTab();
    const runs: client.PayrollProject[] = [];
    server.getPayrollProject.mockImplementation(async (_storeId, first, last) => ({
      response: runs.filter(({ yyyyMm }) => first <= yyyyMm && yyyyMm <= last),
    }));
    server.createPayroll.mockReset().mockImplementation(async ({ yyyyMm }) => {
      runs.push(run(7, { yyyyMm }));
      if (isLost) server.getPayrollProject.mockRejectedValueOnce('offline');
      if (isLost) server.getCommonPayrollInfo.mockRejectedValueOnce('offline');
      return { response: { payrollId: 7 } };
    });
    if (lost === 'first') server.getPayrollProject.mockRejectedValueOnce('offline');
    await press(create);
    expect(handOff).toHaveBeenCalledTimes(isLost ? 0 : 1);
    if (isLost) await press(({ onRetry }) => onRetry());
    else await returnToApp();
    expect(ids()).toEqual([7]);
  });

  describe('whose month is not the one on show is in the list', () => {
    const runs: client.PayrollProject[] = [];

    beforeEach(() => {
      runs.length = 0;
      server.getPayrollProject.mockImplementation(async (_storeId, first, last) => ({
        response: runs.filter(({ yyyyMm }) => first <= yyyyMm && yyyyMm <= last),
      }));
      server.createPayroll.mockReset().mockImplementation(async ({ yyyyMm }) => {
        runs.push(run(7, { yyyyMm }));
        return { response: { payrollId: 7 } };
      });
    });

    test('after a try of which every answer was lost', async () => {
      const { press, ids } = await openTab();
      server.createPayroll.mockImplementation(async ({ yyyyMm }) => {
        runs.push(run(7, { yyyyMm }));
        throw 'offline';
      });
      server.getPayrollProject.mockRejectedValueOnce('offline').mockRejectedValueOnce('offline');
      await press(create);
      expect(ids()).toEqual([]);
      await press(({ onRetry }) => onRetry());
      expect(ids()).toEqual([7]);
    });

    test('after two looks at another app', async () => {
      const { press, ids } = await openTab();
      const answerFirst = hold(server.getPayrollProject);
      await press(create);
      await returnToApp();
      const answerSecond = hold(server.getPayrollProject);
      await answerFirst({ response: [] });
      await returnToApp();
      await answerSecond({ response: [] });
      // From the host, which has shown the run's first step.
      await returnToApp();
      expect(ids()).toEqual([7]);
    });

    test('under a scene that the host has opened meanwhile', async () => {
      const answer = hold(server.createPayroll);
      const { press, ids } = await openTab();
      await press(create);
      openScene('dashboard');
      runs.push(run(7, { yyyyMm: lastMonth() }));
      await answer({ response: { payrollId: 7 } });
      expect([ids(), jest.mocked(handOff).mock.calls]).toEqual([[7], []]);
    });

    test('when no load of it came through, and the app is mounted anew', async () => {
      let tab!: SalaryTab;
      let mountAnew = () => {};
      function Tab() {
        tab = useSalaryTab({ isReal: true });
        return null;
      }
      function Root() {
        const [root, setRoot] = useState(0);
        mountAnew = () => setRoot(root + 1);
        return createElement(Tab, { key: root });
      }
      await renderScene(createElement(Root));
      const answerLate = hold(server.getPayrollProject);
      await act(async () => create(tab));
      await act(async () => mountAnew());
      await answerLate({ response: [] });
      await returnToApp();
      expect(tab.projectItem.map(({ payrollId }) => payrollId)).toEqual([7]);
    });
  });

  test('opens nothing over the scene to which its owner has gone on meanwhile', async () => {
    const answer = hold(server.getCommonPayrollInfo);
    const { press } = await openTab();
    await press(create);
    openScene('mainStoreList');
    await answer({ response: {} });
    expect(handOff).not.toHaveBeenCalled();
  });

  test('loads nothing for a tab that has been left meanwhile, perhaps for another workplace', async () => {
    const answer = hold(server.getCommonPayrollInfo);
    const { press } = await openTab();
    await press(create);
    popScene();
    server.getPayrollProject.mockClear();
    await answer({ response: {} });
    expect([server.getPayrollProject.mock.calls, jest.mocked(handOff).mock.calls]).toEqual([[], []]);
  });

  test.each([
    ['is created by the next try when its month has none', [], 2],
    ['is looked for by its owner when its month has some', [run(7)], 1],
  ])('of which the answer was lost %s', async (_case, runs, created) => {
    server.createPayroll
      .mockReset()
      .mockRejectedValueOnce('offline')
      .mockResolvedValue({ response: { payrollId: 8 } });
    const { press, ids } = await openTab();
    server.getPayrollProject.mockResolvedValue({ response: runs });
    await press(create);
    expect(ids()).toEqual(runs.map(({ payrollId }) => payrollId));
    await press(create);
    expect(server.createPayroll).toHaveBeenCalledTimes(created);
    if (created === 2) return;

    expect(alerts.told()).toEqual([heldBack.unclear]);
    await alerts.answer();
    expect(ids()).toEqual([7]);
    await press(create);
    expect(server.createPayroll).toHaveBeenCalledTimes(2);
  });
});

test.each([
  [4, 0, 'hanaWeb'],
  [5, 0, 'salaryWithHolding'],
  [5, 4, 'salaryWithHolding'],
  [5, 9, 'salaryWithHolding'],
  [5, 2, 'salaryWithHoldingFinish'],
  [6, 1, undefined],
])('step %i in status %i opens %s, by the bank of the first run', async (processValue, status, scene) => {
  const { press } = await openTab();
  await press((tab) => tab.cards.onPressStep(tab.projectItem[1]!, { processValue, status, processSeq: 0, ddate: '' }));
  expect(router.open.mock.lastCall?.[0]).toBe(scene);
});
