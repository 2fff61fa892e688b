import { ignoreFailure } from '#/core/failures';
import type { PictureSize } from '#/platform/pickedPicture';
import { pickPicture } from '#/platform/picturePicker';
import { DEVICE_SCREEN } from '#/ui/deviceSize';

/** A photo from the library as a data address. Nothing when the user cancels or the photo cannot be read. */
export async function pickCropped(crop: PictureSize): Promise<string | undefined> {
  return (await pickPicture({ crop }).catch(ignoreFailure))?.dataUrl;
}

export const pickPostPhoto = () => pickCropped({ width: Math.round(DEVICE_SCREEN.PORTRAIT.width * 2), height: 800 });
