/*
 * Measures two staff scenes: the detail when one or six of its loads are slow, and a key in the
 * payroll settings with 1 or 60 pay columns. The first sets the delays on the server, opens the
 * scene and reads the browser's own record of requests; the second types into the loaded scene and
 * takes the median.
 */
import { reachScene } from '../../tour/reach';
import { bySize, inLongList, inNewPage, median, timeToAnswer, type LongList, type Measurement } from '../measure';

const staffPath = '/api/v3/owner/manageStaff';

/** Six of the eight: a browser opens no more connections to the one address of the played back ends. */
const detailLoads = [
  ['GET', `${staffPath}/employments`],
  ['POST', `${staffPath}/getStaffInfoOne`],
  ['POST', '/api/v3/store/myStoreAddress'],
  ['GET', '/v1/schedule/stores/*/staffs/*/annual-leave'],
  ['GET', `${staffPath}/employment`],
  ['GET', '/payroll/web/v2/stores/*/staffs/*/contract'],
] as const;

/** From the first of the detail's loads going out until the last has been answered. */
const slowLoads = bySize(
  { what: 'Staff detail: all loads answered, by how many of them take 500 ms', sizes: [1, 6], limit: 1.5 },
  (count, bench) =>
    inNewPage(bench, async (page) => {
      // Takes loads from the top of the list: at 1, just the employments load is slow.
      for (const [method, path] of detailLoads.slice(0, count)) {
        const body = JSON.stringify({ method, path, delay: 500, times: 0 });
        await fetch(`${bench.address}/standin/reply`, { method: 'POST', body });
      }
      // Once the buffer is full, further requests leave no entry and the last answer could be
      // missed, so it is enlarged before the scene loads.
      await page.addInitScript('performance.setResourceTimingBufferSize(2000)');
      await reachScene(page, bench.address, 'staffInfo');
      return page.evaluate(() => {
        const calls = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
        // The plural picks out one load, since the path that ends in "/employment" does not
        // contain it.
        const start = calls.find(({ name }) => name.includes('/employments'))!.startTime;
        // Delayed loads sent together end some 500 ms after the start, be they one or six; sent
        // one after another, six would need 3000.
        return Math.max(...calls.map(({ responseEnd }) => responseEnd)) - start;
      });
    }),
);

const payColumns: LongList = {
  what: 'Payroll settings: a key in a field, by pay columns',
  scene: 'staffSalarySetting',
  method: 'GET',
  path: '/payroll/web/v2/staff-info/*/custom-column-values',
  sizes: [1, 60],
  limit: 1.5,
  reply: (size) => ({
    response: Array.from({ length: size }, (_, id) => ({ id, type: 'TAXABLE', name: `수당 ${id}`, value: 1000 })),
  }),
};

export const staffDetailBench: Measurement[] = [
  slowLoads,
  inLongList(payColumns, async (page) => {
    const field = page.getByRole('textbox', { name: '국민연금 보수월액' });
    const times: number[] = [];
    for (const key of '1234567') times.push(await timeToAnswer(page, () => field.press(key)));
    return median(times);
  }),
];
