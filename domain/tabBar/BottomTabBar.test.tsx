/*
 * Presses the tabs of the bar and checks what reaches the shared storage, the router and the host.
 * The router is a fake whose open moves the current scene, because the tab code compares scenes
 * before and after its waits. Storage is the real AuthService, filled afresh before each test,
 * while analytics and the payroll lookup are mocked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { popToNative } from 'expo-brownfield';
import { getPayrollStoreId } from '#/api/clients/payrollTransfer';
import { connectRouter } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { logEvent } from '#/platform/analytics';
import { BottomTabBar } from './BottomTabBar';

jest.mock('#/api/clients/payrollTransfer', () => ({ getPayrollStoreId: jest.fn() }));
jest.mock('#/platform/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

const storage = AuthService.getInstance();
const open = jest.fn();
/**
 * The scene that the fake router reports; tests change it to act as a user who has moved on.
 */
let current = '';

beforeEach(async () => {
  jest.clearAllMocks();
  current = 'salaryWithHolding';
  // Opening has to change the current scene here, or the second of two quick presses would still
  // find its starting scene and open again.
  connectRouter({
    open: open.mockImplementation((key: string) => void (current = key)),
    current: () => current,
    pop: jest.fn(),
    popTo: jest.fn(),
    refresh: jest.fn(),
    replace: jest.fn(),
    reset: jest.fn(),
  });
  // Each press must work although logging fails, so the rejection is the default for all tests.
  jest.mocked(logEvent).mockRejectedValue(new Error('No usage service'));
  jest.mocked(getPayrollStoreId).mockResolvedValue({ response: { authenticated: true } });
  await storage.setStoreId(15);
  await storage.setUserId('7');
  await storage.setStoreServiceType(2);
  await storage.setItem('base_tab_name', '');
  // Starts as true, so that a test can tell a tab that writes false from one that leaves the value
  // alone.
  await storage.setNativeBottomNavigationBarClick('true');
  await storage.setHostUpdateSceneInfo('');
});

/**
 * All presses happen in one go, before the storage writes of the first have finished; the pause
 * then lets the pending work settle.
 */
const press = (label: string, times = 1) =>
  act(async () => {
    for (let time = 0; time < times; time++) fireEvent.press(screen.getByRole('tab', { name: label }));
    await new Promise((resolve) => setTimeout(resolve, 10));
  });

const written = async () => [
  await storage.getItem('base_tab_name'),
  await storage.getNativeBottomNavigationBarClick(),
  await storage.getHostUpdateSceneInfo(),
];

test.each([
  ['홈', ['dashboardTab', false, 'DashboardTab'], ['dashboard', undefined]],
  ['출퇴근/일정', ['scheduleTab', false, 'ScheduleTab'], ['schedule', { serviceType: 2, storeId: '15' }]],
  ['직원', ['staffListTab', false, 'NotifyJoiningStaffWorkTab'], ['notifyJoiningStaffWork', undefined]],
  ['급여', ['payrollTab', false, 'PayrollTab'], ['salaryTab', { isReal: true, needToUpdate: true }]],
])('%s is written for the host, then opened once', async (label, marks, opening) => {
  // With the middle tab selected, the four tabs of the table can all be pressed.
  render(<BottomTabBar selectIndex={2} />);
  await press(label, 2);
  expect(await written()).toEqual(marks);
  expect(open.mock.calls).toEqual([opening]);
});

test('the middle tab hands over to the host once and leaves its requests alone', async () => {
  render(<BottomTabBar selectIndex={0} />);
  await press('자동화 설정', 2);
  expect(await written()).toEqual(['payrollSettingTab', true, '']);
  expect(await storage.getItem('finishShared')).toBe(
    '{"action":"goAutomationSetting","scene":"PayrollSettingActivity"}',
  );
  // The host takes over, so the app's own router must stay unused.
  expect(jest.mocked(popToNative).mock.calls).toEqual([[false]]);
  expect(open).not.toHaveBeenCalled();
});

test('payroll opens on samples for a workplace that is not linked, and not at all once the user has moved on', async () => {
  render(<BottomTabBar selectIndex={0} />);
  jest.mocked(getPayrollStoreId).mockResolvedValueOnce({ response: { authenticated: false } });
  await press('급여');
  expect(open).toHaveBeenLastCalledWith('salaryTab', { isReal: false });

  // The scene is now salaryTab from the first press. A failed lookup gives no properties, so
  // nothing opens.
  jest.mocked(getPayrollStoreId).mockRejectedValueOnce('No connection');
  await press('급여');
  // The scene changes while the lookup runs, so even a good answer is dropped and the count of
  // opened scenes stays at one.
  jest.mocked(getPayrollStoreId).mockImplementationOnce(async () => {
    current = 'staffInfo';
    return { response: { authenticated: true } };
  });
  await press('급여');
  expect(open).toHaveBeenCalledTimes(1);
});

test("a late answer about one workplace does not open the next one's payroll", async () => {
  render(<BottomTabBar selectIndex={0} />);
  // The current scene stays the same here; only the comparison of the workplace ids, 15 before and
  // 16 after, can stop the opening.
  jest.mocked(getPayrollStoreId).mockImplementationOnce(async () => {
    await storage.setStoreId(16);
    return { response: { authenticated: true } };
  });
  await press('급여');
  expect(open).not.toHaveBeenCalled();
});

test('the own tab cannot be pressed', async () => {
  render(<BottomTabBar selectIndex={3} />);
  expect(screen.getByRole('tab', { name: '직원', selected: true })).toBeDisabled();
  await press('직원');
  expect(open).not.toHaveBeenCalled();
});
