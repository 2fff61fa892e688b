/*
 * Runs the real reducer and workers together, with `fetch` and the alert replaced. A dispatched
 * request reaches the reducer first and then its worker, which asks the server and puts a success
 * or failure back into the store. Tests therefore dispatch, wait with `settle`, and then look at
 * the state, the storage or the calls that `server` recorded. Each test gets a new store, but the
 * workers' note of the last registered push token belongs to their module and outlives it.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { AuthService } from '#/core/storage/AuthService';
import { getStoreList, postDashboardTutorialStart, putPushToken, putStoreList, registerSendCrashLog } from './actions';
import { rootReducer } from './rootState';
import { rootWorker } from './workers';

// Presses the first button at once, so that nothing waits for a user.
jest.mock('#/platform/alert', () => ({
  showAlert: (_title: string, _message: string, [button]: { onPress: () => void }[]) => button!.onPress(),
}));

const storage = AuthService.getInstance();
const server = jest.fn();
let store: ReturnType<typeof startStore>;

/**
 * The workers can be run only after the store has been created with their middleware; redux-saga
 * throws otherwise.
 */
function startStore() {
  const workers = createSagaMiddleware();
  const created = createStore(rootReducer, applyMiddleware(workers));
  workers.run(rootWorker);
  return created;
}

/**
 * Real time, long enough for the chains of promises in storage, client and worker to end.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const answer = (fields: object) => ({
  ok: true,
  status: 200,
  json: async () => fields,
  text: async () => JSON.stringify(fields),
});
/**
 * Gives each call as its path after `/dev/main` and its parsed body, or null where there was none.
 */
const sent = () =>
  server.mock.calls.map(([address, { body }]) => [address.replace(/^.*\/dev\/main/, ''), JSON.parse(body ?? 'null')]);

beforeEach(async () => {
  // The reset also drops the calls and the one-time answers left by the test before.
  global.fetch = server.mockReset().mockResolvedValue(answer({ return_code: 200, success: true }));
  await Promise.all([storage.setToken('token'), storage.setUserId('1001'), storage.setSecret('secret')]);
  store = startStore();
});

test('the push token is sent once, and again for the next sign-in', async () => {
  const register = async () => {
    store.dispatch(putPushToken.REQUEST('push'));
    await settle();
  };
  await register();
  await register();
  // The second request finds the same user, sign-in and push token as last time, so it succeeds
  // without a call.
  expect(sent()).toEqual([['/api/v3/user/updatePushToken', { is_owner: 1, push_token: 'push' }]]);
  expect(store.getState().store.pushToken).toBe('push');

  await storage.setUserId('1002');
  await register();
  expect(server).toHaveBeenCalledTimes(2);

  await storage.setToken('next token');
  await register();
  expect(server).toHaveBeenCalledTimes(3);

  // Without a sign-in the worker throws before it compares anything, so even a new user id sends
  // nothing and the count stays at 3.
  await storage.deleteItem('token');
  await storage.setUserId('1003');
  await register();
  expect(server).toHaveBeenCalledTimes(3);
});

test('a push token that did not arrive is sent again', async () => {
  // The registration is noted only after the server has answered, so the second try still counts
  // as new.
  server.mockRejectedValueOnce(new Error('offline'));
  for (const _try of [1, 2]) {
    store.dispatch(putPushToken.REQUEST('other'));
    await settle();
  }
  expect(server).toHaveBeenCalledTimes(2);
  expect(store.getState().store.pushToken).toBe('other');
});

test('a crash is reported once, after it has arrived', async () => {
  const report = async () => {
    store.dispatch(registerSendCrashLog.REQUEST());
    await settle();
  };
  await report();
  expect(server).not.toHaveBeenCalled();

  await Promise.all([storage.setCrashHistoryFlag('1'), storage.setCrashLog('boom')]);
  server.mockRejectedValueOnce(new Error('offline'));
  await report();
  // The flag is cleared after the report has arrived. A failed one leaves it at `1`, the next try
  // sends again, and the third finds `0`: two calls for three requests.
  expect(await storage.getCrashHistoryFlag()).toBe('1');
  await report();
  await report();
  expect(server).toHaveBeenCalledTimes(2);
  expect(sent()[1]).toEqual([
    '/api/v3/appLog/insertLog',
    expect.objectContaining({ os_type: 'ANDROID', store_id: 0, user_id: '1001', contents: 'OWNER: \r\nboom' }),
  ]);
  expect(await storage.getCrashHistoryFlag()).toBe('0');
});

test('a failed list keeps the workplaces and ends the spinner; the store goes on working', async () => {
  const groups = [{ storeList: [], storeGroupId: 1, entrepreneurName: '한빛카페', companyRegNumber: '' }];
  // This request is answered without the server, so the one-time 500 below is left for the list.
  store.dispatch(putStoreList.REQUEST(groups));
  server.mockResolvedValueOnce({ ...answer({}), ok: false, status: 500 });
  store.dispatch(getStoreList.REQUEST({ refreshing: true }));
  // No waiting is needed here, because the reducer handles the request before its worker starts.
  expect(store.getState().store).toMatchObject({ isSpinnerShow: true, refreshing: true });
  await settle();
  expect(store.getState().store).toMatchObject({ isSpinnerShow: false, refreshing: false, dataSource: groups });

  // The worker caught the failure itself, so the watcher still runs and takes this request.
  server.mockResolvedValueOnce(answer({ success: true, store_module_list: [] }));
  store.dispatch(getStoreList.REQUEST({ refreshing: false }));
  await settle();
  expect(store.getState().store).toMatchObject({ dataSource: [], listEmptyMessageIndex: 0 });
});

test('the tutorial of a new workplace begins at the server', async () => {
  // The worker reads the workplace's id from storage, and it ends up in the path below.
  await storage.setItem('createdStoreId', '77');
  store.dispatch(postDashboardTutorialStart.REQUEST());
  expect(store.getState().store.isSpinnerShow).toBe(true);
  await settle();
  expect(sent()).toEqual([['/api/v3/store/77/dashboard/tutorial', {}]]);
  expect(store.getState().store.isSpinnerShow).toBe(false);
});
