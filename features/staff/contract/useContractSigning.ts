import { postContract, type ContractSignRequest } from '#/api/clients/contracts';
import type { Id } from '#/api/clients/endpoint';
import { confirmSalary, getEmployments } from '#/api/clients/staff';
import { createOrder } from '#/api/order';
import { useOwnScene } from '#/core/ownScene';
import { listOf } from '#/core/serverValues';
import { currentIds } from '#/core/storage/currentIds';
import { useSending, type Sending } from '#/ui/loading/useSending';
import { nullWithoutTerms } from '../payRecords';
import { askToPostAgain } from '../terms/questions';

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

const employeeOf = ({ store_id, contract_user_id }: ContractSignRequest) => `${store_id} ${contract_user_id}`;

/** The contracts that stand in somebody's employment history. */
async function contractsOf({ contract_user_id, store_id }: ContractSignRequest, isSilent = false): Promise<Id[]> {
  const reply = await getEmployments(contract_user_id, store_id, isSilent).catch(nullWithoutTerms);
  return listOf(reply?.employments).flatMap(({ contract_id }) => contract_id ?? []);
}

const placeContract = createOrder({
  about: employeeOf,
  survey: (contract) => contractsOf(contract, true),
  send: (contract: ContractSignRequest) => postContract(contract.store_id, contract),
  async look(contract, { before }) {
    if (!before) return 'unclear';
    const isNew = (id: Id) => !before.includes(id);
    // The history may show a contract only once the employee has signed too.
    return (await contractsOf(contract)).some(isNew) ? { arrived: {} } : 'unclear';
  },
});

/**
 * Whose contract is posted and still to be confirmed, and the terms in it. Kept outside the screens: after a failure the
 * user may go from the seal to the pad or back, or save the terms once more.
 */
const unconfirmed = new Map<string, Id>();

/** Where a contract of other terms stands, or where nobody can tell, the user decides whether this one goes out. */
async function post(contract: ContractSignRequest, { waitFor }: Sending): Promise<void> {
  const employee = employeeOf(contract);
  let standing = unconfirmed.get(employee);
  if (standing === contract.salary_id) return;
  if (standing === undefined) {
    const placed = await placeContract(contract);
    standing = typeof placed === 'object' ? placed.contents.salary_id : undefined;
  }
  if (standing !== contract.salary_id && (await waitFor(askToPostAgain()))) {
    // If this one gets no answer either, the next press has to ask about it.
    unconfirmed.delete(employee);
    await placeContract(contract);
  }
  unconfirmed.set(employee, contract.salary_id);
}

async function conclude(draft: ContractDraft, signature: string | undefined, sending: Sending): Promise<void> {
  const { storeId, userId } = await currentIds();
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
  await post(contract, sending);
  await confirmSalary({ store_id: Number(storeId), staff_id: draft.contractUserId });
  unconfirmed.delete(employeeOf(contract));
}

/** Posts the contract, confirms its terms, and returns to the scene from which the terms editor was opened. */
export function useContractSigning(draft: ContractDraft) {
  const scene = useOwnScene();
  const { isSending, send } = useSending();

  const sign = (signature?: string) =>
    void send(async (sending) => {
      await conclude(draft, signature, sending);
      sending.seal();
      scene.closeWith('staffInfoEdit', { needToUpdate: true });
    });

  return { isSending, signWithSeal: () => sign(), signWithDrawing: (image: string) => sign(image) };
}
