/*
 * Runs the root's and the list's loading functions in various orders and notes which steps really
 * ask for the workplaces. What decides this is a variable inside the module, so each run works on
 * a fresh copy of it.
 */
import { GET_STORE_LIST } from '#/state/actionTypes';

type Step = 'root' | 'list';

/** The steps, of one run of the app, at which the workplaces are asked for. */
function askersOf(steps: Step[]): number[] {
  const askers: number[] = [];
  jest.isolateModules(() => {
    // Required inside `isolateModules`, so that `firstLoad` begins as 'due' again; a shared copy
    // would carry 'over' into the next case.
    const { loadStoresAhead, loadStoresOnOpen } = jest.requireActual<typeof import('./loadStores')>('./loadStores');
    steps.forEach((step, index) =>
      (step === 'root' ? loadStoresAhead : loadStoresOnOpen)((action) => {
        // Only requests for the list count, not the action that `reloadStores` sends first to
        // empty it.
        if (action.type === GET_STORE_LIST.REQUEST) askers.push(index);
        return action;
      }),
    );
  });
  return askers;
}

// In the third case the root asks at step 0 and the list at 1 relies on it; the root at 2 then
// stays silent, so the list at 3 asks.
test.each<[string, Step[], number[]]>([
  ['the first list takes what its root has asked for, and the next asks itself', ['root', 'list', 'list'], [0, 2]],
  ['a list that is drawn with its root is asked for once', ['list', 'root', 'list'], [0, 2]],
  ['a later root leaves the asking to its list', ['root', 'list', 'root', 'list'], [0, 3]],
  ['what a root asked for that was taken down early is not relied on', ['root', 'root', 'list'], [0, 2]],
])('%s', (_name, steps, askers) => expect(askersOf(steps)).toEqual(askers));
