/** The two steps of a pay run that are taken outside the app: in the host's screen for work records, and on the bank's page. */
import { noWork, workInMonth } from '../../data/monthOfWork';
import { fullName } from '../../data/people';
import { FileReply, open, unsigned, type Call } from '../../endpoint';
import { finishStep, paidStaff, payslips, sums } from '../../endpoints/payRuns';
import { managedPayRun, payRunOf } from '../../lookups';

export interface WorkLog {
  staff: { name: string; days: number; hours: number }[];
  isConfirmed: boolean;
}

/**
 * Lists the staff paid in the run, not everyone who worked, with their work in the run's month.
 */
function workLog(call: Call): WorkLog {
  const run = payRunOf(call);
  const work = workInMonth(call.world, run.store_id, run.yyyyMm);
  const staff = paidStaff(call, run).map(({ user_id }) => {
    // Someone without work in that month is still listed, with the figures of `noWork`.
    const { days, minutes, overtimeMinutes } = work.get(user_id) ?? noWork;
    // Overtime is added before rounding to whole hours: 9,000 and 100 minutes give 151.67, so 152.
    return { name: fullName(call.world.people[user_id]!), days, hours: Math.round((minutes + overtimeMinutes) / 60) };
  });
  // `steps` counts from 0 while `finishStep` counts from 1, so this entry belongs to the PUT
  // below, which finishes step 1.
  return { staff, isConfirmed: run.steps[0] === 1 };
}

export const workLogEndpoints = [
  unsigned('GET', '/host/payrolls/:payrollId/work-log', workLog),
  unsigned('PUT', '/host/payrolls/:payrollId/work-log', (call) => finishStep(managedPayRun(call), 1)),
];

const page = (body: string) =>
  new FileReply(
    'text/html;charset=UTF-8',
    `<!DOCTYPE html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
body { margin: 0; padding: 24px 16px; font: 16px/24px sans-serif; color: #1d2935; }
h1 { margin: 0 0 20px; font-size: 22px; }
dl { display: grid; grid-template-columns: auto 1fr; gap: 12px; margin: 0 0 24px; padding: 16px; background: #f2f5f8; }
dt { color: #5c6b7a; }
dd { margin: 0; text-align: right; }
button { width: 100%; padding: 14px; border: 0; border-radius: 8px; background: #33475b; color: #fff; font: inherit; }
</style>
<h1>급여이체 승인</h1>${body}`,
  );

/**
 * Inside the app's web view the message goes to the native side, in a browser frame to the parent
 * window. The text is what the listener gets, so both ends must agree on it.
 */
const tellApp = `const text = 'hana_credential_popup_close';
if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text); else parent.postMessage(text, '*');`;

export const bankPageEndpoints = [
  open('GET', '/bank/transfer/:payrollId', (call) => {
    const run = call.world.payRuns[call.ids.payrollId!];
    // The third step must be done before there is a transfer to approve. An unknown pay run has no
    // steps and ends here too.
    if (run?.steps[2] !== 1) return page('<p>승인할 이체가 없습니다.</p>');
    if (run.steps[3] === 1) return page('<p>이미 승인된 이체입니다.</p>');
    const slips = payslips(call, run);
    // The month is cut from the text and made a number, so '2024-03' shows as 3. The button waits
    // for the POST before it tells the app, so the step is already finished when the app reacts.
    return page(`<dl><dt>귀속월</dt><dd>${Number(run.yyyyMm.slice(5))}월</dd>
<dt>이체 건수</dt><dd>${slips.length}건</dd>
<dt>이체 금액</dt><dd>${sums(slips).paySum.toLocaleString('en')}원</dd></dl><button>이체 승인</button>
<script>document.querySelector('button').onclick = async () => {
await fetch(location.href, { method: 'POST' });
${tellApp}
};</script>`);
  }),
  open('POST', '/bank/transfer/:payrollId', ({ world, ids }) => {
    // Finishing step 4 sets what the GET reads as `steps[3]`, so opening the page again shows the
    // transfer as approved. An unknown id changes nothing and still gets an empty reply.
    const run = world.payRuns[ids.payrollId!];
    if (run) finishStep(run, 4);
    return {};
  }),
];
