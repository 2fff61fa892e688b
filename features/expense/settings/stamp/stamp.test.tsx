/*
 * Tests the stamp picture at three levels: the upload body by itself, the screen after a failed
 * load, and the hook through picking, removing and saving. The service, the toast and the picture
 * picker are mocked, so what counts is which calls go out and what the hook shows afterwards.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { strings } from '#/core/texts/strings';
import { pickPicture } from '#/platform/picturePicker';
import { alerts, renderScene, renderSceneHook, router, settle } from '#/testing/scene';
import * as business from '../../service/business';
import { stampUpload } from './stampUpload';
import { StampSignatureScreen } from './StampSignatureScreen';
import { useStampImage } from './useStampImage';

jest.mock('../../service/business');
jest.mock('#/ui/toast/showToast');
jest.mock('#/platform/picturePicker');
// Permission is granted throughout, so pick goes straight to the mocked picker.
jest.mock('#/ui/pictures/usePictureChoice', () => ({ mayUsePictures: async () => true }));
const service = jest.mocked(business);

test.each([
  ['stamp.png', 'png'],
  ['stamp.v2.png', 'png'],
  ['stamp', 'image/jpeg'],
  ['stamp.', 'image/jpeg'],
])('the type of %s is sent as %s', (fileName, type) => {
  // Only the part after the last dot counts. A name without a dot, or with nothing after it, falls
  // back to the mime type.
  expect(stampUpload(0, { fileName, base64: 'AA', mime: 'image/jpeg' }).fileDataType).toBe(type);
});

test('a stored picture that could not be loaded is not taken for none', async () => {
  service.getElectronicSignatureImage
    .mockRejectedValueOnce('no network')
    .mockResolvedValue({ success: true, response: [{ storeDocuId: 1, fileType: 'Signature', fileKey: 'docu/1.png' }] });
  await renderScene(<StampSignatureScreen route="costStoreInfoSetting" />);
  // An invitation to upload here would tell the user that nothing is stored, which is not known
  // yet.
  expect(screen.queryByText('전자서명 사진 올리기')).toBeNull();
  fireEvent.press(screen.getByText(strings.checkAgain));
  await settle();
  expect(screen.getByRole('button', { name: '저장' })).toBeEnabled();
});

test('the last stored picture stays until the server has removed it, and only a new one is sent', async () => {
  service.getElectronicSignatureImage.mockResolvedValue({
    success: true,
    response: [
      { storeDocuId: 1, fileType: 'CompanyStamp', fileKey: 'docu/1.png' },
      { storeDocuId: 2, fileType: 'Signature', fileKey: 'docu/2.png' },
    ],
  });
  const stamp = await renderSceneHook(() => useStampImage({ route: 'costStoreInfoSetting' }));
  const press = (control: 'pick' | 'remove' | 'save') => act(async () => stamp.current[control]());
  await press('save');
  // With a stored picture save returns before posting.
  expect(service.postElectronicSignatureImage).not.toHaveBeenCalled();

  // The first round is refused by the server, so the second must still find picture 2, the last of
  // the list.
  for (const success of [false, true]) {
    expect(stamp.current.uri).toMatch(/\/docu\/2\.png$/);
    service.deleteElectronicSignatureImage.mockResolvedValue({ success, response: null });
    await press('remove');
    // Answers the question before the removal and any alert that is open after it.
    while (alerts.open()) await alerts.answer();
  }
  // The kind stays at signature although the stored picture that implied it is gone.
  expect(stamp.current).toMatchObject({ uri: undefined, kindIndex: 1 });

  jest.mocked(pickPicture).mockResolvedValue({ uri: 'file:///a.png', fileName: 'a.png', base64: 'AA' } as never);
  await press('pick');
  await press('remove');
  expect(stamp.current.uri).toBeUndefined();
  // Both calls come from the loop above. Removing the picture that was merely picked reached no
  // server.
  expect(service.deleteElectronicSignatureImage.mock.calls).toEqual([[2], [2]]);

  service.postElectronicSignatureImage.mockResolvedValue({ success: true, response: null });
  await press('pick');
  await press('save');
  expect(service.postElectronicSignatureImage.mock.calls).toEqual([
    [{ fileType: 'Signature', fileData: 'AA', fileDataType: 'png' }],
  ]);
  expect(router.popTo).toHaveBeenCalledWith('costStoreInfoSetting');
});

test('a picture whose upload was not answered is sent again only when the server does not have it', async () => {
  const arrived = [{ storeDocuId: 3, fileType: 'CompanyStamp', fileKey: 'docu/3.png' }] as const;
  service.getElectronicSignatureImage.mockResolvedValue({ success: true, response: [] });
  // The reset drops the calls of the earlier test, so the count at the end is this test's own.
  service.postElectronicSignatureImage.mockReset().mockRejectedValue('no network');
  const stamp = await renderSceneHook(() => useStampImage({ route: 'costStoreInfoSetting' }));
  await act(async () => stamp.current.pick());
  // Each failed save reloads. The first reload finds nothing, so the second save posts again. The
  // second finds the picture, so the save after the loop posts nothing.
  for (const response of [[], [...arrived]]) {
    service.getElectronicSignatureImage.mockResolvedValue({ success: true, response });
    await act(async () => stamp.current.save());
  }
  await act(async () => stamp.current.save());
  expect(service.postElectronicSignatureImage).toHaveBeenCalledTimes(2);
});
