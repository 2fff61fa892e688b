/** The message with which an owner asks people to join the workplace. */
import type { StoreProfileDetail } from '#/api/clients/profile';
import { INVITATION_URL } from '#/core/configuration';
import { required, textOf } from '#/core/serverValues';

export interface JoinLinkInvitation {
  title: string;
  message: string;
}

type Workplace = Pick<StoreProfileDetail, 'storeName' | 'storeProfileId' | 'nickId' | 'ownerName'>;

/** Workplaces without a profile are found by their nickname; with neither, nobody could follow the invitation. */
export function joinLinkInvitation(workplace: Workplace): JoinLinkInvitation {
  const { storeProfileId, nickId } = workplace;
  const joinId = required(storeProfileId || nickId || undefined);
  const storeName = textOf(workplace.storeName);
  const ownerName = textOf(workplace.ownerName);
  const address = `${INVITATION_URL.replace(/\/+$/, '')}/${joinId}`;
  const lines = [
    ` ${address}`,
    '',
    `사업장명- ${storeName}`,
    `관리자 ${ownerName} 님이 보내는 직원 입사지원 방법 URL 입니다.`,
    '',
    ' 1. URL 선택하여주세요.',
    ' 2. 입사지원 버튼 클릭 >> 본트렐 앱으로 지원하기',
    ' 3. 계정 만들기 및 로그인 진행',
    ` 4. 사업장 ${storeProfileId ? '프로필 ID' : '닉네임'} ${joinId} 검색 창 입력`,
    ' 5. 입사처리 완료!',
  ];
  return { title: `${storeName}님의 초대`, message: lines.join('\n') };
}
