import { fireEvent, screen } from '@testing-library/react-native';
import { renderScene, router, settle } from '#/testing/scene';
import * as sources from '../../service/sources';
import { TaxPortalLinkScreen } from './TaxPortalLinkScreen';

jest.mock('../../service/sources');
jest.mock('#/ui/toast/showToast');
const { addHometaxAccount, syncHometaxClient } = jest.mocked(sources);

const typePassword = (text: string) => fireEvent.changeText(screen.getByLabelText('비밀번호'), text);
const button = () => screen.getByRole('button', { name: '홈택스 로그인' });
async function signIn() {
  fireEvent.press(button());
  await settle();
}

test('a refusal stands under the field until there is a new login, and only a requested sync ends the screen', async () => {
  const onRefresh = jest.fn();
  await renderScene(<TaxPortalLinkScreen route="costHome" onRefresh={onRefresh} />);
  fireEvent.changeText(screen.getByLabelText('국세청 홈택스 아이디(ID)'), 'daon');
  typePassword('first');
  addHometaxAccount.mockResolvedValue({ success: false, error: { errorMessage: '잠긴 계정' }, response: null });
  await signIn();
  expect(syncHometaxClient).not.toHaveBeenCalled();

  typePassword('');
  expect(button()).toBeDisabled();
  expect(screen.getByText('잠긴 계정')).toBeOnTheScreen();
  typePassword('second');
  expect(screen.queryByText('잠긴 계정')).toBeNull();

  addHometaxAccount.mockResolvedValue({ success: true, response: null });
  for (const success of [false, true]) {
    expect(router.popTo).not.toHaveBeenCalled();
    syncHometaxClient.mockResolvedValue({ success, response: null });
    await signIn();
  }
  expect(addHometaxAccount).toHaveBeenCalledTimes(3);
  expect(onRefresh.mock.calls).toEqual([[]]);
  expect(router.popTo).toHaveBeenCalledWith('costHome');
});
