/*
 * Checks what the settings menu offers to a role and where its tax portal row leads. Both depend
 * on answers from the server, so `openAs` sets the role before it renders the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getRoleId } from '#/api/clients/user';
import { renderScene, router, settle } from '#/testing/scene';
import { getHometaxAccount } from '../service/sources';
import { ExpenseSettingsScreen } from './ExpenseSettingsScreen';

jest.mock('#/api/clients/user');
jest.mock('../service/sources');

async function openAs(roleId: number): Promise<void> {
  jest.mocked(getRoleId).mockResolvedValue({ data: roleId });
  await renderScene(<ExpenseSettingsScreen />);
}

// The card row is looked for first: it shows that the menu is there, so that a missing managers
// row is due to the role.
test.each([
  [4, true],
  [6, true],
  [16, false],
  [8, false],
])('role %i is led to the managers: %p', async (roleId, isLed) => {
  await openAs(roleId);
  expect(screen.getByText('신용카드사(매입)')).toBeTruthy();
  expect(screen.queryByText('관리자 권한') !== null).toBe(isLed);
});

const login = { storeId: 1, storeAuthInfoId: 2, hometaxId: 'cafe', hometaxPassword: 'secret' };
const newLink = ['homeTaxAccountInterlock', { route: 'costStoreInfoSetting' }];

// Only a login with its password opens the account; the other three answers lead to a new link.
// The answers are functions, so the rejected promise comes into being when it is asked for, not
// while the table is built.
test.each([
  ['a whole login', async () => ({ success: true, response: login }), ['accountHomeTax', { homeTaxProps: login }]],
  ['no password', async () => ({ success: true, response: { ...login, hometaxPassword: '' } }), newLink],
  ['no login', async () => ({ success: true, response: null }), newLink],
  ['a failed call', () => Promise.reject('no network'), newLink],
])('the tax portal with %s, pressed twice', async (_case, answer, opened) => {
  jest.mocked(getHometaxAccount).mockImplementation(answer);
  await openAs(4);
  const row = screen.getByText('국세청 홈택스');
  // Both presses come before the answer has settled, and still only one scene may open.
  fireEvent.press(row);
  fireEvent.press(row);
  await settle();
  expect(router.open.mock.calls).toEqual([opened]);
});
