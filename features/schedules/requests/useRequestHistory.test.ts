/*
 * Checks the time range that the history asks for, at its opening and after another month is
 * picked. The clock is that of New York, where summer time begins in March, so the month is not a
 * whole number of 24-hour days.
 */
import { act } from '@testing-library/react-native';
import { getScheduleMemberRequest } from '#/api/clients/schedules';
import { AuthService } from '#/core/storage/AuthService';
import { renderSceneHook } from '#/testing/scene';
import { wheelPickerTouches } from '#/ui/wheelPicker/WheelPicker';
import { at, endOf, setClock } from '../engine/testRecords';
import { useRequestHistory } from './useRequestHistory';

jest.mock('#/api/clients/schedules', () => ({
  ...jest.requireActual('#/api/clients/schedules'),
  getScheduleMemberRequest: jest.fn(async () => ({ result: [] })),
}));

test('the whole month is asked for, on a clock that changes in it, and then the month that is picked', async () => {
  setClock('America/New_York');
  await AuthService.getInstance().setStoreId(101);
  const history = await renderSceneHook(useRequestHistory);
  // Opening the wheel, turning it and confirming share one act, so the new month and its load are
  // through before the calls are compared.
  await act(async () => {
    history.current.pickMonth();
    wheelPickerTouches.turn(1, 1);
    wheelPickerTouches.confirm();
  });
  const search = { search_store_id: '101', search_type: 1, request_status: 'ALL' };
  // The whole list of calls is compared, so a load too many fails the test as well. February runs
  // to the 29th here.
  expect(jest.mocked(getScheduleMemberRequest).mock.calls).toEqual([
    [{ ...search, search_start_date: at('03-01'), search_end_date: endOf('03-31') }],
    [{ ...search, search_start_date: at('02-01'), search_end_date: endOf('02-29') }],
  ]);
});
