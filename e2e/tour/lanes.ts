/** Runs visits side by side: each lane has back ends of its own, and each visit a new page, empty storage and new data. */
import type { Browser, Page } from 'playwright-core';
import type { StopName } from '../../standin/tour/stop';
import { launchBrowser, newPhone, openPage, serveApp, type Phone } from '../phone';
import { cores } from './cores';
import { reachScene, type Visit } from './reach';

export type Job = (
  visit: <Result>(act: (page: Page, address: string) => Promise<Result>) => Promise<Result>,
) => Promise<void>;

/** So that nothing piles up in a phone's process. */
const visitsPerPhone = 30;

/** A page that stays open keeps the phone's process alive, and with it the app's compiled scripts and its fonts. */
async function keepPhone(browser: Browser, address: string, phone: Phone) {
  const context = await newPhone(browser, { isStill: true, ...phone });
  const keeper = await context.newPage();
  await keeper.goto(`${address}/standin/requests`);
  const session = await context.newCDPSession(keeper);
  let visitsLeft = visitsPerPhone;
  keeper.on('crash', () => (visitsLeft = 0));

  async function wipe(): Promise<void> {
    await Promise.all(context.pages().map((page) => page === keeper || page.close()));
    await session.send('Storage.clearDataForOrigin', { origin: address, storageTypes: 'all' });
  }
  return {
    isWornOut: () => visitsLeft <= 0,
    close: () => context.close(),
    async newPage(): Promise<Page> {
      visitsLeft--;
      await wipe();
      return openPage(context);
    },
  };
}

async function runLane(browser: Browser, jobs: Job[], phone: Phone): Promise<void> {
  const { server, address } = await serveApp();
  let kept = await keepPhone(browser, address, phone);
  for (let job = jobs.shift(); job; job = jobs.shift()) {
    await job(async (act) => {
      if (kept.isWornOut()) kept = await kept.close().then(() => keepPhone(browser, address, phone));
      const page = await kept.newPage();
      await fetch(`${address}/standin/reset`, { method: 'POST' });
      return act(page, address);
    });
  }
  await kept.close();
  server.closeAllConnections();
  server.close();
}

export async function runJobs(
  browser: Browser,
  jobs: readonly Job[],
  phone: Phone = {},
  ownCores = cores,
): Promise<void> {
  // More lanes than cores: a visit spends part of its time waiting for the app's own timers.
  const lanes = Math.ceil(1.5 * ownCores);
  const waiting = [...jobs];
  await Promise.all(jobs.slice(0, lanes).map(() => runLane(browser, waiting, phone)));
}

/** Runs a command with a browser, and ends the process with the code that it gives. */
export function runCommand(command: (browser: Browser) => Promise<number | void>, browserArgs?: string[]): void {
  launchBrowser(browserArgs)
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
