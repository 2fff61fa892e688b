/*
 * Keeps the workplace's one stamp or signature picture, which is either stored on the server or
 * just picked on the device. The stored one takes precedence in what is shown, removed and saved.
 * Removing and saving run through change, which reloads after a failure, so that the next attempt
 * starts from what the server really has.
 */
import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { listOf, textOf } from '#/core/serverValues';
import type { PickedPicture } from '#/platform/pickedPicture';
import { pickPicture } from '#/platform/picturePicker';
import { ask } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { mayUsePictures } from '#/ui/pictures/usePictureChoice';
import { showToast } from '#/ui/toast/showToast';
import type { WayBack } from '../../sources/linkFlow';
import {
  deleteElectronicSignatureImage,
  getElectronicSignatureImage,
  postElectronicSignatureImage,
} from '../../service/business';
import { expenseImageAddress } from '../../service/expenseImageAddress';
import { payloadOf } from '../../service/storeCall';
import { stampKind, stampUpload } from './stampUpload';

/**
 * Of several stored pictures the last counts, and an empty list gives undefined.
 */
const loadLastImage = async () => listOf(payloadOf(await getElectronicSignatureImage())).at(-1);

const pickStamp = async () => ((await mayUsePictures()) ? pickPicture({ crop: 'free', quality: 0.7 }) : undefined);

export function useStampImage({ route, onRefresh }: WayBack) {
  const scene = useOwnScene();
  const load = useLoad(loadLastImage);
  const stored = load.value;
  const [picked, setPicked] = useState<PickedPicture>();
  const [chosenKind, chooseKind] = useState<number>();
  const { isSending, send } = useSending(onRefresh);

  // Without a stored picture the kind is stamp, and a kind the user chose wins over both.
  const storedKind = stored && stored.fileType !== 'CompanyStamp' ? stampKind.signature : stampKind.stamp;
  const kindIndex = chosenKind ?? storedKind;

  const pick = () => void send(async ({ waitFor }) => setPicked(await waitFor(pickStamp())));

  /** A change without an answer may have arrived all the same. */
  const change = (work: Parameters<typeof send>[0]) =>
    void send(work).then(({ status }) => void (status === 'failed' && load.reload()));

  const remove = () =>
    change(async ({ waitFor }) => {
      // A picked picture exists only on the device, so it goes without a question or a call.
      if (!stored) return setPicked(undefined);
      if (!(await waitFor(ask('저장된 전자서명 이미지를 제거 하시겠습니까?')))) return;
      payloadOf(await deleteElectronicSignatureImage(stored.storeDocuId));
      showToast('전자서명 이미지를 제거 하였습니다.');
      // Pins the kind now shown. Once the stored picture is cleared, storedKind would fall back
      // from 1 to 0.
      chooseKind(kindIndex);
      setPicked(undefined);
      load.setValue(undefined);
    });

  const save = () =>
    change(async () => {
      // Also keeps a picture from being sent twice when the reload after a failed upload shows
      // that it arrived.
      if (stored || !picked) return;
      payloadOf(await postElectronicSignatureImage(stampUpload(kindIndex, picked)));
      showToast('전자 서명 이미지가 저장되었습니다.');
      scene.closeDownTo(route);
    });

  const uri = stored ? expenseImageAddress(textOf(stored.fileKey)) : picked?.uri;
  const onRetry = load.hasFailed ? load.reload : undefined;
  // Until the load has succeeded, it is unknown whether a picture is already stored.
  const canSave = uri !== undefined && load.isLoaded;
  return { kindIndex, chooseKind, uri, canSave, onRetry, isBusy: load.isLoading || isSending, pick, remove, save };
}
