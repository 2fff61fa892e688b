import type { Page } from 'playwright-core';
import { reachScene } from '../../tour/reach';
import { inNewPage, median, timeToAnswer, type Measurement } from '../measure';

const frame = 1000 / 60;

/** Five digits and back again, so that the passcode is never complete. Only the digits count: they are encrypted. */
async function keyTimes(page: Page): Promise<number[]> {
  const times: number[] = [];
  for (let round = 0; round < 4; round++) {
    for (const name of '27418') {
      times.push(await timeToAnswer(page, () => page.getByRole('button', { name, exact: true }).click()));
    }
    await page.getByRole('button', { name: '삭제' }).click({ clickCount: 5 });
  }
  return times;
}

export const passcodeBench: Measurement = (bench) =>
  inNewPage(bench, async (page) => {
    await reachScene(page, bench.address, 'zorvelLoginPasscode');
    const second: [string, number] = ['key', median(await keyTimes(page))];
    return { what: 'Passcode: key to its dot', unit: 'ms', first: ['one frame', frame], second, limit: 1 };
  });
