import { act } from '@testing-library/react-native';
import * as client from '#/api/clients/payrollTax';
import { popScene } from '#/core/scenes';
import { renderSceneHook, router } from '#/testing/scene';
import { amountsBy } from '../taxKinds';
import { useTaxCorrection } from './useTaxCorrection';

jest.mock('#/api/clients/payrollTax');

const server = jest.mocked(client);
const sum = (payrollSumId?: number) => ({ response: { ...amountsBy(() => 0), withholdingSum: 0, payrollSumId } });
const openEditor = () => renderSceneHook(() => useTaxCorrection({ payrollId: 7, dDate: '2026-12-10' }));

beforeEach(() => {
  for (const read of [server.getTaxBasicInfo, server.getTaxModifyInfo, server.getAdditTaxAmount]) {
    read.mockResolvedValue(sum());
  }
});

test('the bill below is renewed when a save that failed may have changed it', async () => {
  server.createWithHoldingAddit.mockRejectedValue('offline');
  const leave = async (hasSaved: boolean) => {
    jest.useFakeTimers();
    const editor = await openEditor();
    if (hasSaved) await act(async () => editor.current.save());
    await act(async () => popScene());
    jest.runAllTimers();
    jest.useRealTimers();
    return [router.pop.mock.calls.length, router.refresh.mock.calls];
  };
  expect(await leave(false)).toEqual([1, []]);
  expect(await leave(true)).toEqual([2, [[{ needToUpdate: true }]]]);
});

test('the entries that a colleague has saved meanwhile are changed, and no second ones added', async () => {
  server.createWithHoldingAddit.mockReset();
  const editor = await openEditor();
  server.getTaxModifyInfo.mockResolvedValue(sum(41));
  server.getAdditTaxAmount.mockResolvedValue(sum(42));
  await act(async () => editor.current.changeAmount('employeeAmount', 500));
  await act(async () => editor.current.save());
  expect(server.modifyWithHoldingAddit.mock.calls).toEqual([
    [7, 41, expect.objectContaining({ type: 'WITHHOLDING_DECLARE', employeeAmount: 500 })],
    [7, 42, expect.objectContaining({ type: 'ADDITIONAL_TAX' })],
  ]);
  expect(server.createWithHoldingAddit).not.toHaveBeenCalled();
});
