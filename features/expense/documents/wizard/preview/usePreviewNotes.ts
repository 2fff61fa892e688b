import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { recordsOf, required } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { getDocumentDetail } from '../../../service/documents';
import { getDocumentPreViewInfo, patchProductInfo } from '../../../service/drafts';
import { payloadOf } from '../../../service/storeCall';
import type { DocumentKind } from '../../documentValues';
import type { DocumentToIssue, DraftReference } from '../wizardScenes';

async function loadPreview({ documentId, documentType }: DraftReference): Promise<DocumentToIssue> {
  const replies = await Promise.all([getDocumentPreViewInfo(documentId), getDocumentDetail(documentId)]);
  const preview = required(payloadOf(replies[0]));
  const { issueDate, firstIssueDate, isRoutine, processInfo } = required(payloadOf(replies[1]));
  return {
    ...preview,
    ...{ issueDate, firstIssueDate, isRoutine, processInfo },
    storeId: await currentStoreId(),
    documentId,
    documentType: documentType as DocumentKind,
    documentItems: recordsOf(preview.documentItems),
  };
}

export function usePreviewNotes({
  route,
  documentInfo,
  onRefresh,
  isRoutine = false,
}: SceneProps['taxBillFifthProcess']) {
  const scene = useOwnScene();
  const preview = useLoad(() => loadPreview(documentInfo), documentInfo.documentId);
  const [notes, setNotes] = useState<Record<number, string>>({});
  const { isSending, send } = useSending();
  const items = (preview.value?.documentItems ?? []).map((item) => ({
    ...item,
    note: notes[item.documentItemId] ?? item.note,
  }));

  async function saveNotes(loaded: DocumentToIssue) {
    const documentItems = items.map(({ documentItemId, note }) => ({ documentItemId, note }));
    payloadOf(await patchProductInfo(loaded.documentId, { documentItems }));
    // No veil keeps the user from going back meanwhile.
    if (!scene.isOnTop()) return;
    openScene('taxBillSixthProcess', {
      route,
      documentInfo: { ...loaded, documentItems: items },
      onRefresh,
      isRoutine,
    });
  }

  return {
    preview,
    items,
    setNote: (documentItemId: number, note: string) => setNotes((before) => ({ ...before, [documentItemId]: note })),
    isSending,
    goOn: () => preview.whenLoaded((loaded) => send(() => saveNotes(loaded))),
  };
}
