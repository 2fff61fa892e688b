/*
 * Works out how far the setup of a workplace has come and what a press on a step does. One load
 * reads the team and the profile together: the team decides which steps are done, the profile
 * gives the name for the guide. A press asks for the user's role first, then shares the guide,
 * opens the invitation or refuses. Each load is merged into the state before it, which lasts as
 * long as the card stays mounted.
 */
import { useState } from 'react';
import { getProfile } from '#/api/clients/user';
import { ignoreFailure } from '#/core/failures';
import { joinName } from '#/core/nameJoiner';
import { useOwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { recordsOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { useCardLoad } from '#/domain/home/useCardLoad';
import { loadIsOwner } from '#/domain/roles/loadRoleId';
import { alertNoPermission } from '#/domain/roles/permission';
import { openShareSheet } from '#/platform/share';
import { useSending } from '#/ui/loading/useSending';
import { spokenName } from '#/ui/spokenNames';
import { loadTeam, type Team } from '../team/teamReplies';
import { installGuide } from './installGuide';

const atFirst = { progress: 0, hasStaff: false, hasManager: false, isShown: true };

/**
 * An entry among the invitations is enough for hasManager, even while the three manager lists are
 * empty.
 */
function stepsDoneIn({ managers, invitations, salesUsers }: Team) {
  const managerLists = [managers.full_manager, managers.mid_manager, managers.look_manager, invitations];
  return {
    hasStaff: recordsOf(salesUsers).length > 0,
    hasManager: managerLists.flatMap((list) => recordsOf<object>(list)).length > 0,
  };
}

/** A step that was once done stays so, and once both were done together the card is gone for good. */
export function useSalesSetup(refreshing: boolean) {
  const scene = useOwnScene();
  const [setup, setSetup] = useState(atFirst);
  const [userName, setUserName] = useState('');
  const { send } = useSending();

  const { isLoading, reload } = useCardLoad(async () => {
    // If either request fails, nothing below runs and the earlier state stays.
    const [team, { profileVO }] = await Promise.all([loadTeam(), getProfile()]);
    setUserName(joinName(profileVO?.first_name, profileVO?.last_name));
    const { hasStaff, hasManager } = stepsDoneIn(team);
    const progress = (Number(hasStaff) + Number(hasManager)) / 2;
    // progress comes from this load alone, while the two flags add up over all loads. Staff in one
    // load and a manager but no staff in the next give two ticks and a progress of 0.5, so the
    // card stays. It takes both in the same load to reach 1 and hide it.
    setSetup((before) => ({
      progress,
      hasStaff: before.hasStaff || hasStaff,
      hasManager: before.hasManager || hasManager,
      isShown: before.isShown && progress < 1,
    }));
  }, refreshing);

  async function shareGuide() {
    const guide = installGuide((await AuthService.getInstance().getStoreName()) ?? '', userName);
    // Not awaited, so the work of the press ends while the sheet is still open.
    openShareSheet(guide, { copy: spokenName('copy'), dismiss: strings.close }).catch(ignoreFailure);
  }

  const onPressStepCard = (index: number) =>
    void send(async () => {
      const isOwner = await loadIsOwner();
      // The user may be in another workplace by now, and would invite somebody there.
      if (!scene.isOnTop()) return;
      // The role comes before the step, so both steps are refused to anyone but the owner. reload
      // goes along to let the next scene have the steps counted anew.
      if (!isOwner) alertNoPermission();
      else if (index === 0) await shareGuide();
      else openScene('teamManageAdd', { onRefresh: reload });
    });

  return { ...setup, isLoading, onPressStepCard };
}
