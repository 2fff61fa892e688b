/*
 * Runs the polling on fake timers until it succeeds, fails or expires, and checks the outcome, the
 * number of polls and that no timer is left.
 */
import { pollInterval, pollLocalReturn } from './pollLocalReturn';

const waiting = { reportStatus: 'DONEAUTH' };
const complete = { reportStatus: 'COMPLETE' };
const failed = { reportStatus: 'FAIL', log: '오류' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['is filed with the twelfth answer', async (poll: number) => (poll === 12 ? complete : waiting), complete, 12],
  ['fails', async (poll: number) => (poll === 2 ? failed : waiting), failed, 2],
  ['never ends', async () => waiting, 'expired', 12],
  ['cannot be reached', () => Promise.reject('No network'), 'expired', 12],
  ['is never answered for', () => new Promise<never>(() => {}), 'expired', 12],
])('the wait ends for a return that %s', async (_case, answer, outcome, polls) => {
  let sent = 0;
  // The answer receives the number of its poll, so a case can change its reply at a given beat.
  const wait = pollLocalReturn(() => answer(++sent), new AbortController().signal);
  await jest.advanceTimersByTimeAsync(pollInterval - 1);
  // The first poll goes out after one full interval, not at the start.
  expect(sent).toBe(0);
  // A wait without answers expires at the thirteenth beat. Thirty beats go well past that, so a
  // timer still running would show in the counts.
  await jest.advanceTimersByTimeAsync(30 * pollInterval);
  expect([await wait, sent, jest.getTimerCount()]).toEqual([outcome, polls, 0]);
});
