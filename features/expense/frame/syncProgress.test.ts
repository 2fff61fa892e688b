/*
 * Checks both functions on the same counts, from none at all to a sync under way.
 */
import { isSyncRunning, syncPercentage } from './syncProgress';

// Failed invoices count as dealt with: 4 + 1 of 10 is 50. One of 8 is 12.5, rounded to 13.
test.each([
  [null, null, null, false, undefined],
  [10, 4, 1, true, 50],
  [10, 0, 3, true, undefined],
  [10, 7, 3, false, undefined],
  [8, 1, null, true, 13],
])('of %p invoices %p fetched and %p failed', (totalCount, completeCount, failCount, isRunning, percentage) => {
  const progress = { totalCount, completeCount, failCount };
  expect(isSyncRunning(progress)).toBe(isRunning);
  expect(syncPercentage(progress)).toBe(percentage);
});
