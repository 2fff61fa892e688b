/*
 * Presses the completion row twice, first while the profile cannot be read and then with a fresh
 * answer. The card itself is given the old profile, so the text 'new' can only come from the
 * request made on the press.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getProfileDetail, type StoreProfileDetail } from '#/api/clients/profile';
import { renderScene, router, settle } from '#/testing/scene';
import { ProfileVisitorCard } from './ProfileVisitorCard';

jest.mock('#/api/clients/profile');

const profile = (storeProfileDescription: string) =>
  ({ storeName: '한빛카페', storeProfileDescription }) as StoreProfileDetail;

/**
 * Gives the calls of router.open since the start of the test, not just those of this press.
 */
async function pressCompletion(): Promise<unknown[]> {
  fireEvent.press(screen.getByRole('button', { name: /설정을 완료해/ }));
  await settle();
  return router.open.mock.calls;
}

test('the editor is given the profile as it is now, and not opened where that cannot be read', async () => {
  await renderScene(<ProfileVisitorCard profileDetail={profile('old')} modifyProfileDetail={jest.fn()} />);
  jest.mocked(getProfileDetail).mockRejectedValueOnce('No network');
  expect(await pressCompletion()).toEqual([]);
  jest.mocked(getProfileDetail).mockResolvedValueOnce({ data: profile('new') } as never);
  expect(await pressCompletion()).toMatchObject([
    ['storeProfileSetting', {}],
    ['storeProfileSettingEdit', { passIntroduceText: 'new' }],
  ]);
});
