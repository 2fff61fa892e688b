/** Runs visits side by side: each lane has back ends of its own, and each visit a new page and new data. */
import { availableParallelism } from 'node:os';
import type { Browser, Page } from 'playwright-core';
import type { StopName } from '../../standin/tour/stop';
import { launchBrowser, openPhone, serveApp, type Phone } from '../phone';
import { reachScene, type Visit } from './reach';

export type Job = (
  visit: <Result>(act: (page: Page, address: string) => Promise<Result>) => Promise<Result>,
) => Promise<void>;

async function runLane(browser: Browser, jobs: Job[], phone: Phone): Promise<void> {
  const { server, address } = await serveApp();
  for (let job = jobs.shift(); job; job = jobs.shift()) {
    await job(async (act) => {
      const [page] = await Promise.all([
        openPhone(browser, { isStill: true, ...phone }),
        fetch(`${address}/standin/reset`, { method: 'POST' }),
      ]);
      return act(page, address).finally(() => page.context().close());
    });
  }
  server.closeAllConnections();
  server.close();
}

export async function runJobs(browser: Browser, jobs: readonly Job[], phone: Phone = {}): Promise<void> {
  // More lanes than cores: a visit spends part of its time waiting for the app's own timers.
  const lanes = Math.ceil(1.5 * (Number(process.env.WORKERS) || availableParallelism()));
  const waiting = [...jobs];
  await Promise.all(jobs.slice(0, lanes).map(() => runLane(browser, waiting, phone)));
}

/** Runs a command with a browser, and ends the process with the code that it gives. */
export function runCommand(command: (browser: Browser) => Promise<number | void>): void {
  launchBrowser()
    .then((browser) => command(browser).finally(() => browser.close()))
    .then(
      (code) => process.exit(code ?? 0),
      (error: Error) => {
        console.error(error.message);
        process.exit(1);
      },
    );
}

/** For a script that tries something out: acts in the scene of a stop, and ends the process. */
export function tryScene(name: StopName, act: (page: Page) => Promise<void>, visit?: Visit): void {
  const job: Job = (inNewPage) =>
    inNewPage(async (page, address) => {
      page.on('pageerror', (error) => console.error(error));
      await reachScene(page, address, name, visit);
      await act(page);
    });
  runCommand((browser) => runJobs(browser, [job]));
}
