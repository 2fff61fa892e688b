/**
 * `npm run shots -- [features and scenes]` writes a screenshot of each, and sheets that show several side by side.
 * Options: `--out folder`, `--width 320`, `--height 1600` (for all of a long page), `--language en`, `--mode refused`,
 * and `--press name`, as often as needed. Texts that are cut or lie on one another are named, as a hint where to look.
 */
import '../../testing/clock';
import { mkdirSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import type { Browser } from 'playwright-core';
import { modes } from '../../standin/replyModes';
import { chooseStops } from '../../standin/tour/tourTable';
import { pageScript } from '../phone';
import { runCommand, runJobs, type Job } from './lanes';
import { reachScene } from './reach';
import { takeStep } from './steps';

interface Shot {
  name: string;
  picture: Buffer;
}

const shotsPerSheet = 5;

async function drawSheet(browser: Browser, shots: Shot[], path: string): Promise<void> {
  const figures = shots.map(
    ({ name, picture }) => `<div>${name}<br><img src="data:image/png;base64,${picture.toString('base64')}"></div>`,
  );
  const page = await browser.newPage({ viewport: { width: 2020, height: 100 } });
  await page.setContent(`<body style="margin:0"><main style="display:inline-flex;flex-wrap:wrap;gap:10px;padding:10px;
    background:#333;color:#fff;font:16px/24px sans-serif">${figures.join('')}</main>`);
  await page.locator('main').screenshot({ path });
  await page.close();
}

runCommand(async (browser) => {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      out: { type: 'string', default: '.cache/shots' },
      width: { type: 'string', default: '390' },
      height: { type: 'string', default: '844' },
      language: { type: 'string', default: 'ko' },
      mode: { type: 'string', default: 'answered' },
      press: { type: 'string', multiple: true, default: [] },
    },
  });
  const mode = modes.find((one) => one === values.mode);
  if (!mode) throw new Error(`The modes are ${modes.join(', ')}`);
  const folder = resolve(values.out);
  mkdirSync(folder, { recursive: true });

  const shots: Shot[] = [];
  const jobs = chooseStops(positionals).map(
    ({ name }, index): Job =>
      (visit) =>
        visit(async (page, address) => {
          const complain = ({ message }: Error) => console.error(`${name}: ${message.split('\n')[0]}`);
          page.on('pageerror', complain);
          const go = async () => {
            const onAlert = mode === 'answered' ? undefined : async () => {};
            await reachScene(page, address, name, { mode, onAlert, usedLanguage: values.language });
            for (const step of values.press) await takeStep(page, step);
            await page.waitForFunction('watcher.hasPictures()');
            await page.evaluate(pageScript(join(__dirname, 'misfits.ts')));
            for (const misfit of await page.evaluate<string[]>('findMisfits()')) console.log(`${name}: ${misfit}`);
          };
          // What stands there when something has gone wrong is worth a look too.
          await go().catch(complain);
          shots[index] = {
            name,
            picture: await page.screenshot({ path: join(folder, `${name.replace(':', '-')}.png`) }),
          };
        }),
  );
  await runJobs(browser, jobs, { width: Number(values.width), height: Number(values.height) });

  console.log(`${shots.length} screenshots in ${folder}`);
  for (let first = 0; shots.length > 1 && first < shots.length; first += shotsPerSheet) {
    const sheet = shots.slice(first, first + shotsPerSheet);
    const path = join(folder, `sheet-${first / shotsPerSheet + 1}.png`);
    await drawSheet(browser, sheet, path);
    console.log(`${path}: ${sheet.map(({ name }) => name).join(', ')}`);
  }
});
