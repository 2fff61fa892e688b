/*
 * Gets one picture from the camera or the library: permission first, then the source, then the
 * picker. The source comes from the platform's action sheet where there is one, else from the
 * bottom sheet built here, whose entries settle a promise held in state. Both ways end in the same
 * kind of value, so `choosePicture` need not know which was used.
 */
import { useState } from 'react';
import { useBackKey } from '#/core/ownScene';
import { strings } from '#/core/texts/strings';
import { showActionSheet } from '#/platform/actionSheet';
import { requestPermission } from '#/platform/permissions';
import type { PickedPicture, PictureWish } from '#/platform/pickedPicture';
import { pickPicture } from '#/platform/picturePicker';
import { BottomSheet, SheetEntry } from '#/ui/modals/BottomSheet';

type Source = PictureWish['source'];

/**
 * Same order as `sourceTexts`: the action sheet answers with an index, so 1 must mean the library
 * in both.
 */
const sources = ['camera', 'library'] as const;
const sourceTexts = () => [strings.takePhoto, strings.chooseFromLibrary];

/** Asks for the camera, and on iOS for the photo library too. */
export async function mayUsePictures(): Promise<boolean> {
  const camera = await requestPermission('camera');
  // Asked even when the camera was refused; one refusal is enough to end the choice.
  const library = await requestPermission('photoLibrary');
  return camera && library;
}

/**
 * `choosePicture` asks for permission, offers camera and library, and gives the picture, or nothing when the user
 * refuses or cancels. Draw `sourceSheet` anywhere in the screen.
 */
export function usePictureChoice() {
  const [offer, setOffer] = useState<{ settle: (source: Source) => void }>();

  function answer(source: Source) {
    // Without an open offer nothing is settled, so a stray call is harmless.
    offer?.settle(source);
    setOffer(undefined);
  }

  useBackKey(() => {
    answer(undefined);
    return offer !== undefined;
  });

  async function offerSources(): Promise<Source> {
    // The promise stays pending until `answer` settles it from the sheet or the back key.
    if (!showActionSheet) return new Promise((settle) => setOffer({ settle }));
    const index = await showActionSheet(sourceTexts(), strings.cancel);
    return index === undefined ? undefined : sources[index];
  }

  async function choosePicture(wish: Omit<PictureWish, 'source'> = {}): Promise<PickedPicture | undefined> {
    if (!(await mayUsePictures())) return undefined;
    const source = await offerSources();
    // `source` comes last, so it wins over anything in `wish`.
    return source && pickPicture({ ...wish, source });
  }

  const sourceSheet = (
    <BottomSheet
      isVisible={offer !== undefined}
      accessibilityLabel={sourceTexts().join(', ')}
      onPressOutside={() => answer(undefined)}
    >
      <SheetEntry title={strings.takePhoto} onPress={() => answer('camera')} />
      <SheetEntry title={strings.chooseFromLibrary} onPress={() => answer('library')} />
      <SheetEntry title={strings.cancel} onPress={() => answer(undefined)} />
    </BottomSheet>
  );
  return { choosePicture, sourceSheet };
}
