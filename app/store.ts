/** The app's one state store, with the workers that serve it. */
import { applyMiddleware, compose, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { rootReducer } from '#/state/rootState';
import { rootWorker } from '#/state/workers';

const developmentTools = globalThis as { __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: typeof compose };
const enhance = (__DEV__ && developmentTools.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__) || compose;

const workers = createSagaMiddleware();

export const appStore = createStore(rootReducer, enhance(applyMiddleware(workers)));

workers.run(rootWorker);
