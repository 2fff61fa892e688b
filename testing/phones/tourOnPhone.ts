/** Draws each stop of the tour in the phone's version of the app, against the stand-ins. */
import { format } from 'node:util';
import type { LoggedCall } from '#/standin/server';
import { brokenText, callFaults } from '#/standin/tour/faults';
import { unpackProperties, type Plan } from '#/standin/tour/stop';
import { chooseStops, type Feature } from '#/standin/tour/tourTable';
import { drawingFaults } from './hostElements';
import { orderStandin } from './outside';
import { startApp, type RunningApp } from './runningApp';

/** Gives the number of calls that were made before the last part of the way, and belong to other scenes. */
async function reachScene(app: RunningApp, plan: Plan<string>): Promise<number> {
  let callsOnTheWay = 0;
  const hasArrived = () => app.scenes().includes(plan.key);
  // Position 0 takes the first element with this name, where `take` would otherwise choose the
  // last.
  if (plan.workplaceName) await app.take(plan.workplaceName, 0);
  for (const leg of plan.legs) {
    if (hasArrived()) break;
    if (leg === plan.legs[0] || leg.steps.length === 0) await app.closePopups();
    // Overwritten on each leg walked, so what remains is the count from just before the last one.
    callsOnTheWay = (await orderStandin<LoggedCall[]>('GET', 'requests')).length;
    for (const step of leg.steps) await app.take(step);
    // The router opens the scene only where the steps have not already led to it.
    if (leg.properties !== undefined && !hasArrived() && app.scenes().at(-1) !== leg.key) {
      await app.open(
        leg.key,
        unpackProperties(leg.properties, () => {}),
      );
    }
    // Those of the last leg wait until after the loop, so that they are also taken when it ends
    // early.
    if (leg !== plan.legs.at(-1)) for (const step of leg.inside) await app.take(step);
  }
  for (const step of plan.legs.at(-1)!.inside) await app.take(step);
  return callsOnTheWay;
}

export function tourOnPhone(feature: Feature): void {
  const stops = chooseStops([feature]);
  let app: RunningApp | undefined;
  let complaints: string[] = [];

  beforeEach(() => {
    // These two stay real, so that work queued through them goes on while the clock stands still.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
    complaints = [];
    jest.spyOn(console, 'error').mockImplementation((...words) => {
      // Replies come when they come, also between two steps of the test.
      if (!String(words[0]).includes('act(')) complaints.push(format(...words).slice(0, 1000));
    });
  });

  // The app is unmounted while the timers are still fake, so that its cleanup meets the clock it
  // was started on.
  afterEach(() => {
    app?.stop();
    app = undefined;
    jest.clearAllTimers();
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  if (stops.length === 0) test.todo(`${feature} has no screens yet`);
  for (const { name, key, row } of stops) {
    // The first one has all the app's code to translate.
    const patience = 300_000;
    test(
      name,
      async () => {
        // One server lasts for the whole file, so it is reset before the next plan is asked for.
        await orderStandin('POST', 'reset');
        const plan = await orderStandin<Plan<string>>('POST', 'tour', { name });
        app = await startApp(plan);
        await app.loadScreen();
        const callsOnTheWay = await reachScene(app, plan);

        // The scene may be on top or directly beneath one other.
        expect(app.scenes().slice(-2)).toContain(key);
        await app.drawMoreUnless(() => app!.texts().some((text) => text.includes(row.shows)));
        expect(drawingFaults(app.root())).toEqual([]);
        const texts = app.texts();
        await app.closePopups();
        // Read again, since an open popup can cover texts that show only once it is closed.
        texts.push(...app.texts());
        expect(texts.filter((text) => brokenText.test(text))).toEqual([]);
        // With 12 calls on the way and 15 in all, only the last 3 are checked.
        expect(callFaults((await orderStandin<LoggedCall[]>('GET', 'requests')).slice(callsOnTheWay))).toEqual([]);
        if (!row.phone) expect([...new Set(texts)].join(' | ')).toContain(row.shows);
        await app.close();
        // Checked after closing, so that errors raised while the scene goes away count too.
        expect(complaints).toEqual([]);
      },
      patience,
    );
  }
}
