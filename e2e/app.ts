/** The running app for a journey: the release web bundle in the played host, in a phone-sized browser page. */
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { chromium, type Browser, type Page } from 'playwright-core';
import { createPreview } from '../standin/preview';

export interface StandinReply {
  method: string;
  path: string;
  status?: number;
  body?: unknown;
  delay?: number;
  drop?: boolean;
  times?: number;
}

export interface SentCall {
  method: string;
  path: string;
  body: Record<string, unknown> | undefined;
}

export interface Launch {
  usedLanguage?: string;
  countryCodeOfAccount?: string;
  user?: string;
  width?: number;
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
  reply: (reply: StandinReply) => order('POST', '/standin/reply', reply),
  change: (data: object) => order('PATCH', '/standin/data', data),
  /** The calls since the reset of one path, oldest first. */
  async calls(path: string): Promise<SentCall[]> {
    return ((await order('GET', '/standin/requests')) as SentCall[]).filter((call) => call.path === path);
  },
};

export async function startBrowser(): Promise<void> {
  server = createPreview(join(__dirname, '../dist/web'));
  await new Promise<void>((resolve) => server!.listen(0, resolve));
  address = `http://localhost:${(server.address() as AddressInfo).port}`;
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
}

export async function stopBrowser(): Promise<void> {
  await browser?.close();
  server?.closeAllConnections();
  server?.close();
}

/** Starts the app as the host would. What the page reports as an error fails the journey that opened it. */
export async function launch({ width = 390, ...properties }: Launch = {}): Promise<Page> {
  const page = await browser!.newPage({ viewport: { width, height: 844 }, hasTouch: true });
  page.on('pageerror', (error) => pageErrors.push(error.message));
  await page.goto(`${address}/?${new URLSearchParams({ usedLanguage: 'ko', ...properties })}`);
  return page;
}

export const pageErrors: string[] = [];
