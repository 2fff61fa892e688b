/*
 * Runs the enrolment page: it checks the role, shares the invitation and times the message that
 * confirms it. A completed share makes the message due; timers turn it to shown after 800 ms and
 * to leaving 1000 ms later. Leaving hides the modal, whose hide event has to call finish, or the
 * message would stay set and block further invitations.
 */
import { useEffect, useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { hasPermissions, ROLE_ID_TYPE } from '#/core/roles';
import { replaceScene, type SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { alertNoPermission } from '#/domain/roles/permission';
import { completeWalkThroughStep } from '#/domain/walkthrough/steps';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { NavBackButton } from '#/ui/navigation/navButtons';
import { loadInvitation, shareInvitation } from './inviteStaff';

/** The share sheet needs a moment to go before the message can be seen. */
const messageDelay = 800;
const messageTime = 1000;

/** Sends the invitation, says so, and then goes on with the walkthrough or closes the page. */
export function useEnrollStaffIntro(properties: SceneProps['enrollStaffIntro']) {
  const { fromNoti, walkThrough } = properties;
  const scene = useOwnScene();
  const role = useLoad(loadRoleId);
  const { isSending, send } = useSending();
  const [message, setMessage] = useState<'due' | 'shown' | 'leaving'>();

  // fromNoti wins when both are set: the page gets the back button and is not retitled here.
  useEffect(() => {
    if (fromNoti) scene.refresh({ left: <NavBackButton onPress={() => replaceScene('dashboard')} /> });
    else if (walkThrough) scene.refresh({ title: strings.enrollStaffIntro });
  }, [scene, fromNoti, walkThrough]);

  useEffect(() => {
    if (message !== 'due' && message !== 'shown') return;
    const timer =
      message === 'due'
        ? setTimeout(() => setMessage('shown'), messageDelay)
        : setTimeout(() => setMessage('leaving'), messageTime);
    // Runs on unmount too, so a page closed early does not change its state later.
    return () => clearTimeout(timer);
  }, [message]);

  const invite = () => {
    // Holds off presses from the completed share until finish clears the message.
    if (message) return;
    void send(async ({ waitFor }) => {
      // Loads the role again if the first load gave none; ?? keeps a role of 0.
      const roleId = role.value ?? (await loadRoleId());
      if (!hasPermissions([ROLE_ID_TYPE.FULL, ROLE_ID_TYPE.MID], roleId)) return alertNoPermission();
      const invitation = await loadInvitation();
      if ((await waitFor(shareInvitation(invitation))) === 'shared') setMessage('due');
    });
  };

  const finish = () => {
    setMessage(undefined);
    completeWalkThroughStep(properties, () => scene.close());
  };

  return { isBusy: role.isLoading || isSending, invite, isMessageShown: message === 'shown', finish };
}
