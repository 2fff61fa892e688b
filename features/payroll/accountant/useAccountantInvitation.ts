import { useState } from 'react';
import { EventTracker } from '#/core/analytics';
import { textOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { checkFullAuthority } from '#/domain/roles/permission';
import { openShareSheet } from '#/platform/share';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { spokenName } from '#/ui/spokenNames';
import { inviteCreate, type AccountantInvitation } from './accountantClient';

export function useAccountantInvitation() {
  const role = useLoad(loadRoleId);
  const creating = useSending();
  const sharing = useSending();
  const [invitation, setInvitation] = useState<AccountantInvitation>();
  const [isShown, setIsShown] = useState(false);

  function create(): void {
    void creating.send(async () => {
      if (!checkFullAuthority(role.isLoaded ? role.value : await loadRoleId())) return;
      const { resultVO } = await inviteCreate(await currentStoreId());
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
