/**
 * Measures what a user waits for, in the release web bundle: the start, opening scenes, and the long lists.
 * Beside the app's figures stand those of an empty app on the same toolkit.
 */
import { execFileSync } from 'node:child_process';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium, type Browser, type Page } from 'playwright-core';
import { createPreview } from '../standin/preview';

/**
 * Both builds that are measured lie below this folder, in dist/web and dist/empty.
 */
const root = join(__dirname, '..');
const rounds = 5;

/** Runs in the page: how long until something it draws has changed as expected, in milliseconds. */
const pageTools = `
  window.untilShown = (act, isShown) => new Promise((resolve) => {
    const start = performance.now();
    const look = () => { if (isShown()) { observer.disconnect(); resolve(performance.now() - start); return true; } };
    const observer = new MutationObserver(look);
    observer.observe(document.body, { subtree: true, childList: true, characterData: true });
    act();
    look();
  });
  window.untilFound = (event, found, gone) => new Promise((resolve) => {
    document.addEventListener(event, () => {
      const isShown = () => document.body.textContent.includes(found) && !document.body.textContent.includes(gone);
      untilShown(() => {}, isShown).then(resolve);
    }, { once: true, capture: true });
  });`;

/**
 * Sorts the given array itself, so callers must not need its old order. With five values it takes
 * index 2, the middle one; with four it also takes index 2, the upper of the middle two.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;
const milliseconds = (value: number) => `${value.toFixed(value < 10 ? 1 : 0)} ms`;
const kilobytes = (value: number) => `${Math.round(value / 1024)} KB`;

/**
 * Port 0 lets the system pick a free port, so the address is known only once the server listens.
 * The server is unreferenced and does not keep the process running by itself.
 */
function serve(folder: string): Promise<string> {
  const server = createPreview(join(root, 'dist', folder)).listen(0);
  server.unref();
  return new Promise((resolve) => {
    server.once('listening', () => resolve(`http://localhost:${(server.address() as AddressInfo).port}`));
  });
}

/**
 * Collects garbage first, so that the bytes are those still in use and not those that merely wait
 * to be freed.
 */
async function memoryOf(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}

/** The compressed size of the scripts loaded before the first screen shows `firstText`, and the time until then. */
async function measureStart(browser: Browser, address: string, firstText: string) {
  const times: number[] = [];
  let size = 0;
  for (let round = 0; round < rounds; round++) {
    // A new context begins with an empty cache, so each round loads the scripts again as a first
    // visit does.
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    const scripts: Promise<Buffer>[] = [];
    // Listening starts before the page is opened, or the first scripts would be missed. The bodies
    // must be read before the context closes.
    page.on('response', (response) => {
      if (/_expo.*\.js$/.test(response.url())) scripts.push(response.body());
    });
    const start = performance.now();
    await page.goto(address);
    await page.getByText(firstText).first().waitFor();
    times.push(performance.now() - start);
    // Each script is compressed by itself. The size of the last round stays, while the times of
    // all rounds go into the median.
    size = (await Promise.all(scripts)).reduce((sum, script) => sum + gzipSync(script).length, 0);
    await context.close();
  }
  return { size, time: median(times) };
}

interface SceneOperations {
  /** Opens a scene that shows the given name. */
  open: (name: string) => string;
  close: string;
}

/**
 * The page must already show its first scene, which counts as depth 1. From there 101 scenes are
 * opened and closed again, then 99 more one at a time, which makes 200.
 */
