/*
 * Loads the clients for a draft, keeps the choice and saves it before the next step opens. The
 * first answer may name a client already set in the draft, which then counts as chosen until the
 * user presses another. goOn saves the choice, and the draft that comes back decides which scene
 * follows.
 */
import { useState } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { recordsOf, required } from '#/core/serverValues';
import { useSending } from '#/ui/loading/useSending';
import { patchDocumentInfo, writeDocumentClientList, type DocumentClientItem } from '../../../service/drafts';
import { payloadOf } from '../../../service/storeCall';
import { documentShortTitle } from '../../documentValues';
import { pageAfterLast, useSearchedPages } from '../useSearchedPages';
import { draftIn } from '../wizardScenes';

const idOf = (client: DocumentClientItem) => client.companyId;

/** The chosen client is kept by its id, and can be saved only while the list shows it. */
export function useClientChoice({
  route,
  documentInfo: { documentId, documentType },
  onRefreshMain,
  isRoutine = false,
  isFixedCost = false,
  isConsignment = false,
}: SceneProps['taxBillSecondProcess']) {
  /** The client that the draft names is chosen until the user chooses one. */
  const [namedId, setNamedId] = useState<number>();
  const [pressedId, choose] = useState<number>();
  // With 5 named by the draft and 8 pressed, 8 counts; before any press it is 5.
  const chosenId = pressedId ?? namedId;
  const scene = useOwnScene();
  const { isSending, send } = useSending();

  const list = useSearchedPages(async (keyword, after) => {
    const reply = required(payloadOf(await writeDocumentClientList(documentId, keyword, after)));
    // Built from the found companies alone; the named client is put in front afterwards and has no
    // part in working out the next page.
    const page = pageAfterLast(recordsOf(reply.findCompanies), idOf);
    const named = reply.selectedCompany;
    if (!named || keyword !== '' || after !== undefined) return page;
    // The draft names its contractor, who must not be chosen as the trustee too.
    if (!isConsignment) setNamedId(named.companyId);
    // Only for the first page without a keyword. Search results and later pages are returned as
    // they came.
    return { ...page, rows: [named, ...page.rows] };
  }, idOf);

  // Searched for among the loaded rows, so a pressed client that a search hides becomes undefined
  // here, and counts again once its row is back.
  const chosen = list.rows.find((client) => client.companyInfo && client.companyId === chosenId);

  async function save(companyId: number) {
    const change = isConsignment ? { trusteeId: companyId } : { contractorId: companyId };
    const documentInfo = draftIn(await patchDocumentInfo(documentId, change));
    // The draft is saved by now, but a user who has left is not pulled into the next step.
    if (!scene.isOnTop()) return;
    // A consignment needs a second party, so the same scene opens once more; there isConsignment
    // is true, which keeps it from opening a third time.
    if (documentInfo.issueType === 'CONSIGNMENT' && !isConsignment) {
      openScene('taxBillSecondProcess', { route, documentInfo, isConsignment: true, onRefreshMain, isRoutine });
    } else if (isFixedCost) {
      openScene('fixedCostProcess', { route, documentInfo, onRefresh: onRefreshMain });
    } else {
      openScene('taxBillThirdProcess', { route, documentInfo, onRefresh: onRefreshMain, isRoutine });
    }
  }

  return {
    title: list.hasArrived ? documentShortTitle(documentType) : '',
    list,
    chosen,
    choose,
    isBusy: list.isLoading || isSending,
    addClient: () => openScene('addClientWayList', { route: 'taxBillSecondProcess', onRefresh: list.reload }),
    goOn: () => void (chosen && send(() => save(chosen.companyId))),
  };
}
