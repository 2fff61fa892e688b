/**
 * Checks that `Date` starts no earlier than the set moment and keeps moving through fake timers
 * and back.
 */
const start = Date.parse(process.env.TEST_NOW || '2026-12-26T21:00+09:00');
const hour = 3_600_000;

afterEach(() => jest.useRealTimers());

test('the clock ticks on from its start, also under fake timers and after them', async () => {
  const first = Date.now();
  await new Promise((resolve) => setTimeout(resolve, 5));
  const times = [new Date().getTime()];
  jest.useFakeTimers();
  times.push(Date.now());
  jest.useRealTimers();
  times.push(Date.now());

  expect(first).toBeGreaterThanOrEqual(start);
  // Collects the times that stood still or strayed over an hour, so a failure shows them.
  expect(times.filter((time) => time <= first || time > start + hour)).toEqual([]);
});
