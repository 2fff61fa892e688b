/** Invites people to the workplace through the system's share sheet. */
import { getProfileDetail } from '#/api/clients/profile';
import { ROLE_ID_TYPE } from '#/core/roles';
import { required } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { openShareSheet, type ShareOutcome } from '#/platform/share';
import { isPermitted } from '#/domain/roles/permission';
import { createSender } from '#/ui/loading/useSending';
import { spokenName } from '#/ui/spokenNames';
import { joinLinkInvitation, type JoinLinkInvitation } from './joinLinkInvitation';

export async function loadInvitation(): Promise<JoinLinkInvitation> {
  const storeId = (await AuthService.getInstance().getStoreId()) ?? '';
  return joinLinkInvitation(required((await getProfileDetail(storeId)).data));
}

export function shareInvitation(invitation: JoinLinkInvitation): Promise<ShareOutcome> {
  return openShareSheet(invitation, { copy: spokenName('copy'), dismiss: strings.close });
}

const send = createSender();

/** The button in the staff lists' navigation bar. Presses made while an invitation is on its way are ignored. */
export async function rightButtonAction(): Promise<void> {
  await send(async () => {
    if (await isPermitted([ROLE_ID_TYPE.FULL, ROLE_ID_TYPE.MID])) await shareInvitation(await loadInvitation());
  });
}
