import { useContext } from 'react';
import { getProfileDetail, saveProfileImage, type ProfileImageEntry } from '#/api/clients/profile';
import { OwnSceneContext } from '#/core/ownScene';
import { popScene, popToScene } from '#/core/scenes';
import { listOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import type { PictureSize } from '#/platform/pickedPicture';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending, type Sending } from '#/ui/loading/useSending';
import { pickCropped } from '../../pickCropped';
import { profileViewOf } from '../preview/profileView';
import { showSavedProfile } from '../showSavedProfile';
import { uploadListOf, withoutThumbnail, withProfileImage, withThumbnail } from './uploadList';

async function loadProfile() {
  const profile = required((await getProfileDetail(await currentStoreId())).data);
  return { profile, images: uploadListOf(listOf(profile.storeProfileImgResponses)) };
}

/** Nothing is picked or saved before the stored pictures are known: a list without them would wipe them. */
export function useProfileImages(modifyProfileDetail: () => void) {
  const scene = useContext(OwnSceneContext);
  const load = useLoad(loadProfile);
  const { isSending, send } = useSending();

  function changeImages(change: (images: ProfileImageEntry[]) => ProfileImageEntry[]): void {
    load.setValue((loaded) => ({ ...loaded, images: change(loaded.images) }));
  }

  async function pick(crop: PictureSize, place: typeof withThumbnail): Promise<void> {
    const image = await pickCropped(crop);
    if (image) changeImages((images) => place(images, image));
  }

  async function save(storeProfileImgVos: ProfileImageEntry[], { seal }: Sending): Promise<void> {
    await saveProfileImage(await currentStoreId(), { storeProfileImgVos });
    seal();
    popToScene('storeProfileSetting');
    if (scene.isOnTop()) popScene();
    showSavedProfile(modifyProfileDetail);
  }

  return {
    load,
    view: profileViewOf(load.value?.profile),
    images: load.value?.images ?? [],
    busy: load.isLoading || isSending,
    chooseProfileImage: () => load.whenLoaded(() => pick({ width: 118, height: 118 }, withProfileImage)),
    addThumbnail: () => load.whenLoaded(() => pick({ width: 880, height: 1336 }, withThumbnail)),
    removeThumbnail: (entry: ProfileImageEntry) => changeImages((images) => withoutThumbnail(images, entry)),
    save: () => load.whenLoaded(({ images }) => send((sending) => save(images, sending))),
  };
}
