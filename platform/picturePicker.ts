/** A photo from the library or the camera. */
import { File } from 'expo-file-system';
import { Platform } from 'react-native';
import { openCamera, openPicker } from 'react-native-image-crop-picker';
import { dataUrlOf, type PickedPicture, type PictureWish } from './pickedPicture';

/** iOS always fits the cut into a size, 200 by 200 when none is named. On Android a size would fix the shape. */
const freeCrop = { freeStyleCropEnabled: true, ...(Platform.OS === 'ios' && { width: 1000, height: 1000 }) };

const declined = ['E_PICKER_CANCELLED', 'E_NO_LIBRARY_PERMISSION', 'E_NO_CAMERA_PERMISSION'];

/** Nothing when the user cancels or does not allow it. Rejects when the picture cannot be read. */
export async function pickPicture(wish: PictureWish = {}): Promise<PickedPicture | undefined> {
  const { source, crop, within, quality } = wish;
  try {
    const { path, mime, data, width, height } = await (source === 'camera' ? openCamera : openPicker)({
      mediaType: 'photo',
      includeBase64: true,
      // An iPhone's own format is one that the back ends cannot read.
      forceJpg: true,
      cropping: crop !== undefined,
      ...(crop === 'free' ? freeCrop : crop),
      ...(within && { compressImageMaxWidth: within.width, compressImageMaxHeight: within.height }),
      ...(quality !== undefined && { compressImageQuality: quality }),
    });
    const uri = path.startsWith('/') ? `file://${path}` : path;
    const file = new File(uri);
    const base64 = data ?? '';
    return { uri, mime, base64, dataUrl: dataUrlOf(mime, base64), width, height, fileName: file.name, file };
  } catch (error) {
    if (declined.includes((error as { code?: string }).code ?? '')) return undefined;
    throw error;
  }
}
