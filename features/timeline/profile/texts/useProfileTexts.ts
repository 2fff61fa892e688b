import { useContext, useState } from 'react';
import { loadingLocationService } from '#/api/clients/commute';
import { PROFILE_ID_REFUSED, saveProfileData } from '#/api/clients/profile';
import type { ServerReply } from '#/api/reply';
import { domesticCountryCode } from '#/core/configuration';
import { ignoreFailure } from '#/core/failures';
import { OwnSceneContext, useBackKey } from '#/core/ownScene';
import { openScene, popScene, type SceneProps } from '#/core/scenes';
import { listOf, textOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import type { PostcodeSelection } from '#/ui/web/postcodePage';
import { showSavedProfile } from '../showSavedProfile';
import { locate } from './geocoding';
import { addressFields, formOf, isProfileId, type ProfileDataBody } from './profileForm';

const loadRegions = async () =>
  listOf((await loadingLocationService({ country_code: domesticCountryCode })).locationList);

export function useProfileTexts(properties: SceneProps['storeProfileSettingEdit']) {
  const { modifyProfileDetail } = properties;
  const scene = useContext(OwnSceneContext);
  const [form, setForm] = useState(() => formOf(properties));
  const [idError, setIdError] = useState('');
  const [isSearchShown, setIsSearchShown] = useState(false);
  const [hasSaved, setHasSaved] = useState(false);
  const regions = useLoad(loadRegions);
  const { isSending, send } = useSending();

  const change = (changes: Partial<ProfileDataBody>) => setForm((before) => ({ ...before, ...changes }));

  /** A new address must not be saved without its region, nor with the old point: the search stays open for another try. */
  function takeAddress(picked: PostcodeSelection): void {
    void send(async () => {
      const known = regions.value ?? (await regions.reload());
      if (!known) return;
      await locate(picked).then((point) => {
        change({ ...addressFields(picked, known), ...point });
        setIsSearchShown(false);
      }, ignoreFailure);
    });
  }

  async function save(): Promise<void> {
    if (!isProfileId(form.storeProfileId))
      return setIdError('ERROR : 영문, 숫자, _(언더바) 조합 6~30자로 입력해주세요.');
    if (textOf(form.storeName).trim() === '') return tell('사업장 명을 입력해주세요');
    setIdError('');
    const outcome = await send(async () => {
      await saveProfileData(await currentStoreId(), form);
      setHasSaved(true);
      if (scene.isOnTop()) openScene('storeProfileImageEdit', { modifyProfileDetail });
    });
    const refusal = outcome.status === 'failed' ? (outcome.reason as ServerReply | undefined) : undefined;
    if (refusal?.return_code === PROFILE_ID_REFUSED) setIdError(`ERROR : ${textOf(refusal.return_message)}`);
  }

  /** A page that kept the old texts would hand them to the next edit, which would write them back. */
  function close(): void {
    if (!scene.isOnTop()) return;
    popScene();
    if (hasSaved) showSavedProfile(modifyProfileDetail);
  }

  useBackKey(() => {
    close();
    return true;
  });

  return {
    form,
    change,
    idError,
    isSearchShown,
    setIsSearchShown,
    takeAddress,
    save,
    close,
    isBusy: regions.isLoading || isSending,
  };
}
