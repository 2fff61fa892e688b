/** A journey that begins at the first screen and crosses several features, by tapping alone. */
import type { Page } from 'playwright-core';
import { launch, type Launch } from '../../app';

// It takes a hundred steps, also on a machine that has other work to do.
const journeyTime = 480_000;
const stepTime = 30_000;

const whereAbouts = (page: Page) =>
  page.evaluate(() => {
    const inFront = Array.from(document.querySelectorAll<HTMLElement>('[role]:not([inert] *)'));
    const things = inFront.map(({ role, ariaLabel, innerText }) => `${role}: ${ariaLabel ?? innerText}`);
    return [window.host.scenes().join(' > '), ...things.map((thing) => thing.replace(/\s+/g, ' '))].join('\n');
  });

/** `prepare` runs before the app starts. A journey that fails says what was on the screen. */
export function longJourney(
  name: string,
  { prepare, ...start }: Launch & { prepare?: () => Promise<unknown> },
  follow: (page: Page) => Promise<void>,
): void {
  async function travel(): Promise<void> {
    await prepare?.();
    const page = await launch(start);
    page.setDefaultTimeout(stepTime);
    await follow(page).catch(async (error: Error) => {
      throw new Error(`The journey ends at ${await whereAbouts(page)}`, { cause: error });
    });
  }
  test(name, travel, journeyTime);
}
