/** Impatient fingers: what opens a scene is tapped twice, and the second tap must press nothing there. */
import type { Page } from 'playwright-core';
import type { StopName } from '../../../standin/tour/stop';
import { openTourScene, prepareJourneys } from '../../app';

prepareJourneys();

const pause = 150;
/** On a busy machine the second tap may come late. Then nobody has tapped twice, and both are made anew. */
const longestPause = 350;
/** Some scenes have long lists of the same buttons. */
const mostButtons = 9;

const stops: StopName[] = [
  'dashboard',
  'staffInfo',
  'staffWorkRecordAndCalendar',
  'schedule',
  'salaryTab',
  'salaryWithHolding',
  'deviceManagement',
  'salesHome',
  'costHome',
];

const openScenes = (page: Page) => page.evaluate(() => window.host.scenes().join());

interface Tap {
  /** The name of the button or field under the finger, if there is one. */
  reached?: string;
  time: number;
}

async function noteTaps(page: Page): Promise<() => Promise<Tap[]>> {
  await page.evaluate(() => {
    const taps: Tap[] = [];
    Object.assign(window, { taps });
    const pressable =
      '[role=button],[role=tab],[role=link],[role=checkbox],[role=radio],[role=switch],a,input,textarea';
    const note = ({ target, timeStamp }: Event) => {
      const reached = (target as Element).closest<HTMLElement>(pressable);
      taps.push({ reached: reached ? (reached.ariaLabel ?? reached.innerText) : undefined, time: timeStamp });
    };
    document.addEventListener('click', note, { capture: true });
  });
  return () => page.evaluate(() => (window as unknown as { taps: Tap[] }).taps.splice(0));
}

test.each(stops)('two quick taps on what opens a scene from %s press nothing in that scene', async (stop) => {
  const open = async () => {
    const page = await openTourScene(stop);
    return { page, takeTaps: await noteTaps(page) };
  };
  let { page, takeTaps } = await open();
  const start = await openScenes(page);
  const openers: string[] = [];
  for (let index = 0; index < mostButtons; index++) {
    const buttons = page.locator('[role=button]:not([inert] *),[role=tab]:not([inert] *)').filter({ visible: true });
    const place = index < (await buttons.count()) ? await buttons.nth(index).boundingBox() : null;
    if (!place || place.y < 0 || place.y + place.height > 844) continue;
    const centre = [place.x + place.width / 2, place.y + place.height / 2] as const;
    await page.touchscreen.tap(...centre);
    await page.waitForTimeout(pause);
    await page.touchscreen.tap(...centre);
    await page.waitForTimeout(500);

    const [first, second] = await takeTaps();
    const isLate = first && second && second.time - first.time > longestPause;
    if (isLate) {
      index--;
    } else if ((await openScenes(page)) !== start) {
      openers.push(first?.reached ?? '');
      expect([first?.reached, second?.reached]).toEqual([first?.reached, undefined]);
    } else if ((await page.locator('[role=dialog],[role=alertdialog],[aria-modal=true]').count()) === 0) {
      continue;
    }
    await page.close();
    ({ page, takeTaps } = await open());
  }
  expect(openers).not.toEqual([]);
});
