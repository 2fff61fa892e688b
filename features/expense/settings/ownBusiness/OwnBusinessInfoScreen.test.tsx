/*
 * Checks the own-business screen through its controls, with the business service and the toast
 * mocked. The first case fails the first load, retries, edits one field and compares the whole
 * record that is sent. The second changes only the business type and looks at the type that goes
 * out.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { strings } from '#/core/texts/strings';
import { renderScene, router, settle } from '#/testing/scene';
import { getBusinessStoreInfo, patchBusinessStoreInfo, type ExpenseBusinessInfo } from '../../service/business';
import { OwnBusinessInfoScreen } from './OwnBusinessInfoScreen';

jest.mock('../../service/business');
jest.mock('#/ui/toast/showToast');

const stored: ExpenseBusinessInfo = {
  type: 'SOLE',
  storeName: '한빛카페',
  ownerName: '한가람',
  registrationNumber: '123-45-67890',
  dependentBusinessNumber: '0001',
  bizType: '음식점업',
  classification: '커피',
  address: '새솔로 21',
  managerName: '이담당',
  contact: '010-5550-0100',
  phone: '010-5550-0100',
  email: 'owner@kelvo.example',
};

/**
 * Settles after the press, because the retry and the save both go on asynchronously.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

test('a registration that could not be loaded is no empty form, and is saved as it was once it has come', async () => {
  jest
    .mocked(getBusinessStoreInfo)
    .mockRejectedValueOnce('no network')
    .mockResolvedValue({ success: true, response: stored });
  jest.mocked(patchBusinessStoreInfo).mockResolvedValue({ return_code: 200, response: null });
  await renderScene(<OwnBusinessInfoScreen route="costStoreInfoSetting" />);
  // While the load has failed, LoadFailed stands in place of the selectors, so this option is not
  // on the screen.
  expect(screen.queryByText('개인')).toBeNull();
  expect(screen.getByRole('button', { name: '저장' })).toBeDisabled();

  await press(strings.checkAgain);
  fireEvent.changeText(screen.getByLabelText(/종목/), '원두');
  await press('저장');
  // The blank at the end of the address comes from recordOf, which joins the address and the empty
  // detail line with a space.
  expect(jest.mocked(patchBusinessStoreInfo).mock.calls).toEqual([
    [{ ...stored, classification: '원두', address: '새솔로 21 ' }],
  ]);
  expect(router.popTo).toHaveBeenCalledWith('costStoreInfoSetting');
});

test('the own business is saved as the type that was pressed', async () => {
  jest.mocked(getBusinessStoreInfo).mockResolvedValue({ success: true, response: stored });
  await renderScene(<OwnBusinessInfoScreen route="costStoreInfoSetting" />);
  // The stored type is SOLE, so COOPERATION can only come from this press.
  fireEvent.press(screen.getByRole('radio', { name: '법인' }));
  await press('저장');
  expect(patchBusinessStoreInfo).toHaveBeenLastCalledWith(expect.objectContaining({ type: 'COOPERATION' }));
});
