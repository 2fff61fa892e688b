/*
 * Holds the state of a new client's registration and saves it before the contact step opens.
 * Recognised certificate fields and typed ones go into the same form, and goOn sends that form
 * through one keeper. The save yields an id to go on with, or word that the outcome is unclear,
 * which ends the flow.
 */
import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { currentStoreId } from '#/core/storage/currentIds';
import { tell } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';
import { unclearAddition } from '../../addOnce';
import { companyBody, companyFieldsOf, isCompanyComplete, recognisedFields } from '../../client/companyFields';
import { useCompanyForm } from '../../client/useCompanyForm';
import { useLicenceRecognition } from '../../form/useLicenceRecognition';
import { clientKeeper } from './clientKeeper';

export function useNewClient({ route, onRefresh, isUploadInput }: SceneProps['clientDirectInput']) {
  const scene = useOwnScene();
  const [isUploading, setIsUploading] = useState(isUploadInput);
  const form = useCompanyForm(companyFieldsOf({ corporateType: 'CORPORATE' }));
  const { company, change } = form;
  const { businessLicenseImage, isRecognising, recognise } = useLicenceRecognition((result) =>
    change(recognisedFields(result)),
  );
  // Passed as an initialiser, so one keeper lives as long as the screen. It remembers the id of
  // the added client; a new keeper on each render would add the client again.
  const [saveClient] = useState(clientKeeper);
  const { isSending, send } = useSending(onRefresh);

  const goOn = () =>
    void send(async ({ seal, waitFor }) => {
      const companyId = await saveClient(companyBody(company, await currentStoreId()));
      if (companyId === 'unclear') {
        await waitFor(tell(unclearAddition));
        return scene.closeDownTo(route);
      }
      seal();
      // The user may have left during the save, and then no scene may open on top of where they
      // are now.
      if (scene.isOpen())
        setTimeout(() => openScene('clientManagerInfoDirectInput', { companyId, route, onRefresh }), 0);
    });

  return {
    ...form,
    isUploading,
    setIsUploading,
    businessLicenseImage,
    pickLicence: () => recognise(company.isCorporation ? 0 : 1),
    canGoOn: isCompanyComplete(company),
    goOn,
    isBusy: isRecognising || isSending,
  };
}
