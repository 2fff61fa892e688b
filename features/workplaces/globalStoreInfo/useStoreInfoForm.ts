/*
 * Keeps the user's edits apart from the record they belong to, and merges the two for display and
 * for saving. The record is the page's copy until the hook's own load has brought the stored one,
 * and that exchange loses nothing typed.
 */
import { useState } from 'react';
import { updateStoreInfo } from '#/api/clients/store';
import { useOwnScene } from '#/core/ownScene';
import { currentStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { formOf, isAllValid, loadStoreInfo, updateOf, type InterfaceProps, type StoreInfoForm } from './storeInfo';

const longestNumber = 17;

/** The form starts from what the page had, and follows its own load in the fields that the user has not touched. */
export function useStoreInfoForm(given: Partial<InterfaceProps>) {
  const load = useLoad(async () => loadStoreInfo(await currentStoreId()));
  const [edits, setEdits] = useState<Partial<StoreInfoForm>>({});
  const scene = useOwnScene();
  const { isSending, send } = useSending({ needToUpdate: true });

  const known = load.value ?? given;
  const stored = formOf(known);
  // The edits come last and so win: a name typed before the load has ended stays, while an
  // untouched address changes to the stored one.
  const form = { ...stored, ...edits };
  const change = (changes: Partial<StoreInfoForm>) => setEdits((before) => ({ ...before, ...changes }));

  const save = async (info: InterfaceProps) => {
    // `info` is the loaded record and not the page's copy, so an untouched phone number is
    // compared with what is stored now.
    const { status } = await send(() => updateStoreInfo(updateOf(info.store_id, form, info)));
    if (status === 'ignored') return;
    showToast(status === 'done' ? strings.changesSaved : strings.changesSaveFailed);
    // A failed save closes the scene too, only without a new title.
    scene.close(status === 'done' ? { title: form.store_name } : undefined);
  };

  return {
    form,
    /** What the page had may be out of date, and is not saved. */
    isAllFormValid: load.isLoaded && isAllValid(form, stored),
    hasFailed: load.hasFailed,
    isSending,
    reload: load.reload,
    change,
    // Hyphens and spaces count towards the limit, as they are taken out afterwards. A longer text
    // is refused whole, not cut.
    typeNumber: (typed: string) =>
      typed.length <= longestNumber && change({ store_phone: typed.replaceAll('-', '').trim() }),
    save: () => void load.whenLoaded(save),
  };
}
