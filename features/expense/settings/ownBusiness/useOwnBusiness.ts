/*
 * Loads the stored business, lays the user's changes over it and sends the result back as one
 * record. Typing and certificate recognition both go through the same change function, and the
 * screen gets a single busy flag for loading, recognising and sending.
 */
import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { useLicenceRecognition } from '../../partners/form/useLicenceRecognition';
import type { WayBack } from '../../sources/linkFlow';
import { getBusinessStoreInfo, patchBusinessStoreInfo } from '../../service/business';
import { payloadOf } from '../../service/storeCall';
import { emptyForm, formOf, isComplete, recordOf, type BusinessForm } from './businessForm';

export function useOwnBusiness({ route, onRefresh }: WayBack) {
  const scene = useOwnScene();
  const stored = useLoad(async () => payloadOf(await getBusinessStoreInfo()));
  const [changes, setChanges] = useState<Partial<BusinessForm>>({});
  // Changes are kept apart from the stored record and win over it, so a reload does not discard
  // them.
  const form = { ...(stored.value ? formOf(stored.value) : emptyForm), ...changes };
  const change = (fields: Partial<BusinessForm>) => setChanges((before) => ({ ...before, ...fields }));

  // formOf fills in every field, so a recognised certificate replaces the whole form.
  const licence = useLicenceRecognition((result) => change(formOf(result)));
  const { isSending, send } = useSending(onRefresh);

  const save = () =>
    void send(async () => {
      // A refused answer throws in payloadOf, which skips the toast and the closing.
      payloadOf(await patchBusinessStoreInfo(recordOf(form)));
      showToast('사업장 정보가 저장되었습니다.');
      scene.closeDownTo(route);
    });

  return {
    form,
    change,
    licenceImage: licence.businessLicenseImage,
    recognise: () => licence.recognise(form.isCorporation ? 0 : 1),
    canSave: stored.isLoaded && isComplete(form),
    onRetry: stored.hasFailed ? stored.reload : undefined,
    isBusy: stored.isLoading || licence.isRecognising || isSending,
    save,
  };
}
