/*
 * Drives the hook inside a scene, with fake timers and a mocked tax client, for the national
 * return at status 0 and the local one at status 4. The tests judge it by the alerts told, the
 * busy flag and the number of status requests. Time moves in beats of pollInterval.
 */
import { act, screen } from '@testing-library/react-native';
import { getWetaxStatus, withHoldingTaxOffer } from '#/api/clients/payrollTax';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { pollInterval } from './pollLocalReturn';
import { useSimpleVerify } from './useSimpleVerify';

jest.mock('#/api/clients/payrollTax');

const filing = { payrollId: 7, processValue: 5, simpleAuthType: 'App', yyyyMm: '2026-11' };
const localReturnIs = (reportStatus: string) =>
  jest.mocked(getWetaxStatus).mockResolvedValue({ response: { reportStatus, log: '거부됨' } });
const pass = (beats: number) => act(() => jest.advanceTimersByTimeAsync(beats * pollInterval));

beforeEach(() => {
  // The reset clears the call count along with the answers, since the tests below expect exact
  // numbers of requests.
  jest.useFakeTimers();
  jest.mocked(getWetaxStatus).mockReset();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['CF-03002', 'extra'],
  ['CF-00000', 'description'],
  ['CF-99999', 'message'],
])('a national return refused with %s shows its %s, and stays open', async (code, shown) => {
  // The answer has a result beside its '0', so it counts as a refusal to be told and not as a
  // missing reply.
  const responseData = { resSuccessYN: '0', resResultDesc: 'description' };
  const result = { code, message: 'message', extraMessage: 'extra' };
  jest.mocked(withHoldingTaxOffer).mockResolvedValue({ response: { responseData, result } });
  const verify = await renderSceneHook(() => useSimpleVerify({ ...filing, nowStatus: 0 }));
  await act(async () => verify.current.confirm());
  await alerts.answer();
  expect([alerts.told(), verify.current.isBusy, router.pop.mock.calls]).toEqual([[shown], false, []]);
});

test('a local return that was just started is checked once, and must be authenticated before any polling', async () => {
  localReturnIs('FAIL');
  const verify = await renderSceneHook(() => useSimpleVerify({ ...filing, nowStatus: 4 }));
  expect(verify.current.isBusy).toBe(true);
  await pass(1);
  await alerts.answer();
  // PROGRESS is neither finished, failed nor authenticated, so confirming asks once, tells the
  // owner to authenticate and starts no polling. The three beats that follow leave the count at 2:
  // the check after opening and this one.
  localReturnIs('PROGRESS');
  await act(async () => verify.current.confirm());
  await pass(3);
  expect(alerts.told()).toEqual(['거부됨', '간편인증 완료처리 해주세요.']);
  expect(getWetaxStatus).toHaveBeenCalledTimes(2);
});

test('an expired wait can be begun afresh, and polling ends with the screen', async () => {
  localReturnIs('DONEAUTH');
  const verify = await renderSceneHook(() => useSimpleVerify({ ...filing, nowStatus: 4, isProcessWetax: true }));
  await act(async () => verify.current.confirm());
  await pass(12);
  await alerts.answer();
  await act(async () => verify.current.confirm());
  await pass(2);
  screen.unmount();
  await pass(20);
  expect(alerts.told()).toEqual(['요청시간이 만료되었습니다.']);
  // The first confirmation asks once and polls twelve times; the second asks once and polls twice
  // before the screen goes. The twenty beats after that add nothing, and isProcessWetax has spared
  // the check on opening.
  expect(getWetaxStatus).toHaveBeenCalledTimes(1 + 12 + 1 + 2);
});
