/** The browser's file chooser. There is no cutting by hand: the middle of the picture is taken. */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { playedPhone } from './browserHost';
import { dataUrlOf, type PickedPicture, type PictureWish } from './pickedPicture';
import { fitWithin, middleOf } from './pictureGeometry';

declare module './browserHost' {
  interface PlayedPhone {
    /** What the user does in the picker: chooses a file of this computer, cancels, or takes the picture at an address. */
    picture: 'browse' | 'cancel' | { uri: string };
  }
}

async function choose(source: PictureWish['source']): Promise<{ uri: string; mimeType?: string } | undefined> {
  const played = playedPhone()?.picture ?? 'browse';
  if (played === 'cancel') return undefined;
  if (played !== 'browse') return played;
  return (await (source === 'camera' ? launchCameraAsync() : launchImageLibraryAsync())).assets?.[0];
}

export async function pickPicture(wish: PictureWish = {}): Promise<PickedPicture | undefined> {
  const { source, crop, within, quality = 0.8 } = wish;
  const chosen = await choose(source);
  if (!chosen) return undefined;

  const editing = ImageManipulator.manipulate(chosen.uri);
  const whole = await editing.renderAsync();
  const cut = typeof crop === 'object' ? crop : undefined;
  if (cut) editing.crop(middleOf(whole, cut));
  editing.resize(fitWithin(cut ?? whole, within));

  // A stamp keeps its transparent ground.
  const format = chosen.mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const edited = await editing.renderAsync();
  const { uri, width, height, base64 = '' } = await edited.saveAsync({ format, compress: quality, base64: true });
  const mime = `image/${format}`;
  const fileName = `picture.${format}`;
  const file = new File([await (await fetch(uri)).blob()], fileName, { type: mime });
  return { uri, mime, base64, dataUrl: dataUrlOf(mime, base64), width, height, fileName, file };
}
