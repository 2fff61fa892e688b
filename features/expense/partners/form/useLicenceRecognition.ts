import { useState } from 'react';
import { pickPicture } from '#/platform/picturePicker';
import { useSending } from '#/ui/loading/useSending';
import { mayUsePictures } from '#/ui/pictures/usePictureChoice';
import { postBusinessLicenceOCR, type BusinessLicenceOcrResult } from '../../service/business';
import { payloadOf } from '../../service/storeCall';

async function pickLicence() {
  if (!(await mayUsePictures())) return undefined;
  return pickPicture({ crop: { width: 440, height: 668 }, quality: 0.7 });
}

/** Lets the user pick a picture of a registration certificate, and the server read it. Only one that was read is kept. */
export function useLicenceRecognition(onRead: (result: BusinessLicenceOcrResult) => void) {
  const [businessLicenseImage, setImage] = useState<{ uri: string }>();
  const { isSending, send } = useSending();

  /** `isPrivate` is 0 while the form says corporation, 1 for a sole proprietor. */
  const recognise = (isPrivate: number) =>
    void send(async ({ waitFor }) => {
      const picture = await waitFor(pickLicence());
      if (!picture) return;
      const file = { fileName: picture.fileName, fileData: picture.base64 };
      const result = payloadOf(await postBusinessLicenceOCR(file, isPrivate));
      if (!result) return;
      onRead(result);
      setImage({ uri: picture.uri });
    });

  return { businessLicenseImage, isRecognising: isSending, recognise };
}
