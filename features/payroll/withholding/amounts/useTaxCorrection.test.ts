import { act } from '@testing-library/react-native';
import * as client from '#/api/clients/payrollTax';
import { renderSceneHook, router } from '#/testing/scene';
import { amountsBy } from '../taxKinds';
import { useTaxCorrection } from './useTaxCorrection';

jest.mock('#/api/clients/payrollTax');

test('the bill below is renewed when a save that failed may have changed it', async () => {
  const server = jest.mocked(client);
  const sum = { response: { ...amountsBy(() => 0), withholdingSum: 0 } };
  for (const read of [server.getTaxBasicInfo, server.getTaxModifyInfo, server.getAdditTaxAmount]) {
    read.mockResolvedValue(sum);
  }
  server.createWithHoldingAddit.mockRejectedValue('offline');
  const leave = async (hasSaved: boolean) => {
    jest.useFakeTimers();
    const editor = await renderSceneHook(() => useTaxCorrection({ payrollId: 7, dDate: '2026-12-10' }));
    if (hasSaved) await act(async () => editor.current.save());
    await act(async () => editor.current.close());
    jest.runAllTimers();
    jest.useRealTimers();
    return [router.pop.mock.calls.length, router.refresh.mock.calls];
  };
  expect(await leave(false)).toEqual([1, []]);
  expect(await leave(true)).toEqual([2, [[{ needToUpdate: true }]]]);
});
