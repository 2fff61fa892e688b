/** Background work that screens ask the state store for. Its failures end in the store and reach no caller. */
import { Platform } from 'react-native';
import type { SagaIterator } from 'redux-saga';
import { all, call, put, takeEvery, takeLatest } from 'redux-saga/effects';
import { insertLog } from '#/api/clients/appLog';
import { newStoreList } from '#/api/clients/store';
import { postDashboardTutorialStartApi } from '#/api/clients/storeSettings';
import { getProfile, updatePushToken } from '#/api/clients/user';
import { AuthService } from '#/core/storage/AuthService';
import { appVersion } from '#/platform/device';
import * as actions from './actions';
import * as types from './actionTypes';

const storage = AuthService.getInstance();

/** The sign-in and push token that the server has had from this phone: at a new sign-in the token must be sent again. */
let registered = '';

async function registerPushToken(pushToken: string): Promise<string> {
  const [token, userId] = await Promise.all([storage.getToken(), storage.getUserId()]);
  if (!token || !userId) throw new Error('Nobody is signed in');
  const registration = `${userId} ${token} ${pushToken}`;
  if (registration !== registered) await updatePushToken({ is_owner: 1, push_token: pushToken });
  registered = registration;
  return pushToken;
}

/** Reports the crash that ended the run before, if one did. */
async function sendCrashLog(): Promise<object | undefined> {
  if ((await storage.getCrashHistoryFlag()) !== '1') return undefined;
  await insertLog({
    app_version: appVersion(),
    log_level: 'ERROR',
    log_type: 'APPLICATIONS',
    os_type: Platform.OS.toUpperCase(),
    store_id: 0,
    user_id: await storage.getUserId(),
    contents: `OWNER: \r\n${await storage.getCrashLog()}`,
  });
  await storage.setCrashHistoryFlag('0');
  return {};
}

async function startTutorial(): Promise<object> {
  return postDashboardTutorialStartApi(await storage.getItem('createdStoreId'));
}

interface RequestMakers<Asked, Result> {
  REQUEST: (payload: Asked) => types.RequestAction<Asked>;
  SUCCESS: (result: Result) => types.RequestAction;
  FAILURE: () => types.RequestAction;
}

/** Does a request's work and puts its result into the state store. Work without a result changes nothing there. */
function worker<Asked, Result>(
  { SUCCESS, FAILURE }: RequestMakers<Asked, Result>,
  work: (payload: Asked) => Promise<Result | undefined>,
) {
  return function* ({ payload }: types.RequestAction<Asked>): SagaIterator<void> {
    try {
      const result: Result | undefined = yield call(work, payload);
      if (result !== undefined) yield put(SUCCESS(result));
    } catch {
      yield put(FAILURE());
    }
  };
}

const sameAsAsked = async <Payload>(payload: Payload) => payload;

/** Runs as long as the app: a newer push token or crash report takes the place of one that is still being sent. */
export function* rootWorker(): SagaIterator<void> {
  yield all([
    takeLatest(types.PUT_PUSH_TOKEN.REQUEST, worker(actions.putPushToken, registerPushToken)),
    takeLatest(types.REGISTER_SEND_CRASH_LOG.REQUEST, worker(actions.registerSendCrashLog, sendCrashLog)),
    // A reply to an earlier request may lack a workplace that has been made since.
    takeLatest(
      types.GET_STORE_LIST.REQUEST,
      worker(actions.getStoreList, () => newStoreList()),
    ),
    takeEvery(types.GET_STORE_PROFILE.REQUEST, worker(actions.getStoreProfile, getProfile)),
    takeEvery(types.PUT_STORE_LIST.REQUEST, worker(actions.putStoreList, sameAsAsked)),
    takeEvery(types.PUT_LIST_EMPTY_MESSAGE_INDEX.REQUEST, worker(actions.putListEmptyMessageIndex, sameAsAsked)),
    takeEvery(types.POST_DASHBOARD_TUTORIAL_START.REQUEST, worker(actions.postDashboardTutorialStart, startTutorial)),
  ]);
}
