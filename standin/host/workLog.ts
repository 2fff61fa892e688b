/** The host's screen for the first step of a pay run: the month's work records, and the button that confirms them. */
import type { BrowserHost } from '../../platform/browserHost';
import configuration from '../configuration.json';
import type { WorkLog } from '../features/payroll/outsideSteps';
import { element, hostButton } from './screens';

interface RunInfo {
  payrollId: number;
  isReal: boolean;
  startDate: string;
  endDate: string;
}

export function workLogScreen(store: BrowserHost['store'], returnToApp: () => void): HTMLElement {
  // Without `payroll_info` the run is an empty object, whose missing `isReal` leads to the sample
  // branch below, so no call is made.
  const run = JSON.parse(store.get('payroll_info') ?? '{}') as RunInfo;
  const screen = element('div', 'display:flex;flex-direction:column;align-items:center;gap:12px');
  const records = element('div', 'max-height:40vh;overflow:auto;white-space:pre-line;text-align:center');
  screen.append(element('span', '', `${run.startDate} ~ ${run.endDate}`), records);

  async function call(method: string): Promise<WorkLog> {
    const headers = { 'access-token': store.get('token') ?? '', user_id: store.get('user_id') ?? '' };
    const address = `${configuration.ZORVEL_URL}/host/payrolls/${run.payrollId}/work-log`;
    const reply = await (await fetch(address, { method, headers })).json();
    // The played back end refuses with HTTP status 200 and `success: false`, so the body decides
    // here, not the status. The thrown message ends up in `showFailure`.
    if (!reply.success) throw new Error(reply.return_message);
    return reply;
  }
  // Replaces the text of the records alone; a button beside them stays on the screen.
  const showFailure = (failure: Error) => void (records.textContent = failure.message);

  function show({ staff, isConfirmed }: WorkLog): void {
    records.textContent = staff.map(({ name, days, hours }) => `${name}: ${days} days, ${hours} h`).join('\n');
    // As the second argument of `then`, `showFailure` hears of a failed PUT, but not of an error
    // inside `returnToApp`.
    const confirm = () => void call('PUT').then(returnToApp, showFailure);
    screen.append(isConfirmed ? element('strong', '', 'Confirmed') : hostButton('Confirm the work records', confirm));
  }

  // The screen is returned at once and filled when the answer comes. The `catch` stands last, so
  // it also shows an error thrown while `show` draws the records.
  if (run.isReal) call('GET').then(show).catch(showFailure);
  else records.textContent = 'A sample: there is nothing to confirm.';
  return screen;
}
