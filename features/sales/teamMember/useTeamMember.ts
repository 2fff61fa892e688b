import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { ask, tell } from '#/ui/alerts';
import { CheckEmail } from '#/ui/inputs/CheckEmail';
import { useSending } from '#/ui/loading/useSending';
import { memberInviter, removeMember } from './teamChanges';

const staffTab = 0;
const managerTab = 1;

export function useTeamMember({ onRefresh, isExistMember, ...entry }: SceneProps['teamManageAdd']) {
  const [email, setEmail] = useState('');
  const [roleTab, setRoleTab] = useState(isExistMember && !entry.isStaff ? managerTab : staffTab);
  const [isConfirming, setIsConfirming] = useState(false);
  const [inviteMember] = useState(memberInviter);
  const scene = useOwnScene();
  const { isSending, send } = useSending(onRefresh);

  function askToConfirm() {
    if (!new CheckEmail(email).check()) return void tell('이메일 주소를 넣어주세요');
    Keyboard.dismiss();
    setIsConfirming(true);
  }

  const invite = () =>
    void send(async () => {
      await inviteMember({ email, isStaff: roleTab === staffTab });
      setIsConfirming(false);
      scene.close();
    });

  const remove = () =>
    void send(async ({ waitFor }) => {
      const question = entry.isSendInvite ? '초대취소를 진행하시겠습니까?' : '팀원 삭제를 진행하시겠습니까?';
      if (!(await waitFor(ask(question)))) return;
      await removeMember(entry);
      scene.close();
    });

  return {
    email,
    setEmail,
    roleTab,
    setRoleTab,
    isConfirming,
    isSending,
    askToConfirm,
    cancel: () => setIsConfirming(false),
    invite,
    remove,
  };
}
