import { postContract, type ContractSignRequest } from '#/api/clients/contracts';
import type { Id } from '#/api/clients/endpoint';
import { confirmSalary } from '#/api/clients/staff';
import { popAndRefresh, popToScene } from '#/core/scenes';
import { currentIds } from '#/core/storage/currentIds';
import { useSending } from '#/ui/loading/useSending';

declare module '#/core/scenes' {
  interface SceneProps {
    contractHtml: ContractDraft;
    contractSignature: ContractDraft;
  }
}

/** Saved terms, with the names under which the employer signs them. */
export type ContractDraft = {
  companyName: string;
  ownerName: string;
  salaryId: Id;
  /** The employee. */
  contractUserId: Id;
};

/**
 * Terms whose contract is posted and still to be confirmed. Kept outside the screens: after a failure the user may go
 * from the seal to the pad or back, and must not sign a second contract there.
 */
const postedSalaries = new Set<Id>();

async function conclude(draft: ContractDraft, signature: string | undefined): Promise<void> {
  const { storeId, userId } = await currentIds();
  if (!postedSalaries.has(draft.salaryId)) {
    const contract: ContractSignRequest = {
      salary_id: draft.salaryId,
      contractBySeal: signature === undefined,
      contract_company_name: draft.companyName,
      contract_company_owner_name: draft.ownerName,
      store_id: storeId,
      contract_user_id: draft.contractUserId,
      create_user_id: userId,
      ...(signature !== undefined && { original_img_name: '', signature_img: signature }),
    };
    await postContract(storeId, contract);
    postedSalaries.add(draft.salaryId);
  }
  await confirmSalary({ store_id: Number(storeId), staff_id: draft.contractUserId });
  postedSalaries.delete(draft.salaryId);
}

/** Posts the contract, confirms its terms, and returns to the scene from which the terms editor was opened. */
export function useContractSigning(draft: ContractDraft) {
  const { isSending, send } = useSending();

  const sign = (signature?: string) =>
    void send(async ({ seal }) => {
      await conclude(draft, signature);
      seal();
      popToScene('staffInfoEdit');
      popAndRefresh({ needToUpdate: true });
    });

  return { isSending, signWithSeal: () => sign(), signWithDrawing: (image: string) => sign(image) };
}
