/** The running app for a journey: the release web bundle in the played host, in a phone-sized browser page. */
import type { Server } from 'node:http';
import type { Browser, Page } from 'playwright-core';
import type { PlayedPhone } from '../platform/browserHost';
import type { ReplyOverride } from '../standin/server';
import type { StopName } from '../standin/tour/stop';
import { launchBrowser, openPhone, serveApp, startApp, type Start } from './phone';
import { reachScene } from './tour/reach';

export interface SentCall {
  method: string;
  path: string;
  body: Record<string, unknown> | undefined;
}

export interface Launch extends Start {
  width?: number;
  /** The phone's own; Seoul's where nothing is said. */
  timeZone?: string;
}

let server: Server | undefined;
let browser: Browser | undefined;
let address = '';

async function order(method: string, path: string, body?: unknown): Promise<unknown> {
  const response = await fetch(address + path, { method, body: body === undefined ? undefined : JSON.stringify(body) });
  return response.json();
}

export const standin = {
  reset: () => order('POST', '/standin/reset'),
  reply: (reply: ReplyOverride) => order('POST', '/standin/reply', reply),
  change: (data: object) => order('PATCH', '/standin/data', data),
  /** The calls since the reset of one path, oldest first. */
  async calls(path: string): Promise<SentCall[]> {
    return ((await order('GET', '/standin/requests')) as SentCall[]).filter((call) => call.path === path);
  },
};

/** What the calls of a path have carried: all of them, or those of one method. */
export async function bodiesOf(path: string, method?: string) {
  return (await standin.calls(path)).filter((call) => !method || call.method === method).map(({ body }) => body);
}

export const postedTo = (path: string) => bodiesOf(path, 'POST');

export const changesSentTo = async (path: string) =>
  (await standin.calls(path)).filter(({ method }) => method !== 'GET');

/** A reply by which a back end says no. */
export const refusal = { success: false, return_code: 4400, return_message: '거절' };

async function startBrowser(): Promise<void> {
  ({ server, address } = await serveApp());
  browser = await launchBrowser();
}

async function stopBrowser(): Promise<void> {
  await browser?.close();
  server?.closeAllConnections();
  server?.close();
}

/** Gives each journey of a test file data and an app of its own, and fails it for whatever its pages report as an error. */
export function prepareJourneys(): void {
  // Hundreds of pages share CI's cores. The first failure is still printed; a fault of the app comes both times.
  if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
  beforeAll(startBrowser);
  afterAll(stopBrowser);
  beforeEach(() => standin.reset());
  afterEach(async () => {
    await Promise.all(browser!.contexts().map((context) => context.close()));
    expect(pageErrors.splice(0)).toEqual([]);
  });
}

export const pageErrors: string[] = [];

async function newPage(width: number, timeZone?: string): Promise<Page> {
  const page = await openPhone(browser!, { width, timeZone });
  page.on('pageerror', (error) => pageErrors.push(error.message));
  return page;
}

/** Changes the played phone while the app runs. */
export async function changePhone(page: Page, changes: Partial<PlayedPhone>): Promise<void> {
  await page.evaluate((members) => void Object.assign(window.host.phone, members), changes);
}

/** Starts the app as the host would. */
export async function launch({ width = 390, timeZone, ...properties }: Launch = {}): Promise<Page> {
  const page = await newPage(width, timeZone);
  await startApp(page, address, properties);
  return page;
}

/** Starts the app and goes to a scene the way its row in the tour says; gives the page once the scene has loaded. */
export async function openTourScene(
  name: StopName,
  { width = 390, timeZone, ...properties }: Launch = {},
): Promise<Page> {
  const page = await newPage(width, timeZone);
  await reachScene(page, address, name, properties);
  return page;
}

/** Waits until these scenes lie over one another, the lowest first. */
export async function expectScenes(page: Page, ...scenes: string[]): Promise<void> {
  const wanted = scenes.join();
  await page
    .waitForFunction((keys) => window.host.scenes().join() === keys, wanted)
    .catch(async () => {
      expect(await page.evaluate(() => window.host.scenes().join())).toBe(wanted);
    });
}

/** Waits until this scene lies on top. */
export const topScene = (page: Page, key: string) =>
  page.waitForFunction((top) => window.host.scenes().at(-1) === top, key);

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
export const exactButton = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const pressButton = (page: Page, name: string) => exactButton(page, name).click();
export const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });
export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
export const visibleText = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

/** What the shared store holds under these keys. */
export const stored = (page: Page, ...keys: string[]) =>
  page.evaluate((names) => names.map((name) => window.host.store.get(name)), keys);

/** The veil over the app while something is under way, or a list's own sign that it loads. */
export const waiting = (page: Page) => page.getByRole('progressbar', { name: '잠시만 기다려주세요.' });

/** What the app says when a call does not get through. */
export const noNetwork = '네트워크 연결 상태를 확인해주세요.';

/** Reads an alert by its text and presses one of its buttons. */
export async function answerAlert(page: Page, text: string, answer = '확인'): Promise<void> {
  const alert = page.getByRole('alertdialog', { name: text });
  await alert.getByRole('button', { name: answer, exact: true }).click();
}

const toPath = (path: string) => (url: URL) => url.pathname.endsWith(path);

/** Keeps the next call of the path waiting until the function that this gives is called. */
export async function holdCall(page: Page, path: string): Promise<() => void> {
  let letGo = () => {};
  const released = new Promise<void>((resolve) => (letGo = resolve));
  await page.route(toPath(path), (route) => released.then(() => route.continue()), { times: 1 });
  return letGo;
}

/** The next change sent to the path reaches the back ends, and its answer gets lost. What is only read goes through. */
export async function loseAnswer(page: Page, path: string): Promise<void> {
  let isLost = false;
  await page.route(toPath(path), async (route) => {
    if (isLost || route.request().method() === 'GET') return route.fallback();
    isLost = true;
    await route.fetch();
    await route.abort();
  });
}
