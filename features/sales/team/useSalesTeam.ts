import { isOwner } from '#/core/roles';
import { openScene } from '#/core/scenes';
import { loadIsOwner } from '#/domain/roles/loadRoleId';
import { useLoad } from '#/ui/loading/useLoad';
import { loadTeam } from './teamReplies';
import { staffRoleId, teamRows, type SalesTeamRow } from './teamRows';

async function loadRows() {
  const [team, mayAdd] = await Promise.all([loadTeam(), loadIsOwner()]);
  return { rows: teamRows(team), mayAdd };
}

export function useSalesTeam() {
  const { value, isLoading, hasFailed, reload } = useLoad(loadRows);

  const addMember = () =>
    openScene('teamManageAdd', { onRefresh: reload, passEmail: '', isExistMember: false, isStaff: false });

  const openMember = ({ email, roleId, userId, invitationCodeId, isSendInvite }: SalesTeamRow) =>
    openScene('teamManageAdd', {
      onRefresh: reload,
      passEmail: email,
      isExistMember: true,
      isStaff: roleId === staffRoleId,
      userId,
      invitationCodeId,
      isSendInvite,
      isOwner: isOwner(roleId),
    });

  return {
    rows: value?.rows ?? [],
    mayAdd: value?.mayAdd ?? true,
    isLoading,
    hasFailed,
    reload,
    addMember,
    openMember,
  };
}
