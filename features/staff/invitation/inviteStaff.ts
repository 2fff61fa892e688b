/** Invites people to the workplace through the system's share sheet. */
import { getProfileDetail } from '#/api/clients/profile';
import { ROLE_ID_TYPE } from '#/core/roles';
import { required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { isPermitted } from '#/domain/roles/permission';
import { openShareSheet, type ShareOutcome } from '#/platform/share';
import { createSender } from '#/ui/loading/useSending';
import { spokenName } from '#/ui/spokenNames';
import { joinLinkInvitation, type JoinLinkInvitation } from './joinLinkInvitation';

export async function loadInvitation(): Promise<JoinLinkInvitation> {
  const storeId = await currentStoreId();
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
