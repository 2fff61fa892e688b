/*
 * Holds the state of the profile's text form and carries out its two slow actions, taking over a
 * picked address and saving. The regions load when the scene opens, because a picked address needs
 * them for its codes. Field edits and picked addresses go through the same change function into
 * one record, which save checks and sends whole. A refused id comes back as the text under its
 * field.
 */
import { useState } from 'react';
import { loadingLocationService } from '#/api/clients/commute';
import { PROFILE_ID_REFUSED, saveProfileData } from '#/api/clients/profile';
import type { ServerReply } from '#/api/reply';
import { domesticCountryCode } from '#/core/configuration';
import { ignoreFailure } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { listOf, textOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import type { PostcodeSelection } from '#/ui/web/postcodePage';
import { locate } from './geocoding';
import { addressFields, formOf, isProfileId, type ProfileDataBody } from './profileForm';

const loadRegions = async () =>
  listOf((await loadingLocationService({ country_code: domesticCountryCode })).locationList);

export function useProfileTexts(properties: SceneProps['storeProfileSettingEdit']) {
  const { modifyProfileDetail } = properties;
  const scene = useOwnScene();
  // The properties are read on the first render alone, so a later render does not overwrite what
  // has been typed.
  const [form, setForm] = useState(() => formOf(properties));
  const [idError, setIdError] = useState('');
  const [isSearchShown, setIsSearchShown] = useState(false);
  const regions = useLoad(loadRegions);
  const locating = useSending();
  const { isSending, send } = useSending({ needToUpdate: true });

  // Merges into the latest form, not the one seen when the call began, so edits made during a
  // lookup are kept.
  const change = (changes: Partial<ProfileDataBody>) => setForm((before) => ({ ...before, ...changes }));

  /** A new address must not be saved without its region, nor with the old point: the search stays open for another try. */
  function takeAddress(picked: PostcodeSelection): void {
    void locating.send(async () => {
      // If the list did not load on opening, it is asked for once more; without it the pick is
      // dropped and the popup stays open.
      const known = regions.value ?? (await regions.reload());
      if (!known) return;
      // The second handler takes a rejected lookup: neither the form nor the popup changes then.
      await locate(picked).then((point) => {
        change({ ...addressFields(picked, known), ...point });
        setIsSearchShown(false);
      }, ignoreFailure);
    });
  }

  async function save(): Promise<void> {
    // Both checks run before anything is sent, the id first.
    if (!isProfileId(form.storeProfileId))
      return setIdError('ERROR : 영문, 숫자, _(언더바) 조합 6~30자로 입력해주세요.');
    if (textOf(form.storeName).trim() === '') return tell('사업장 명을 입력해주세요');
    setIdError('');
    // The next step opens after the save has resolved, and just if this scene is still on top, so
    // a user who has moved on is not pulled into it.
    const outcome = await send(async () => {
      scene.leaveNews(modifyProfileDetail);
      await saveProfileData(await currentStoreId(), form);
      if (scene.isOnTop()) openScene('storeProfileImageEdit');
    });
    // The reason need not be a server reply, hence the optional access; a failure with another
    // code leaves the id error blank.
    const refusal = outcome.status === 'failed' ? (outcome.reason as ServerReply | undefined) : undefined;
    if (refusal?.return_code === PROFILE_ID_REFUSED) setIdError(`ERROR : ${textOf(refusal.return_message)}`);
  }

  return {
    form,
    change,
    idError,
    isSearchShown,
    setIsSearchShown,
    takeAddress,
    save,
    isBusy: regions.isLoading || locating.isSending || isSending,
  };
}
