/** The release web bundle in the played host, in a browser page of a phone's size. */
import { existsSync, readFileSync } from 'node:fs';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { buildSync } from 'esbuild';
import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';
import type { PlayedPhone } from '../platform/browserHost';
import { createPreview } from '../standin/preview';
import { clockScript } from '../testing/clock';

export interface Start {
  usedLanguage?: string;
  countryCodeOfAccount?: string;
  user?: string;
  /** What earlier runs of the app and the host have left in the shared store. */
  store?: Record<string, string>;
  /** How the played phone differs from the usual one. */
  phone?: Partial<PlayedPhone>;
}

/** Fetched by the page, it is compiled once for many visits. */
export const axePath = '/standin/axe.js';

/** Serves the bundle on a free port, with back ends of its own. */
export async function serveApp(
  bundle = process.env.WEB_BUNDLE ?? join(__dirname, '../dist/web'),
): Promise<{ server: Server; address: string }> {
  const server = createPreview(bundle, { [axePath]: readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8') });
  // On a busy machine an idle connection would be closed just as it is used again.
  server.keepAliveTimeout = 0;
  await new Promise<void>((resolve) => server.listen(0, resolve));
  return { server, address: `http://localhost:${(server.address() as AddressInfo).port}` };
}

/** The version of Chromium without a window makes a new page several times more quickly. */
const browsers = ['/usr/bin/chromium-headless-shell', '/usr/bin/chromium'];

/**
 * For pages that live a few seconds. Those of one context share a process, and find the scripts compiled there unless they
 * are compiled while they arrive; optimising them would cost more than it saves. Nothing is measured with these.
 */
const shortVisits = ['--process-per-site', '--js-flags=--no-script-streaming --no-opt --no-maglev'];

export const launchBrowser = (args = shortVisits): Promise<Browser> =>
  chromium.launch({ args, executablePath: process.env.CHROMIUM ?? browsers.find((path) => existsSync(path)) });

/** A page cannot turn its own window: the played host asks for it. */
async function letPhoneTurn(page: Page): Promise<void> {
  const { width, height } = page.viewportSize()!;
  await page.exposeFunction('turnWindow', (isLandscape: boolean) =>
    // The journey may have ended meanwhile.
    page.setViewportSize(isLandscape ? { width: height, height: width } : { width, height }).catch(() => {}),
  );
}

export interface Phone {
  width?: number;
  height?: number;
  /** Scenes come and go without sliding. */
  isStill?: boolean;
  timeZone?: string;
}

export const newPhone = (
  browser: Browser,
  { width = 390, height = 844, isStill, timeZone = 'Asia/Seoul' }: Phone = {},
): Promise<BrowserContext> =>
  browser.newContext({
    viewport: { width, height },
    hasTouch: true,
    timezoneId: timeZone,
    reducedMotion: isStill ? 'reduce' : 'no-preference',
  });

export async function openPage(phone: BrowserContext): Promise<Page> {
  const page = await phone.newPage();
  page.setDefaultTimeout(15_000);
  page.setDefaultNavigationTimeout(60_000);
  await page.addInitScript(clockScript);
  await letPhoneTurn(page);
  return page;
}

/** A page in a phone of its own. */
export const openPhone = async (browser: Browser, phone?: Phone): Promise<Page> =>
  openPage(await newPhone(browser, phone));

const pageScripts = new Map<string, string>();

/** A module with what it imports, as a script for the page. */
export function pageScript(file: string): string {
  if (!pageScripts.has(file)) {
    pageScripts.set(
      file,
      buildSync({ entryPoints: [file], bundle: true, write: false, format: 'iife' }).outputFiles[0]!.text,
    );
  }
  return pageScripts.get(file)!;
}

/** Runs in the page: lays the values over the sign-in as soon as the played host has made the shared store. */
const fillStore = `(values) => {
  let host;
  Object.defineProperty(window, 'host', {
    get: () => host,
    set(made) {
      host = made;
      for (const [key, value] of Object.entries(values)) host.store.set(key, value);
    },
  });
}`;

/** Starts the app as the host would. */
export async function startApp(
  page: Page,
  address: string,
  { store = {}, phone = {}, ...properties }: Start = {},
): Promise<void> {
  await page.addInitScript(`(${fillStore})(${JSON.stringify(store)})`);
  await page.goto(
    `${address}/?${new URLSearchParams({ usedLanguage: 'ko', phone: JSON.stringify(phone), ...properties })}`,
  );
}
