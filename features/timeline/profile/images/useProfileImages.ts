/*
 * Holds the state behind the image step: the loaded profile together with the list of pictures to
 * save. Picking and removing replace that list inside the load's value, and save sends it whole
 * through one order that can also look up what became of an unanswered save. Edits build a new
 * array each time, and save relies on this to tell by identity whether the list that went through
 * is the one on the screen.
 */
import { useState } from 'react';
import { getProfileDetail, saveProfileImage, type ProfileImageEntry } from '#/api/clients/profile';
import { createOrder } from '#/api/order';
import { useOwnScene } from '#/core/ownScene';
import { listOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import type { PictureSize } from '#/platform/pickedPicture';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { pickCropped } from '../../pickCropped';
import { profileViewOf } from '../preview/profileView';
import { traceOf, uploadListOf, withoutThumbnail, withProfileImage, withThumbnail } from './uploadList';

async function loadProfile() {
  const profile = required((await getProfileDetail(await currentStoreId())).data);
  return { profile, images: uploadListOf(listOf(profile.storeProfileImgResponses)) };
}

const createSaving = () =>
  createOrder({
    about: () => 'images',
    send: async (list: { storeProfileImgVos: ProfileImageEntry[] }) => saveProfileImage(await currentStoreId(), list),
    // Reads the profile afresh and compares the ids stored now with the list that was sent.
    look: async ({ storeProfileImgVos }) => traceOf(storeProfileImgVos, (await loadProfile()).images),
  });

/** Nothing is picked or saved before the stored pictures are known: a list without them would wipe them. */
export function useProfileImages() {
  const scene = useOwnScene();
  const load = useLoad(loadProfile);
  // Created once through the state initialiser, so that every press on save in this screen uses
  // the same order.
  const [place] = useState(createSaving);
  const { isSending, send } = useSending();

  function changeImages(change: (images: ProfileImageEntry[]) => ProfileImageEntry[]): void {
    // Works on the value at the time of the change, not on that of the last render, because a
    // picture may come back long after the press that asked for it.
    load.setValue((loaded) => ({ ...loaded, images: change(loaded.images) }));
  }

  // Here place is the function that puts the picture into the list, not the order above. If no
  // picture comes back, the list stays as it was.
  async function pick(crop: PictureSize, place: typeof withThumbnail): Promise<void> {
    const image = await pickCropped(crop);
    if (image) changeImages((images) => place(images, image));
  }

  /** The page below hears of it from the editor's first step, which closes too. */
  async function save(images: ProfileImageEntry[]): Promise<void> {
    const outcome = await place({ storeProfileImgVos: images });
    // Pictures that were changed after a lost answer would be added to those that have arrived.
    if (typeof outcome === 'string' || outcome.contents.storeProfileImgVos !== images) {
      // The user is asked to check the pictures and edit again, which needs the list as the server
      // has it now.
      void load.reload();
      return tell('앞서 저장한 이미지가 이미 반영되었을 수 있습니다. 확인 후 다시 수정해주세요.');
    }
    scene.closeDownTo('storeProfileSetting');
    scene.close();
  }

  return {
    load,
    view: profileViewOf(load.value?.profile),
    images: load.value?.images ?? [],
    busy: load.isLoading || isSending,
    chooseProfileImage: () => load.whenLoaded(() => pick({ width: 118, height: 118 }, withProfileImage)),
    // Four times the thumbnail frame of 220 by 334, so the crop has the frame's proportions.
    addThumbnail: () => load.whenLoaded(() => pick({ width: 880, height: 1336 }, withThumbnail)),
    // Needs no whenLoaded, because before the load there are no entries on the screen to remove.
    removeThumbnail: (entry: ProfileImageEntry) => changeImages((images) => withoutThumbnail(images, entry)),
    save: () => load.whenLoaded(({ images }) => send(() => save(images))),
  };
}
