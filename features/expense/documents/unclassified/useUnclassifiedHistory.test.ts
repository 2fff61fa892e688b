/*
 * Runs useUnclassifiedHistory against mocked services and checks what it asks of the server and
 * what state remains. Each test opens the hook with ten rows and one chosen entry, then refreshes,
 * writes an invoice or marks the entry as done. The later steps rely on that choice, so it is made
 * first.
 */
import { act } from '@testing-library/react-native';
import { renderSceneHook, router } from '#/testing/scene';
import { postWriteDocument } from '../../service/drafts';
import { getUnclassifiedList, putUnclassifiedStatus } from '../../service/matching';
import { useUnclassifiedHistory } from './useUnclassifiedHistory';

jest.mock('../../service/drafts');
jest.mock('../../service/matching');

/**
 * Gives a mocked service function its jest.Mock type, so that answers can be set on it.
 */
const call = (operation: unknown) => operation as jest.Mock;
const ok = (response?: unknown) => ({ success: true, response });
/**
 * The async act lets the mocked answers settle and the hook render again before the next step
 * reads history.current.
 */
const run = (action: () => unknown) => act(async () => void action());
/**
 * Ids run from 1 to 10, so rows[1] is entry 2, and 10 is the id after which the next page is asked
 * for.
 */
const fullPage = Array.from({ length: 10 }, (_, index) => ({ depositWithdrawalHistoryId: index + 1 }));

async function openWithChoice() {
  const history = await renderSceneHook(() => useUnclassifiedHistory({}));
  await run(() => history.current.choose(history.current.list.rows[1]!));
  return history;
}

// The reset also clears recorded calls, which the first test compares in full.
beforeEach(() => call(getUnclassifiedList).mockReset().mockResolvedValue(ok(fullPage)));

test("the user's refresh ends the search, also for further pages, and keeps the choice", async () => {
  const history = await openWithChoice();
  await run(() => history.current.search('윤'));
  await run(history.current.refresh);
  call(getUnclassifiedList).mockResolvedValue(ok([]));
  await run(history.current.list.loadMore);
  expect(call(getUnclassifiedList).mock.calls.flat()).toEqual([
    undefined,
    { indexId: null, keyword: '윤' },
    undefined,
    { indexId: 10, keyword: '' },
  ]);
  expect(history.current).toMatchObject({ searchText: '', chosenIds: [2] });
});

test('an entry that got its invoice is gone, even when the list cannot be renewed', async () => {
  call(postWriteDocument).mockResolvedValue(ok({ documentId: 7 }));
  const history = await openWithChoice();
  await run(history.current.ways.writeInvoice);
  expect(postWriteDocument).toHaveBeenCalledWith({ documentType: 'TaxInvoice', depositWithdrawalHistoryId: 2 });
  call(getUnclassifiedList).mockRejectedValue('failed');
  await run(router.open.mock.lastCall[1].onRefresh);
  expect(history.current.chosenIds).toEqual([]);
  expect(history.current.list.rows).toEqual(fullPage.filter((entry) => entry.depositWithdrawalHistoryId !== 2));
});

test('after a failed marking the sheet and the choice stay', async () => {
  call(putUnclassifiedStatus).mockRejectedValue('failed');
  const history = await openWithChoice();
  await run(() => history.current.setIsAsking(true));
  await run(history.current.ways.markDone);
  expect(history.current).toMatchObject({ isAsking: true, chosenIds: [2], list: { rows: fullPage } });
});
