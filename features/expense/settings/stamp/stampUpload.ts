/*
 * Builds the upload body from the chosen kind and the picked picture. The data type is the file
 * name's ending, or the whole mime type where there is none.
 */
import type { PickedPicture } from '#/platform/pickedPicture';
import type { SignatureImageUpload } from '../../service/business';

/** The places of the two kinds in the screen's selector. */
export const stampKind = { stamp: 0, signature: 1 } as const;

export function stampUpload(
  kindIndex: number,
  { fileName, base64, mime }: Pick<PickedPicture, 'fileName' | 'base64' | 'mime'>,
): SignatureImageUpload {
  return {
    fileType: kindIndex === stampKind.stamp ? 'CompanyStamp' : 'Signature',
    fileData: base64,
    fileDataType: /\.([^.]+)$/.exec(fileName)?.[1] ?? mime,
  };
}
