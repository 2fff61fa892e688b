import { useEffect } from 'react';
import { listenToReturn } from '#/core/returnToApp';
import { AuthService } from '#/core/storage/AuthService';
import { putPushToken, registerSendCrashLog } from '#/state/actions';
import { useAppDispatch } from '#/state/rootState';
import { loadStores } from './loadStores';

const storage = AuthService.getInstance();

/** What the first scene does for the whole app: report the last crash, register for pushes, follow a changed e-mail. */
export function useStartUpDuties(): void {
  const dispatch = useAppDispatch();

  useEffect(() => {
    dispatch(registerSendCrashLog.REQUEST());
    void storage.getFirebaseToken().then((token) => token && dispatch(putPushToken.REQUEST(token)));
  }, [dispatch]);

  useEffect(() => {
    const reloadForNewEmail = async () => {
      if ((await storage.getEmailChange()) !== 'true') return;
      await storage.setEmailChange('false');
      loadStores(dispatch);
    };
    return listenToReturn(() => void reloadForNewEmail());
  }, [dispatch]);
}
