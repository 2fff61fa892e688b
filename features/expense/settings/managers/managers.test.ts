/*
 * Holds the roles, their permissions and the rows of the list to what the screens rely on.
 */
import { managerRoleOf, managerRoles, permissionsOf } from './managerRoles';
import { managerRows } from './managerRows';

// The numbers in the lists are places in the table of permissions, counted from 1. Role 34 lacks
// 8, 9 and 10, which only the full role has; 64 is neither full nor middle, so it is treated like
// 8.
test.each([
  [18, '전체권한', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]],
  [34, '중간권한', [1, 2, 3, 4, 5, 6, 7, 11]],
  [8, '보기권한', [2, 3, 4, 6, 7]],
  [64, '보기권한', [2, 3, 4, 6, 7]],
])('role %i is %s', (roleId, label, ticked) => {
  const role = managerRoleOf(roleId);
  expect(role.label).toBe(label);
  expect(permissionsOf(role).flatMap(({ isIncluded }, index) => (isIncluded ? [index + 1] : []))).toEqual(ticked);
});

test('managers come by authority, whichever groups are missing, and invitations last', () => {
  const manager = (user_name: string, profile_img = '') => ({
    user_name,
    profile_img,
    email: '',
    role_id: 0,
    user_id: 1,
  });
  // The groups are given in the wrong order and two are left out.
  const rows = managerRows({ look_manager: [manager('')], owner_manager: [manager('한가람', 'profile/1.jpg')] }, [
    { invitationCodeId: 1, email: 'new@kelvo.example', roleId: 34, isExpired: false },
  ]);
  expect(rows.map(({ title }) => title)).toEqual(['한가람(오너권한)', '보기권한', '중간권한']);
  expect(rows[0]?.imageAddress).toMatch(/\/unsafe\/profile\/1\.jpg$/);
  expect(rows[1]?.imageAddress).toBeUndefined();
});

// `useManagerInvitation` needs this round trip to find an invitation again by its role.
test('whoever is invited gets the role that was chosen', () => {
  expect(managerRoles.map(({ roleId }) => managerRoleOf(roleId))).toEqual(managerRoles);
});
