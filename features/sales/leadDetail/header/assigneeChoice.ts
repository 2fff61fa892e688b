/** Choosing who looks after a lead. "Nobody" is an entry of the list, and excludes all others. */
import { textOf } from '#/core/serverValues';
import type { SalesUserRecord } from '../../service/records';

export type SalesAssignableUser = Pick<SalesUserRecord, 'userId' | 'userName' | 'email' | 'profileImg'>;

export const nobody: SalesAssignableUser = {
  userId: 0,
  profileImg: '',
  userName: { name: '담당자 지정안함' },
  email: '',
};

export function toggleAssignee(selected: number[], userId: number): number[] {
  if (userId === nobody.userId) return selected.includes(userId) ? [] : [userId];
  const others = selected.filter((id) => id !== userId && id !== nobody.userId);
  return selected.includes(userId) ? others : [...others, userId];
}

export const assigneeIds = (selected: number[]) => (selected.includes(nobody.userId) ? [] : selected);

export const findAssignees = (users: SalesAssignableUser[], text: string) =>
  users.filter(({ userName, email }) => textOf(userName?.name).includes(text) || textOf(email).includes(text));
