/** The app's one state store, with the workers that serve it. */
import { applyMiddleware, compose, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { rootReducer } from '#/state/rootState';
import { rootWorker } from '#/state/workers';

const developmentTools = globalThis as { __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: typeof compose };
const enhance = (__DEV__ && developmentTools.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__) || compose;

const workers = createSagaMiddleware();

const EMPTY_STORE = 'empty_store';
const reducer: typeof rootReducer = (state, action) =>
  rootReducer(action.type === EMPTY_STORE ? undefined : state, action);

export const appStore = createStore(reducer, enhance(applyMiddleware(workers)));

let storeWorkers = workers.run(rootWorker);

/**
 * Puts every slice back to how it is at the start. Work that is still under way is cancelled, so that it cannot change
 * them later.
 */
export function emptyStore(): void {
  storeWorkers.cancel();
  appStore.dispatch({ type: EMPTY_STORE });
  storeWorkers = workers.run(rootWorker);
}

let scheduleEngine: Task | undefined;

/** Loads the schedule workers and starts them, once. They then run as long as the app. */
export async function startScheduleEngine(): Promise<void> {
  const { runScheduleWorkers } = await import('#/features/schedules/engine/scheduleWorkers');
  scheduleEngine ??= workers.run(runScheduleWorkers);
}
