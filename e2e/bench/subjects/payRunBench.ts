/*
 * Measures two payroll scenes with generated people: the ledger, from its reply until its frame
 * has loaded, and the list of transfers, which is left to firstRows. For the ledger the reply is
 * planted and the load listener added before the scene opens, and the page then subtracts one
 * moment from the other on its own clock.
 */
import { reachScene } from '../../tour/reach';
import { answerWith, bySize, firstRows, inNewPage, type Measurement } from '../measure';

const nameOf = (index: number) => `Person ${String(index + 1).padStart(5, '0')}`;

function ledgerOf(size: number) {
  const titles = Array.from({ length: 23 }, (_, column) => `Column ${column}`);
  // Eight cells about the person and fifteen amounts make 23, one for each title. At index 2 the
  // amounts run 14, 10014, 20014 and so on.
  const rows = Array.from({ length: size }, (_, index) => [
    ...[20_000 + index, String(index), nameOf(index), '사원', '운영팀', '2023-01-10', '근로자', '월급직'],
    ...Array.from({ length: 15 }, (_, column) => 10_000 * column + 7 * index),
  ]);
  return { data: { EMPLOYEE: [titles, ...rows] } };
}

/** The stopwatch cannot look into the ledger's frame, but it hears that the frame has loaded. */
const noteFrameLoad = `document.addEventListener('load', ({ target }) => {
  if (target.srcdoc) window.frameLoadedAt = performance.now();
}, true)`;

export const payRunBench: Measurement[] = [
  bySize({ what: 'Ledger: reply to loaded page', sizes: [30, 3000], limit: 100 }, (size, bench) =>
    inNewPage(bench, async (page) => {
      await answerWith(bench, 'GET', '/payroll/api/v1/zorvel/owner/payrolls/*/register', ledgerOf(size));
      // An init script runs only in documents loaded after it was added, so this precedes the
      // scene. Its listener captures, because load events do not bubble up to the document.
      await page.addInitScript(noteFrameLoad);
      await reachScene(page, bench.address, 'payrollDetailView');
      await page.waitForFunction('window.frameLoadedAt', undefined, { timeout: 60_000 });
      return page.evaluate<number>(`frameLoadedAt - stopwatch.reply('/register', frameLoadedAt).at`);
    }),
  ),
  firstRows({
    what: 'Transfers',
    scene: 'salaryTransfer',
    method: 'GET',
    path: '/payroll/web/v1/store/*/payroll/*/process/remittances/staffs',
    sizes: [10, 3000],
    reply: (size) => ({
      data: Array.from({ length: size }, (_, index) => ({
        staff_name: nameOf(index),
        staff_num: String(index),
        join_date: '2023-01-10',
        send_status: true,
        salary_type: 3,
        pay_sum: 2_000_000 + index,
        zorvel_account_regist_status: 6,
        profile_img_url: null,
      })),
    }),
    firstRow: nameOf(0),
  }),
];