async function measureScenes(page: Page, { open, close }: SceneOperations) {
  await page.evaluate(pageTools);
  let opened = 0;
  const openOne = async () => {
    const name = `number${++opened}.`;
    // The clock runs in the page, so the way to the browser and back is not in the figure.
    const time = await page.evaluate<number>(
      `untilShown(() => { ${open(name)} }, () => document.body.textContent.includes('${name}'))`,
    );
    await page.waitForTimeout(30);
    return time;
  };
  const closeOne = async () => {
    await page.evaluate(close);
    await page.waitForTimeout(30);
  };
  const memoryBefore = await memoryOf(page);
  // Two fillers for the depths 0 and 1 let the index equal the depth.
  const times: number[] = [0, 0];
  // Goes two past 100, so that the 100th scene has two neighbours on either side.
  for (let depth = 2; depth <= 102; depth++) times[depth] = await openOne();
  for (let depth = 102; depth > 1; depth--) await closeOne();
  for (let more = 0; more < 99; more++) {
    await openOne();
    await closeOne();
  }
  await page.waitForTimeout(1500);
  // The neighbours count too: a single scene's time depends on when the page last tidied up.
  const around = (depth: number) => median(times.slice(Math.max(2, depth - 2), depth + 3));
  // Around 3 lie the depths 2 to 5, and the third smallest of these four times is taken; around
  // 100 lie 98 to 102. Each slice is a copy, so sorting it leaves the times in place.
  return { third: around(3), hundredth: around(100), kept: (await memoryOf(page)) - memoryBefore };
}

/**
 * The first row and the row that is searched for must exist at the smallest size too.
 */
interface ListCase {
  method: string;
  path: string;
  sizes: number[];
  bodyOf: (size: number) => object;
  /** Opens the list; its first row then shows `firstRow`. */
  open: (page: Page) => Promise<void>;
  firstRow: string;
  /** What is typed, and the row that stays when the first one goes. */
  search: { text: string; found: string; isSubmitted: boolean };
}

/**
 * The dots keep the texts exact: "Workplace 1." is not part of "Workplace 10.", and "e 3." matches
 * the third row but not "Workplace 13."
 */
const workplaces: ListCase = {
  method: 'GET',
  path: '/api/v3/store/owner/newlist',
  sizes: [3, 300, 3000],
  bodyOf: (size) => ({
    success: true,
    store_module_list: Array.from({ length: size }, (_, index) => ({
      store_group_id: index + 1,
      store_list: [
        {
          store_id: index + 1,
          store_name: `Workplace ${index + 1}.`,
          store_reg_num: '',
          role_id: 4,
          module_type: 'HR',
        },
      ],
    })),
  }),
  open: async () => {},
  firstRow: 'Workplace 1.',
  search: { text: 'e 3.', found: 'Workplace 3.', isSubmitted: false },
};

const staff: ListCase = {
  method: 'POST',
  path: '/api/v3/owner/manageStaff/getStaffList',
  sizes: [10, 1000, 10_000],
  // 7919 shares no factor with the sizes, so each number from 1 to the size comes once: for size
  // 10 the names begin with 1, 10 and 9. Padding to five digits gives the names the same order as
  // text and as numbers.
  bodyOf: (size) => ({
    return_code: 200,
    service_type: 1,
    staffList: Array.from({ length: size }, (_, index) => ({
      user_id: index + 1,
      // In no order, as people are taken on.
      user_name: `Person ${String(((index * 7919) % size) + 1).padStart(5, '0')}`,
      profile_img: '',
      role_id: 0,
    })),
  }),
  open: async (page) => {
    await page.evaluate(() => window.host.store.set('store_id', '101'));
    await page.evaluate(() => window.host.open('notifyJoiningStaffWork'));
  },
  firstRow: 'Person 00001',
  search: { text: '00009', found: 'Person 00009', isSubmitted: true },
};

