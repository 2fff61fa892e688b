import { useRef, useState } from 'react';
import { getProfileDetail } from '#/api/clients/profile';
import { postDashboardTutorialStartApi } from '#/api/clients/storeSettings';
import type { ServerReply } from '#/api/reply';
import { CommonData } from '#/core/commonData';
import { ignoreFailure } from '#/core/failures';
import { isSignInAwaited } from '#/core/freshStartDue';
import { useOwnScene } from '#/core/ownScene';
import { numberOf, required, textOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { ensurePayrollLink, linkPayroll } from '#/domain/payroll/payrollLink';
import { getStoreList } from '#/state/actions';
import { useAppDispatch } from '#/state/rootState';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { arrangeHome, fetchHome, type Home, type Workplace } from './homeRecords';
import { forgetOtherWorkplace, getNewPost } from './newPosts';
import { useLoadingText } from './useLoadingText';

/** What the older home adds to each load. */
export interface LoadAdditions {
  /** Runs beside the home's own calls, and fails the load as they do. */
  alongside?: (workplace: Workplace) => Promise<unknown>;
  /** After a load in which the user's settings could be read too. */
  onComplete?: (home: Home) => void;
}

const storage = AuthService.getInstance();

function failureText(reason: unknown): string {
  return textOf(reason) || textOf((reason as ServerReply | null)?.return_message) || strings.invalidAttempt;
}

/** The host's mark of a workplace that it has just created; it is read only once. */
async function takeCreatedMark(): Promise<boolean> {
  if ((await storage.getItem('isCreatedNow')) !== 'true') return false;
  await storage.setItem('isCreatedNow', 'false');
  return true;
}

/** Everything a workplace's home shows. It starts once there is a workplace, and anew for each other one. */
export function useDashboard(workplace: Workplace | undefined, { alongside, onComplete }: LoadAdditions = {}) {
  const scene = useOwnScene();
  const dispatch = useAppDispatch();
  const started = useRef<Workplace>(undefined);
  const [isAlerting, setIsAlerting] = useState(false);
  const [isHelloModalVisible, setHelloModalVisible] = useState(false);
  const [renamed, setRenamed] = useState<{ of: Workplace; to: string }>();
  const { send } = useSending();

  /** A home that was left must not write over what the next workplace's has stored. */
  const isWanted = (wanted: Workplace) => scene.isOpen() && started.current === wanted;

  async function postStoreDashboard(shown: Workplace): Promise<Home | undefined> {
    if (!isWanted(shown)) return undefined;
    await storage.setStoreId(shown.storeId);
    const [replies] = await Promise.all([fetchHome(shown.storeId), alongside?.(shown)]).catch(async (reason) => {
      setIsAlerting(true);
      if (isWanted(shown) && !isSignInAwaited()) await tell(failureText(reason));
      setIsAlerting(false);
      throw reason;
    });
    if (!isWanted(shown)) return undefined;
    await storage.setStoreServiceType(numberOf(replies.record.bottonNotiVO?.service_type));
    const isCreatedNow = await takeCreatedMark();
    const home = await arrangeHome(shown.storeId, replies);
    if (home.settingInfoList && isWanted(shown)) {
      setHelloModalVisible(isCreatedNow);
      onComplete?.(home);
    }
    return home;
  }

  async function init(shown: Workplace): Promise<Home | undefined> {
    started.current = shown;
    forgetOtherWorkplace(shown.storeId, dispatch);
    // The tab bar reads it, also when this load fails. Until it is set, that of the former workplace stands there.
    const chosen = CommonData.getInstance();
    if (chosen.getStoreId() === shown.storeId) void storage.setStoreServiceType(chosen.getServiceType());
    await linkPayroll({ kelvoUserId: shown.userId, kelvoStoreId: shown.storeId, storeName: shown.storeName });
    const home = postStoreDashboard(shown);
    if (isWanted(shown)) void getNewPost(shown.storeId, dispatch);
    return home;
  }

  const load = useLoad(async () => {
    if (!workplace) return undefined;
    if (started.current !== workplace) return init(workplace);
    await ensurePayrollLink().catch(ignoreFailure);
    return postStoreDashboard(workplace);
  }, workplace);

  async function readProfile(shown: Workplace): Promise<void> {
    const profileDetail = required((await getProfileDetail(shown.storeId)).data);
    dispatch(getStoreList.REQUEST({ refreshing: false }));
    load.setValue((home) => home && { ...home, profileDetail });
    const name = textOf(profileDetail.storeName);
    if (!name || !isWanted(shown)) return;
    setRenamed({ of: shown, to: name });
    // The next home takes its name from there.
    await storage.setStoreName(name);
  }

  const isTextSpinnerShow = load.isLoading && workplace !== undefined;
  return {
    storeId: workplace?.storeId ?? '',
    storeName: renamed && renamed.of === workplace ? renamed.to : (workplace?.storeName ?? ''),
    home: load.isLoaded ? load.value : undefined,
    isTextSpinnerShow,
    textContent: useLoadingText(isTextSpinnerShow, isAlerting),
    refreshing: load.isRefreshing,
    onRefresh: load.refresh,
    isHelloModalVisible,
    helloModalConfirm: () =>
      void send(async () => {
        await postDashboardTutorialStartApi(await storage.getItem('createdStoreId'));
        setHelloModalVisible(false);
      }),
    modifyProfileDetail: () => void (workplace && readProfile(workplace).catch(ignoreFailure)),
  };
}

export type Dashboard = ReturnType<typeof useDashboard>;
