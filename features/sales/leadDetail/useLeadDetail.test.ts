import { act } from '@testing-library/react-native';
import { renderSceneHook, returnToApp } from '#/testing/scene';
import { getHistoryList, getLeadDetail } from '../service/SalesService';
import { useLeadDetail } from './useLeadDetail';

jest.mock('../service/SalesService');
const lead = jest.mocked(getLeadDetail);
const history = jest.mocked(getHistoryList);
const entries = (length: number, first = 0) =>
  Array.from({ length }, (_, index) => ({ storeId: 1, leadId: 7, historyId: first + index }));
const open = () => renderSceneHook(() => useLeadDetail({ leadID: 7 }));

beforeEach(() => {
  lead.mockReset().mockResolvedValue({ salesLeadId: 7 });
  history.mockReset().mockResolvedValue(entries(50));
});

it('asks for no history of a lead that the server does not give', async () => {
  lead.mockResolvedValue(null);
  expect((await open()).current).toMatchObject({ leadItem: null, isOpening: false });
  expect(history).not.toHaveBeenCalled();
});

it('asks again for a page that has failed, and for none after a short one', async () => {
  const screen = await open();
  history.mockRejectedValueOnce('no network').mockResolvedValueOnce(entries(49, 50));
  for (let end = 0; end < 3; end++) await act(async () => screen.current.fetchNextPage());
  expect(history.mock.calls.map(([, page]) => page)).toEqual([0, 1, 1]);
  expect(screen.current.listItem).toHaveLength(99);
});

it('keeps the rows, and what follows them, when a pull brings none, and does not read the lead for it', async () => {
  const screen = await open();
  history.mockResolvedValue([]);
  await act(async () => screen.current.onRefresh());
  expect(screen.current.listItem).toHaveLength(50);
  expect(lead).toHaveBeenCalledTimes(1);
  await act(async () => screen.current.fetchNextPage());
  expect(history).toHaveBeenLastCalledWith(7, 1);
});

it('loads again when the app returns, except the first time after the player was opened', async () => {
  const screen = await open();
  screen.current.skipNextReturn();
  await returnToApp();
  expect(lead).toHaveBeenCalledTimes(1);
  await returnToApp();
  expect(lead).toHaveBeenCalledTimes(2);
  expect(history).toHaveBeenCalledTimes(2);
});