async function measureList(browser: Browser, address: string, list: ListCase, size: number) {
  const rowTimes: number[] = [];
  const searchTimes: number[] = [];
  let memory = 0;
  for (let round = 0; round < rounds; round++) {
    await fetch(`${address}/standin/reset`, { method: 'POST' });
    const order = {
      method: 'POST',
      body: JSON.stringify({ method: list.method, path: list.path, body: list.bodyOf(size), times: 0 }),
    };
    await fetch(`${address}/standin/reply`, order);
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    // The observer is in place before the app's scripts run, and watches the document because
    // there may be no body yet. It notes only the first time that the row shows.
    await page.addInitScript(`${pageTools}
      new MutationObserver(() => {
        if (!window.firstRowAt && document.body?.textContent.includes(${JSON.stringify(list.firstRow)})) {
          window.firstRowAt = performance.now();
        }
      }).observe(document, { subtree: true, childList: true, characterData: true });`);
    await page.goto(`${address}/?usedLanguage=ko`);
    await page.waitForFunction(() => window.host.scenes().length > 0);
    await list.open(page);
    await page.getByText(list.firstRow).first().waitFor();
    // Both times count from the same start of the page, so their difference is the time from the
    // end of the reply to the row. The last matching request is taken.
    rowTimes.push(
      await page.evaluate<number>(`(() => {
        const reply = performance.getEntriesByType('resource').filter((entry) => entry.name.includes(${JSON.stringify(list.path)})).at(-1);
        return window.firstRowAt - reply.responseEnd;
      })()`),
    );
    const { text, found, isSubmitted } = list.search;
    const field = page.getByRole('textbox').last();
    // Filling fires an input event of its own. Where Enter submits, the text is put in before the
    // clock is armed, so that only the key press starts it.
    if (isSubmitted) await field.fill(text);
    const event = isSubmitted ? 'keydown' : 'input';
    // Not awaited yet: the promise settles only after the event that the next step causes, so
    // waiting here would never end.
    const shown = page.evaluate<number>(`untilFound('${event}', '${found}', '${list.firstRow}')`);
    if (isSubmitted) await field.press('Enter');
    else await field.fill(text);
    searchTimes.push(await shown);
    memory = await memoryOf(page);
    await context.close();
  }
  return { firstRow: median(rowTimes), search: median(searchTimes), memory };
}

/**
 * Blocks until the build is written, and throws if it fails. The app's own build in dist/web is
 * not made here but served as it stands.
 */
function buildEmptyApp(): void {
  execFileSync(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'export', '--platform', 'web', '--output-dir', join(root, 'dist/empty')],
    {
      cwd: join(__dirname, 'emptyApp'),
      stdio: 'ignore',
    },
  );
}

/**
 * Measures the app and the empty app in turn, so that their loads do not compete for the
 * processor.
 */
async function bench(): Promise<void> {
  buildEmptyApp();
  const [app, empty] = await Promise.all([serve('web'), serve('empty')]);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });

  const appStart = await measureStart(browser, `${app}/?usedLanguage=ko`, '사업장 추가하기');
  const emptyStart = await measureStart(browser, empty, 'Scene 0');

  const appPage = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await appPage.goto(`${app}/?usedLanguage=ko`);
  await appPage.getByText('사업장 추가하기').waitFor();
  const appScenes = await measureScenes(appPage, {
    open: (name) => `host.open('zorvelPromotion', { '${name}': true })`,
    close: `history.back()`,
  });
  const emptyPage = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await emptyPage.goto(empty);
  await emptyPage.getByText('Scene 0').waitFor();
  const emptyScenes = await measureScenes(emptyPage, {
    open: (name) => `empty.open('${name}')`,
    close: `empty.close()`,
  });

  console.table({
    'JavaScript before the first screen, compressed': {
      app: kilobytes(appStart.size),
      'empty app': kilobytes(emptyStart.size),
    },
    'Time to the first screen': { app: milliseconds(appStart.time), 'empty app': milliseconds(emptyStart.time) },
    'Opening the 3rd scene': { app: milliseconds(appScenes.third), 'empty app': milliseconds(emptyScenes.third) },
    'Opening the 100th scene': {
      app: milliseconds(appScenes.hundredth),
      'empty app': milliseconds(emptyScenes.hundredth),
    },
    'Memory kept after 200 scenes': { app: kilobytes(appScenes.kept), 'empty app': kilobytes(emptyScenes.kept) },
  });

  const rows: Record<string, Record<string, string>> = {};
  for (const [name, list] of Object.entries({ workplaces, staff })) {
    for (const size of list.sizes) {
      const { firstRow, search, memory } = await measureList(browser, app, list, size);
      rows[`${size} ${name}`] = {
        'reply to first row': milliseconds(firstRow),
        'keystroke to new rows': milliseconds(search),
        memory: kilobytes(memory),
      };
    }
  }
  console.table(rows);
  await browser.close();
}

// No figure is compared with a limit, so the exit code is 1 only when a step throws.
bench().then(
  () => process.exit(0),
  (error: unknown) => {
    console.error(error);
    process.exit(1);
  },
);
