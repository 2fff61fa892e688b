import { useState } from 'react';
import { getRoleId } from '#/api/clients/user';
import { EventTracker } from '#/core/analytics';
import { hasPermissions, ROLE_ID_TYPE } from '#/core/roles';
import { textOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { alertNoPermission } from '#/domain/roles/permission';
import { openShareSheet } from '#/platform/share';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { spokenName } from '#/ui/spokenNames';
import { inviteCreate, type AccountantInvitation } from './accountantClient';

const readStoreId = async () => textOf(await AuthService.getInstance().getStoreId());

async function loadRoleId(): Promise<number> {
  const [userId, storeId] = await Promise.all([AuthService.getInstance().getUserId(), readStoreId()]);
  return (await getRoleId(textOf(userId), storeId)).data;
}

export function useAccountantInvitation() {
  const roleId = useLoad(loadRoleId).value;
  const creating = useSending();
  const sharing = useSending();
  const [invitation, setInvitation] = useState<AccountantInvitation>();
  const [isShown, setIsShown] = useState(false);

  function create(): void {
    if (!hasPermissions([ROLE_ID_TYPE.FULL], roleId)) return alertNoPermission();
    void creating.send(async () => {
      const { resultVO } = await inviteCreate(await readStoreId());
      if (!resultVO) return;
      setInvitation(resultVO);
      setIsShown(true);
    });
  }

  function share(): void {
    const content = { title: textOf(invitation?.invite_message), message: textOf(invitation?.detail_message) };
    void sharing.send(async () => {
      EventTracker.track('accountant_invitePopup_sent');
      const outcome = await openShareSheet(content, { copy: spokenName('copy'), dismiss: strings.close });
      if (outcome === 'shared') setIsShown(false);
    });
  }

  return { invitation, isShown, isBusy: creating.isSending, create, share, close: () => setIsShown(false) };
}
