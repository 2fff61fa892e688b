/*
 * Runs usePictureChoice inside a small form, with the camera, the picker and the permission
 * request mocked. Each test sets up the mocks, presses its way from Add to a source or to cancel,
 * and reads the outcome that the form shows as text. One path ends with a picture's data URL, the
 * others with the word 'nothing'.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { openCamera, openPicker } from 'react-native-image-crop-picker';
import { request } from 'react-native-permissions';
import { strings } from '#/core/texts/strings';
import { renderScene, settle } from '#/testing/scene';
import { usePictureChoice } from './usePictureChoice';

function Form() {
  const { choosePicture, sourceSheet } = usePictureChoice();
  const [outcome, setOutcome] = useState('');
  // There is no catch here, so a cancelled picker has to resolve to no picture; a rejection would
  // skip setOutcome.
  const choose = async () => {
    const picture = await choosePicture({ within: { width: 1000, height: 1000 }, quality: 0.95 });
    setOutcome(picture?.dataUrl ?? 'nothing');
  };
  return (
    <>
      <Text onPress={() => void choose()}>Add</Text>
      <Text>{outcome}</Text>
      {sourceSheet}
    </>
  );
}

async function press(...texts: string[]) {
  await renderScene(<Form />);
  // Waits for each text, as one press may bring up the next, such as Add the sheet of sources.
  for (const text of texts) {
    fireEvent.press(await screen.findByText(text));
    await settle();
  }
}

test('a photo from the camera comes scaled down, with its data', async () => {
  // The mime type and the data make up the URL that the test expects.
  const photo = { path: '/cache/1.jpg', mime: 'image/jpeg', data: 'QUJD', width: 1000, height: 750, size: 3 };
  jest.mocked(openCamera).mockResolvedValueOnce(photo as never);
  await press('Add', strings.takePhoto);
  expect(await screen.findByText('data:image/jpeg;base64,QUJD')).toBeTruthy();
  expect(openCamera).toHaveBeenCalledWith(
    expect.objectContaining({ cropping: false, compressImageMaxWidth: 1000, compressImageQuality: 0.95 }),
  );
});

// Each row holds its name, its preparation and the presses that follow Add. A refused permission
// ends the choice without a further press.
test.each([
  ['the permission is refused', () => jest.mocked(request).mockResolvedValueOnce('blocked'), []],
  ['the sheet is cancelled', () => {}, [strings.cancel]],
  [
    'the picker is cancelled',
    () => jest.mocked(openPicker).mockRejectedValueOnce({ code: 'E_PICKER_CANCELLED' }),
    [strings.chooseFromLibrary],
  ],
])('nothing comes when %s', async (_case, prepare, presses) => {
  // The one-time answers have to be queued before the presses use them up.
  prepare();
  await press('Add', ...presses);
  expect(await screen.findByText('nothing')).toBeTruthy();
});
