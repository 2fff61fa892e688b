import { UnreadableReply } from '#/core/serverValues';
import type { Team } from './teamReplies';
import { badgeOf, teamRows, titleOf } from './teamRows';

const manager = (user_name: string, role_id: number) => ({
  user_name,
  role_id,
  user_id: role_id,
  email: `${role_id}@shop.example`,
  profile_img: '',
});

const team: Team = {
  managers: {
    look_manager: [],
    mid_manager: [manager('오중간', 32)],
    full_manager: [],
    owner_manager: [manager('한가람', 4)],
  },
  invitations: [{ invitationCodeId: 9, email: 'late@shop.example', roleId: 16, isExpired: true }],
  salesUsers: [
    { userId: 1, email: '32@shop.example' },
    { userId: 2, email: 'late@shop.example' },
    { userId: 3, email: 'ana@shop.example', userName: { firstName: 'Ana', lastName: 'Silva' } },
    { userId: 4, userName: { firstName: '윤슬', lastName: '서' } },
    { userId: 5, invitationStatus: 'PENDING', invitationId: 50 },
  ],
};

it('lists managers, their invitations and the sales staff, each person once', () => {
  expect(teamRows(team).map((row) => [titleOf(row), badgeOf(row), row.userId, row.invitationCodeId])).toEqual([
    ['한가람(관리자)', undefined, 4, 0],
    ['오중간(관리자)', undefined, 32, 0],
    ['관리자', 'expired', 0, 9],
    ['Ana Silva(영업사원/상담사)', undefined, 3, undefined],
    ['서윤슬(영업사원/상담사)', undefined, 4, undefined],
    ['영업사원/상담사', 'sent', 5, 50],
  ]);
});

it.each([{ salesUsers: undefined }, { invitations: null }, { managers: {} }])('is no team with %j', (lack) => {
  expect(() => teamRows({ ...team, ...lack })).toThrow(UnreadableReply);
});
