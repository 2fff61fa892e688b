/*
 * Checks where a finished walkthrough step leads, by recording the router calls, getSteps and the
 * page's own ending in one list, so that their order counts too.
 */
import { connectRouter } from '#/core/scenes';
import { completeWalkThroughStep, type WalkThroughStepProps } from './steps';

const dashboardInfo = { storeId: 101 };
/**
 * The refresh comes after the tick because openHomeWith defers it with a timer until the home
 * scene has been opened.
 */
const home = [['open', 'dashboard', undefined], ['tick'], ['refresh', { walkThroughComplete: true, update: true }]];

afterEach(() => jest.useRealTimers());

// In the last row isFinalStep has no effect, since without walkThrough the page's own ending runs.
test.each<[WalkThroughStepProps, unknown[]]>([
  [{ walkThrough: 'card', isFinalStep: true }, home],
  [{ walkThrough: 'screen', isFinalStep: true }, home],
  [{ walkThrough: 'card' }, [['open', 'walkThrough', { dashboardInfo, mode: 'screen' }], ['tick']]],
  [{ walkThrough: 'screen', isFinalStep: false }, [['popTo', 'walkThrough'], ['getSteps'], ['tick']]],
  [{ isFinalStep: true }, [['own ending'], ['tick']]],
])('a step entered with %j leads on', (step, expected) => {
  jest.useFakeTimers();
  const events: unknown[] = [];
  const record =
    (name: string) =>
    (...values: unknown[]) =>
      void events.push([name, ...values]);
  connectRouter({
    open: record('open'),
    pop: record('pop'),
    popTo: record('popTo'),
    refresh: record('refresh'),
    replace: record('replace'),
    reset: record('reset'),
    current: () => '',
  });

  completeWalkThroughStep({ ...step, dashboardInfo, getSteps: record('getSteps') }, record('own ending'));
  // Marks the end of the synchronous part; whatever is recorded after it came from a timer.
  events.push(['tick']);
  jest.runAllTimers();

  expect(events).toEqual(expected);
});
